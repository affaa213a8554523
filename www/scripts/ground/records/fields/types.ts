/**
 * A field list is the blank record of its kind: the order is the order on the wire, the value is the default and
 * the type is what the field can hold. These are the defaults of fields that start with nothing.
 */
export const text = null as string | null
export const number = null as number | null
export const flag = null as boolean | null
/** A number when the app sets it, its text when a drop-down list does. */
export const code = null as number | string | null
/** What the bound control saves. */
export const value = null as string | number | boolean | null
/** A date as made; an ISO text once it was kept in the key-value store or came from the service. */
export const date = null as Date | string | null
export const list: unknown[] = []

/** Present but without a value, so that it is searched like a field and yet left out of what is sent. */
export const unset = {
  text: undefined as string | null | undefined,
  number: undefined as number | null | undefined,
  flag: undefined as boolean | null | undefined,
  value: undefined as string | number | boolean | null | undefined,
}
