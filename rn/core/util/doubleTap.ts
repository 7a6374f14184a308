/** No double tap is slower, in milliseconds. What comes, goes or changes under the finger takes no tap until then. */
export const doubleTap = 250
