/** A post's text as lists show it: without its blank lines. */
export const compactText = (text = '') => text.trim().replace(/\n\s*\n/g, '\n')
