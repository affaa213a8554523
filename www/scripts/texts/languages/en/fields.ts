/** Labels, hints and options of form fields. */
export const fields = {}
