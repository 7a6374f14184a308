/*
 * Makes the pictures of a firework and plays their flight. One value running from 0 to 1 drives
 * them all, and `flightStyle` turns it into each picture's own place, turn, size and opacity.
 * Playing therefore needs no new drawing, and the caller only has to place `animatedIcons` in its
 * box. When disabled, the list is empty and a play changes nothing.
 */
import { useCallback, useMemo, useRef, useState } from 'react'
import { Animated, Easing, type ImageSourcePropType, StyleSheet } from 'react-native'
import type { PlayStatus } from '@/components/motion/PlayStatus'
import { TrajectoryConfig } from '@/components/motion/trajectory'
import adoring from '@/resource/kit/emoji/adoring.png'
import cool from '@/resource/kit/emoji/cool.png'
import heart from '@/resource/kit/emoji/heart.png'
import joy from '@/resource/kit/emoji/joy.png'
import laugh from '@/resource/kit/emoji/laugh.png'
import party from '@/resource/kit/emoji/party.png'
import rose from '@/resource/kit/emoji/rose.png'
import thumbUp from '@/resource/kit/emoji/thumbUp.png'

export interface FireWorkOptions {
  /** Eight fly at a time; fewer take turns. */
  icons?: readonly ImageSourcePropType[]
  /** Their side. */
  size?: number
}

/**
 * Kept outside the hook so that the default is the same array at each drawing; a new one would
 * make `useMemo` build the pictures again.
 */
const faces = [thumbUp, heart, party, joy, rose, adoring, laugh, cool]

/** Pictures that fly out of the middle of the box around them, each time `fireWorkPlay` is called. */
export function useFireWorkAnimation(isEnabled: boolean, { icons = faces, size = 24 }: FireWorkOptions = {}) {
  const [flight] = useState(() => new Animated.Value(0))
  const status = useRef<PlayStatus>('idle')

  // Callers with their own icons should pass the same array each time, as a new one builds all
  // eight elements anew. With three icons, the fourth picture takes the first icon again.
  const animatedIcons = useMemo(
    () =>
      isEnabled && icons.length > 0
        ? TrajectoryConfig.map((path, index) => (
            <Animated.Image
              key={path.angle}
              source={icons[index % icons.length]}
              style={[styles.icon, { width: size, height: size, margin: -size / 2 }, flightStyle(flight, path)]}
            />
          ))
        : [],
    [isEnabled, icons, size, flight],
  )

  const fireWorkPlay = useCallback(() => {
    if (!isEnabled) return
    status.current = 'playing'
    // Back to the start, also in the middle of a flight; the play that this stops ends unfinished
    // and so leaves the status at 'playing'.
    flight.setValue(0)
    Animated.timing(flight, {
      toValue: 1,
      duration: 900,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start(({ finished }) => {
      if (finished) status.current = 'idle'
    })
  }, [isEnabled, flight])

  const getPlayStatus = useCallback(() => status.current, [])
  return { animatedIcons, fireWorkPlay, getPlayStatus }
}

function flightStyle(flight: Animated.Value, { rotate, diffXY }: (typeof TrajectoryConfig)[number]) {
  const along = <Value extends number[] | string[]>(outputRange: Value) =>
    flight.interpolate({ inputRange: [0, 1], outputRange })
  // At both ends the opacity is 0, so pictures are unseen before the first play and after the
  // last. They are fully visible from 0.2 to 0.7 of the way.
  return {
    opacity: flight.interpolate({ inputRange: [0, 0.2, 0.7, 1], outputRange: [0, 1, 1, 0] }),
    transform: [
      { translateX: along([0, diffXY.diffX]) },
      { translateY: along([0, diffXY.diffY]) },
      { rotate: along(['0deg', `${rotate}deg`]) },
      { scale: along([0.4, 1.1]) },
    ],
  }
}

/**
 * This puts the picture's upper left corner in the middle; the margin of minus half its size, -12
 * for 24, then centres the picture itself.
 */
const styles = StyleSheet.create({ icon: { position: 'absolute', top: '50%', left: '50%' } })
