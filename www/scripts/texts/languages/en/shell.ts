/** Page frame, dialogs and help. */
export const shell = {
  ChooseDate: 'Choose a date',
}
