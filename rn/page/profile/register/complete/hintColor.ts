import { useTheme } from '@/components/theme/useTheme'

export const hintColor = '#B7BDD2'

/** Of what is not filled in or chosen yet. */
export function useHintColor() {
  const { tokens, isDark } = useTheme()
  return isDark ? tokens['common-tertiary'] : hintColor
}
