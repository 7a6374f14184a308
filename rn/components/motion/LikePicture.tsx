/*
 * Makes the picture of a like button jump amid rays. While `isLikedHere` is false the children are
 * returned bare; when it turns true they are mounted inside Jump, whose effect starts a spring and
 * a timed flight together. Both values and the styles drawn from them come from `makeLook`, called
 * once for each mount, so a flag that goes false and true again plays from the start.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

interface Props {
  /** The like was just given here. */
  isLikedHere: boolean
  /** The side of the picture. */
  size: number
  children: ReactNode
}

const { Place, Frame, Rays, Ray } = makeParts(() => ({
  Place: view({}),
  Frame: animatedView({}),
  Rays: animatedView({ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }),
  Ray: view({ position: 'absolute', width: 3.5, height: 1.5, borderRadius: 1, backgroundColor: '#FF8C00' }),
}))

/**
 * Runs from 0deg to 315deg. The strings are also the keys of the rays, so they must differ.
 */
const angles = Array.from({ length: 8 }, (_, index) => `${index * 45}deg`)

/** The picture of a like button. It jumps, with a few rays around it, when a like was given. */
export const LikePicture = ({ isLikedHere, size, children }: Props) =>
  isLikedHere ? <Jump size={size}>{children}</Jump> : children

function Jump({ size, children }: Omit<Props, 'isLikedHere'>) {
  const [{ jump, flight, look }] = useState(makeLook)

  useEffect(() => {
    // So little friction carries the spring past 1 before it settles, and as the interpolation is
    // not clamped, the picture grows a little over its full size on the way.
    const joy = Animated.parallel([
      Animated.spring(jump, { toValue: 1, tension: 180, friction: 5, useNativeDriver: true }),
      Animated.timing(flight, { toValue: 1, duration: 450, useNativeDriver: true }),
    ])
    joy.start()
    return () => joy.stop()
  }, [jump, flight])

  // Each ray turns first and then moves along its own turned axis, which sets them in a circle: a
  // size of 18 puts them 11.88 from the middle. In the other order they would all lie on one spot.
  return (
    <Place>
      <Rays pointerEvents="none" style={look.rays}>
        {angles.map(rotate => (
          <Ray key={rotate} style={{ transform: [{ rotate }, { translateX: size * 0.66 }] }} />
        ))}
      </Rays>
      <Frame style={look.picture}>{children}</Frame>
    </Place>
  )
}

/**
 * The rays stay fully visible for the first half of the flight, 225 of 450 milliseconds, and fade
 * in the second while they still spread a little.
 */
function makeLook() {
  const jump = new Animated.Value(0)
  const flight = new Animated.Value(0)
  const look = {
    picture: {
      transform: [
        { scale: jump.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] }) },
        { rotate: jump.interpolate({ inputRange: [0, 1], outputRange: ['-20deg', '0deg'] }) },
      ],
    },
    rays: {
      opacity: flight.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1, 0] }),
      transform: [{ scale: flight.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0.5, 1, 1.1] }) }],
    },
  }
  return { jump, flight, look }
}
