/** The name of a button for a screen reader, which would else not say what stands on it: 点赞 9453. */
export const nameWith = (name: string, word: string | number = '') =>
  name.includes(String(word)) ? name : `${name} ${word}`
