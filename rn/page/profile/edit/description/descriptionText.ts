/** How much a text says: blanks, line breaks and punctuation do not count. */
export const getMeaningfulDescriptionLength = (text: string) => text.match(/[\p{L}\p{N}]/gu)?.length ?? 0

/** The same letter again and again says nothing. An empty text is allowed. */
export const isOneCharacter = (text: string) => new Set(text.trim()).size === 1

/** For a row, which has one line. */
export const onOneLine = (text = '') => text.replace(/\s/g, ' ')
