import { Image } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  uri: string
  size: number
  /** Pictures of one colour follow the theme. Those of like kinds have colours of their own. */
  tint?: 'common-secondary' | 'common-blue'
  /** Stands behind it. */
  ground?: string
  onLoad?: () => void
}

/** The picture of an option of an action bar. */
export function BarIcon({ uri, size, tint, ground: backgroundColor, onLoad }: Props) {
  const { tokens, isDark } = useTheme()
  return (
    <Image
      source={{ uri }}
      fadeDuration={0}
      tintColor={isDark && tint ? tokens[tint] : undefined}
      onLoad={onLoad}
      style={{ width: size, height: size, backgroundColor }}
    />
  )
}
