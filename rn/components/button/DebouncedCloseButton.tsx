/*
 * Draws a small cross that closes something and calls its handler once for a burst of taps.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useDebounceFn } from '@/core/util/useDebounceFn'

interface Props {
  onClick?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The 40 by 40 box gives the cross of 10 a larger area to tap.
 */
const { Box } = makeParts(() => ({
  Box: touchable({ alignItems: 'center', justifyContent: 'center', width: 40, height: 40 }),
}))

/** Of presses that follow each other quickly, the first one counts. */
export function DebouncedCloseButton({ onClick, style }: Props) {
  const { tokens } = useTheme()
  // With the leading edge alone, the handler runs at once and not after the wait: of taps at 0,
  // 100 and 600 ms, the first and the third count.
  const { run } = useDebounceFn(() => onClick?.(), { wait: 250, edges: ['leading'] })
  return (
    <Box accessibilityLabel="关闭" activeOpacity={0.9} onPress={run} style={style}>
      <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
    </Box>
  )
}
