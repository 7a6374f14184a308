/** A random id of the given length, made of the signs of a text. */
export const customAlphabet = (signs: string, length: number) =>
  Array.from({ length }, () => signs[Math.floor(Math.random() * signs.length)] ?? '').join('')
