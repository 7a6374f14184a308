/** The colours of every picture. Those with a token of the app's theme have its light value. */
export const ink = '#15161f'
export const blue = '#0052ff'
export const gold = '#edcd9f'
export const brown = '#573300'
export const green = '#14a66b'
export const red = '#ff3b4e'
export const amber = '#ff9a1f'
/** From the ground of a card to its secondary text. */
export const greys = ['#eeeff7', '#d1d3de', '#afb1bc', '#6e727a']
/** The first two in dark mode. */
export const darkGreys = ['#2a2c35', '#4a4d58']
/** What is off: as quiet on dark ground as on light. */
export const off = '#9a9dab80'
