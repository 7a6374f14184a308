/*
 * Makes the text parts of a dialog from its shared look; `style` is spread last, so its keys win.
 */
import type { TextStyle } from 'react-native'
import { text } from '@/components/parts/Part'
import { dialogTexts } from '@/core/message/dialogLook'
import type { ThemeTokens } from '@/core/theme/Theme'

export const dialogTitle = (tokens: ThemeTokens, style?: TextStyle) => text({ ...dialogTexts(tokens).title, ...style })

export const dialogWords = (tokens: ThemeTokens, style?: TextStyle) => text({ ...dialogTexts(tokens).words, ...style })
