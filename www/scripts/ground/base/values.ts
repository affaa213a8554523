/** The value rules of records that leave the unsaved-data flag alone: counters, logs, templates. */

/** Nothing, the empty text and the text "null" take the default; 0, false and blanks are values. */
export const setValueNC = <T>(value: unknown, valDefault: T): T =>
  value === undefined || value === null || value === '' || value === 'null' ? valDefault : (value as T)

/** Nothing and the empty text keep the old value. */
export const updateValueNC = <T>(newValue: unknown, oldValue: T): T =>
  newValue === undefined || newValue === null || newValue === '' ? oldValue : (newValue as T)
