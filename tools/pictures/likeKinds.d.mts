/**
 * Maps a like's number, as a string key, to SVG text.
 */
export const likeKinds: Record<string, string>
