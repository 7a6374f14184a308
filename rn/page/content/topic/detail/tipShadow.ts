/** Hints are white, and so is most of what they hang over. */
export const tipShadow = { borderRadius: 4, boxShadow: '0 2px 12px rgba(0, 20, 60, 0.18)' }
