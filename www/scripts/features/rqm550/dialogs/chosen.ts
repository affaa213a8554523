export const chosen = (group: string): string =>
  document.querySelector<HTMLInputElement>(`input[name="${group}"]:checked`)?.value ?? ''
