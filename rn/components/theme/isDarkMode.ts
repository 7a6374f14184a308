import { currentTheme } from '@/core/theme/Theme'

/** For code outside components; a component asks `useTheme`. */
export const isDarkMode = () => currentTheme().isDark

type Mode = 'light' | 'dark'

/** Of a server record with two pictures, the one for the mode. */
export function getDarkModeAsset<Item extends object, Key extends keyof Item>(
  item?: Item | null,
  mode: Mode = isDarkMode() ? 'dark' : 'light',
  key = 'icon' as Key,
  darkKey = 'icon_dark' as Key,
): Item[Key] | undefined {
  return (mode === 'dark' && item?.[darkKey]) || item?.[key]
}
