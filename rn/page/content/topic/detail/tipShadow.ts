/** Hints are white, and so is most of what they hang over. The arrow has its shadow too. */
export const tipShadow = { filter: 'drop-shadow(0 2px 6px rgba(0, 20, 60, 0.2))' }
