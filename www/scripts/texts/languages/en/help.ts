/** In-page help, guided help, help desk, articles and videos. */
export const help = {
  videoNotAvailable: 'Videos cannot be played offline. Please make sure that you have an internet connection.',
}
