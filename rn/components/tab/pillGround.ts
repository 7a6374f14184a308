import type { ThemeTokens } from '@/core/theme/Theme'

export const pillGround = 'rgba(209, 211, 222, 0.25)'

/** A blue so thin that dark ground swallows it. */
export const activePillGround = (tokens: ThemeTokens, isDark: boolean) =>
  isDark ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.08)'
