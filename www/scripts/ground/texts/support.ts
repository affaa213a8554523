/** VITE_SUPPORT_EMAIL: where users turn for help. */
const supportEmail: string = import.meta.env?.VITE_SUPPORT_EMAIL || 'support@orvanta.example'

/** The same as a mail link, for texts that are shown as markup. */
export const supportLink = `<a href="mailto:${supportEmail}">${supportEmail}</a>`
