export const guidEmpty = '00000000-0000-0000-0000-000000000000'

/** Least password length when an administrator creates a user. */
export const ciPasswordLength = 6

/** With more contacts than this on the device the address elements of the forms stay hidden. */
export const maxContactsToShowInAddressBook = 5000
export const maxContactsToShowInInitialSearch = 100
export const maxContactsToShowInInitialTable = 200

/** Characters of a row's name that a data table shows before it cuts the name. */
export const ciDefaultLengthShort = 10
/** Of boards, assets and tests, whose names often differ only at their ends. */
export const longestName = 50
export const ciSIObservationLength = 70
export const ciDefaultLengthLong = 150
