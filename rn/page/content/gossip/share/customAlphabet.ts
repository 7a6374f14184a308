/** A random text of these letters. */
export const customAlphabet = (letters: string, length: number) =>
  Array.from({ length }, () => letters[Math.floor(Math.random() * letters.length)]).join('')
