/*
 * German labels for form fields, as a Partial section that may omit keys.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The colon is part of the EmailColon text itself, while the other labels carry none.
 */
export const fields: Partial<Texts['fields']> = {
  Date: 'Datum',
  InstallationType: 'Installationstyp',
  AdditionToAnExisting: 'Ergänzung zu einer bestehenden Installation',
  AddressLine1: 'Straße + Hausnummer',
  Insulation: 'Isolierung',
  EmailColon: 'E-Mail:',
}
