/** The fixed colours of screens that do not follow the theme. */
export const color = {
  gray_000: '#ffffff',
  gray_100: '#F4F5FA',
  gray_200: '#EEEFF7',
  gray_400: '#D1D3DE',
  gray_500: '#666A73',
  gray_600: '#AFB1BC',
  gray_700: '#6E727A',
  gray_900: '#15161F',
  blue_500: '#0052FF',
  blue_700: '#1641B9',
  orange_100: '#F9EFE2',
  orange_200: '#EACEA3',
  orange_500: '#FFA408',
  orange_700: '#724418',
  orange_800: '#4D2E0F',
  red_600: '#FF001F',
}

/** Font sizes. */
export const size = {
  xxxxs: 10,
  xxxs: 12,
  xxs: 13,
  xs: 14,
  s: 15,
  m: 16,
  l: 17,
  xl: 18,
  xxl: 21,
  xxxl: 24,
  xxxxl: 28,
}
