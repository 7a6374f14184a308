/**
 * Matches a whole text whose two sides around the @ begin with a letter or digit; the second has
 * at least two characters.
 */
export const emailRegex = /^[a-z\d][\w.%+-]*@[a-z\d][\w.%+-]*[a-z\d]$/i
