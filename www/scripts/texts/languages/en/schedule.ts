/** Schedule of inspections: items, sections, standard phrases and their help. */
export const schedule = {}
