import type { TextStyle } from 'react-native'
import { text } from '@/components/parts/Part'
import type { ThemeTokens } from '@/core/theme/Theme'

/** What dialogs and notices say, in one hand: the line on top, and the words beneath it. */
export const dialogTitle = (tokens: ThemeTokens, style?: TextStyle) =>
  text({
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
    ...style,
  })

export const dialogWords = (tokens: ThemeTokens, style?: TextStyle) =>
  text({ fontSize: 14, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'], ...style })
