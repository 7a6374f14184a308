/** The first web address in what was pasted. Other apps share a link within a sentence. */
export const findPositionLink = (pasted: string) => pasted.match(/https?:\/\/[\w\-.~:/?#[\]@!$&'()*+,;=%]+/i)?.[0]
