/*
 * Translates the light colours of the membership tables when the dark theme is on, and returns
 * them unchanged otherwise. Grounds go through a fixed map, texts through a short list of golden
 * tones or else `onDark`.
 */
import { onDark } from '@/components/theme/onDark'
import { useTheme } from '@/components/theme/useTheme'
import type { ThemeTokens } from '@/core/theme/Theme'
import { memberColor } from '@/styles/member/memberColor'

/**
 * Keys must be upper case and six digits long, since colours are only upper-cased before the
 * lookup: '#fff' would find nothing and stay white in the dark.
 */
const grounds = (tokens: ThemeTokens): Partial<Record<string, string>> => ({
  '#FFFFFF': tokens['bg-card'],
  '#F7F8FC': tokens['tag-gray-bg'],
  '#EEEFF7': tokens['common-border'],
  '#FCF6ED': 'rgba(237, 205, 159, 0.08)',
  '#FCECD7': 'rgba(237, 205, 159, 0.12)',
  '#F7E3C6': 'rgba(237, 205, 159, 0.16)',
})

const golden = ['#AD6600', '#AD6500', '#573300']
const textInDark = (color: string) => (golden.includes(color.toUpperCase()) ? memberColor.champagne : onDark(color))

/** The colours of these tables were chosen for light pages: in the dark theme others play their parts. */
export function useTableLook() {
  const { tokens, isDark } = useTheme()
  return {
    textColor: (color = '#15161F') => (isDark ? textInDark(color) : color),
    groundColor: (color: string) => (isDark ? grounds(tokens)[color.toUpperCase()] : undefined) ?? color,
  }
}
