import { Appearance } from 'react-native'

// Text can be read on each ground of its theme: 4.5 : 1 at least.
const light = {
  'bg-page': '#F4F5FA',
  'bg-card': '#FFFFFF',
  'common-primary': '#15161F',
  'common-secondary': '#5C6068',
  'common-tertiary': '#666A73',
  'common-link': '#1641B9',
  'common-border': '#EEEFF7',
  'common-disabled': '#D1D3DE',
  'common-blue': '#0052FF',
  'common-blue-bg': '#E6EEFF',
  'common-red': '#D6001A',
  'common-green': '#0A7D4C',
  'common-main': '#0052FF',
  'common-text-white': '#FFFFFF',
  'btn-disabled-bg': '#EEEFF7',
  'tag-gray-bg': '#F4F5FA',
  'tag-filter-bg': '#EEEFF7',
  'tag-selected-bg': '#E6EEFF',
  'vip-text': '#985900',
}

export type ThemeTokens = typeof light

const dark: ThemeTokens = {
  'bg-page': '#0E0F13',
  'bg-card': '#1A1B21',
  'common-primary': '#E9EAF0',
  'common-secondary': '#9EA1AC',
  'common-tertiary': '#90939F',
  'common-link': '#7FA4FF',
  'common-border': '#2A2C35',
  'common-disabled': '#5C606C',
  'common-blue': '#6F9EFF',
  'common-blue-bg': '#1A2540',
  'common-red': '#FF5A6B',
  'common-green': '#35C48A',
  // White text stands on it, and not on the lighter blue, which is for text and icons.
  'common-main': '#0052FF',
  'common-text-white': '#FFFFFF',
  'btn-disabled-bg': '#2A2C35',
  'tag-gray-bg': '#25272F',
  'tag-filter-bg': '#25272F',
  'tag-selected-bg': '#1A2540',
  'vip-text': '#E3B877',
}

export interface Theme {
  tokens: ThemeTokens
  isDark: boolean
}

export const themes: Record<'light' | 'dark', Theme> = {
  light: { tokens: light, isDark: false },
  dark: { tokens: dark, isDark: true },
}

/** The theme of the platform's colour scheme now. */
export const currentTheme = () => themes[Appearance.getColorScheme() === 'dark' ? 'dark' : 'light']
