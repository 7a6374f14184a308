import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { ifIphoneX } from '@/core/device/screen'

interface EndOptions {
  distanceToEnd?: number
  isHorizontal?: boolean
  callback: (scroll: NativeScrollEvent) => void
}

/** A scroll handler that calls back at every event near the end. */
export function getOnScrollListenToEnd({ distanceToEnd = 0, isHorizontal = false, callback }: EndOptions) {
  const [size, offset] = isHorizontal ? (['width', 'x'] as const) : (['height', 'y'] as const)

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent
    const seen = Math.trunc(layoutMeasurement[size] + contentOffset[offset])
    if (seen >= Math.trunc(contentSize[size] - distanceToEnd)) callback(nativeEvent)
  }
}

/** What a bar at the bottom keeps free. */
export const getBottomHeight = () => ifIphoneX(45, 0)

/** Where a list's top lies. */
export const scrollTopCompatibility = () => 0
