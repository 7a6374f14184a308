import type { ReactElement } from 'react'
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import { color } from '@/components/theme/palette'
import { ThemeProvider } from '@/components/theme/ThemeProvider'

/** A light stage in either theme, for the samples of sheets that have no ground of their own. */
export const onLight = (element: ReactElement, { height, ground = color.gray_000 }: Stage = {}) =>
  onStage(
    <ThemeProvider mode="light">
      <View style={{ height, paddingVertical: height ? 0 : 16, backgroundColor: ground }}>{element}</View>
    </ThemeProvider>,
  )

interface Stage {
  height?: number
  ground?: string
}
