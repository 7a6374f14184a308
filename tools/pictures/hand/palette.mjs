/** The colours of every picture. Those with a token of the app's theme have its light value. */
export const ink = '#15161f'
export const blue = '#0052ff'
export const gold = '#edcd9f'
export const brown = '#573300'
export const greys = ['#eeeff7', '#d1d3de', '#afb1bc', '#6e727a']
