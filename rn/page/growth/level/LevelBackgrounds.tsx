import { type Animated, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, netImage, view } from '@/components/parts/Part'
import { THEME_CONFIG } from '@/page/growth/level/levelThemes'

interface Props {
  /** The place of the pages. */
  position: Animated.Value
}

const { All, Layer, Picture } = makeParts(() => ({
  All: view({ position: 'absolute', inset: 0, pointerEvents: 'none' }),
  Layer: animatedView(StyleSheet.absoluteFill),
  Picture: netImage({ width: '100%', height: '100%' }),
}))

/** Each level has a ground of its own. All are there from the beginning, and each covers the ones before. */
export const LevelBackgrounds = ({ position }: Props) => (
  <All>
    {THEME_CONFIG.map(({ pageBg }, level) =>
      pageBg ? (
        <Layer
          key={pageBg.uri}
          style={{
            opacity: position.interpolate({
              inputRange: [level - 1, level],
              outputRange: [0, 1],
              extrapolate: 'clamp',
            }),
          }}
        >
          <Picture source={pageBg} resizeMode="stretch" />
        </Layer>
      ) : null,
    )}
  </All>
)
