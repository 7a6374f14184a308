import type { ThemeTokens } from '@/core/theme/Theme'

export const dialogMask = 'rgba(0, 0, 0, 0.6)'

/** What dialogs say, in one hand: the line on top, and the words beneath it. */
export const dialogTexts = (tokens: ThemeTokens) =>
  ({
    title: {
      fontSize: 18,
      lineHeight: 26,
      fontWeight: '600',
      textAlign: 'center',
      color: tokens['common-primary'],
    },
    words: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] },
  }) as const
