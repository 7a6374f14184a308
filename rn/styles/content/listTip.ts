/** A line above a list that says what holds there. */
export const listTip = {
  paddingHorizontal: 16,
  paddingVertical: 8,
  fontSize: 12,
  lineHeight: 17,
  color: '#1963FF',
  backgroundColor: '#E7ECFA',
} as const
