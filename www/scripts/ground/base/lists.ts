/** The first record whose field holds exactly this value: a numeric text never finds a number. */
export function returnObjectItem<T extends object>(
  list: readonly T[] | null | undefined,
  field: keyof T & string,
  value: unknown,
): T | undefined {
  return list?.find((item) => item[field] === value)
}

type Value = string | number | boolean | null | undefined

/** An entry of a drop-down list: name shown, value kept. */
export interface NameItem {
  keyName: string | number | true
  keyValue: string | number | true
}

/** What record operations answer: the id in `keyValue`, a name in `keyName`. */
export interface ResultItem extends NameItem {
  keyFormLink: string | number | true
  keyOther: string | number | true
}

export const offIDNameList = (params: { keyName?: Value; keyValue?: Value }): NameItem => ({
  keyName: params.keyName || '',
  keyValue: params.keyValue || '',
})

export const offNameNameNameList = (params: {
  keyName?: Value
  keyValue?: Value
  keyFormLink?: Value
  keyOther?: Value
}): ResultItem => ({
  ...offIDNameList(params),
  keyFormLink: params.keyFormLink || '',
  keyOther: params.keyOther || '',
})
