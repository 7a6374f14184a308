import type { ViewProps } from 'react-native'
import { AngleGradient, type GradientProps } from '@/components/motion/AngleGradient'
import { useTheme } from '@/components/theme/useTheme'

const pale = ['#F3F7FF', '#F6FEFF']

interface Props extends ViewProps {
  /** Where the second colour is reached, from the upper left corner. */
  end: GradientProps['end']
}

/** A panel from pale blue to pale cyan. */
export function PaleGradient(props: Props) {
  const { tokens, isDark } = useTheme()
  const colors = isDark ? [tokens['tag-gray-bg'], tokens['common-blue-bg']] : pale
  return <AngleGradient {...props} colors={colors} start={{ x: 0, y: 0 }} />
}
