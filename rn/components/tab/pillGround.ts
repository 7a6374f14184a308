import { type ThemeTokens, themes } from '@/core/theme/Theme'

const isDark = (tokens: ThemeTokens) => tokens === themes.dark.tokens

/** On dark ground the grey of the light pills would outshine the active one, whose blue would not be seen. */
export const pillGround = (tokens: ThemeTokens) =>
  isDark(tokens) ? tokens['tag-gray-bg'] : 'rgba(209, 211, 222, 0.25)'

export const activePillGround = (tokens: ThemeTokens) =>
  isDark(tokens) ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.08)'
