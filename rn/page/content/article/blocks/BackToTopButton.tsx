/*
 * Draws a round button that fades in over 400 ms when visible turns true, and leaves the tree once
 * it has faded out again. visible sets where the fade goes, isDrawn whether there is a button at
 * all. The opacity is one animated value kept between renders, so a change halfway goes on from
 * the opacity reached.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  visible: boolean
  onPress: () => void
}

const { Place, Circle, Up } = makeParts(tokens => ({
  Place: animatedView({ position: 'absolute', right: 20, bottom: 80 }),
  Circle: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 49,
    height: 49,
    borderRadius: 25,
    backgroundColor: tokens['bg-card'],
    boxShadow: '0 2px 12px rgba(21, 22, 31, 0.16)',
  }),
  Up: view({ transform: [{ rotate: '180deg' }] }),
}))

/** Fades in while the reader scrolls up. */
export function BackToTopButton({ visible, onPress }: Props) {
  const { tokens } = useTheme()
  // Starts at 0 even if visible is true from the beginning, so the first showing fades in too.
  const [opacity] = useState(() => new Animated.Value(0))
  const [isDrawn, setDrawn] = useState(visible)
  // Set while rendering, so React renders again at once and the button is in the tree before its
  // fade starts. The check of isDrawn keeps this from repeating without end.
  if (visible && !isDrawn) setDrawn(true)

  useEffect(() => {
    const fade = { toValue: visible ? 1 : 0, duration: 400, easing: Easing.linear, useNativeDriver: true }
    const motion = Animated.timing(opacity, fade)
    // A fade that the cleanup stops ends with finished false. Without that check, a button called
    // back halfway through its fade-out would be taken away.
    motion.start(({ finished }) => finished && !visible && setDrawn(false))
    return () => motion.stop()
  }, [opacity, visible])

  if (!isDrawn) return null
  return (
    <Place style={{ opacity }}>
      <Circle accessibilityLabel="回到顶部" onPress={onPress}>
        <Up>
          <IconPicture kind="down" size={20} color={tokens['common-primary']} />
        </Up>
      </Circle>
    </Place>
  )
}
