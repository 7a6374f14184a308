/*
 * Draws rings of avatars that turn, fade out and come back with other avatars. `AvatarOrbit`
 * passes the same shown flag to each ring, and each `OrbitRing` runs its own loop of a turn and a
 * fade while that flag is set. The fade ends before the turn does: the avatars change in that gap,
 * and the end of the turn starts the next round.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { useIsShown } from '@/components/carousel/useIsShown'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { nextSlots, type Ring, rings } from '@/page/network/deck/orbitRings'

const { Sky, Orbit } = makeParts((_tokens, isDark) => ({
  Sky: view({
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  }),
  Orbit: animatedView({
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: isDark ? 'rgba(255, 255, 255, 0.12)' : 'rgba(0, 82, 255, 0.16)',
  }),
}))

/** Avatars that turn around the middle of what holds them. */
export function AvatarOrbit({ avatars }: { avatars: readonly string[] }) {
  const { view, isShown } = useIsShown()
  return (
    <Sky ref={view} aria-hidden>
      {rings.map(ring => (
        <OrbitRing key={ring.radius} ring={ring} avatars={avatars} isTurning={isShown} />
      ))}
    </Sky>
  )
}

const fadeTime = 100
const hiddenTime = 1800

function OrbitRing({ ring, avatars, isTurning }: { ring: Ring; avatars: readonly string[]; isTurning: boolean }) {
  // Slots are numbers that wrap around the list: with 5 avatars, slot 7 shows the one at index 2.
  // The list must not be empty.
  const [slots, setSlots] = useState(ring.slots)
  const [{ turn, opacity }] = useState(() => ({ turn: new Animated.Value(0), opacity: new Animated.Value(0) }))

  useEffect(() => {
    if (!isTurning) return
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: true })
    let running: Animated.CompositeAnimation[] = []
    const start = () => {
      turn.setValue(0)
      opacity.setValue(0)
      const round = move(turn, 1, ring.turnTime)
      // Lasts `hiddenTime` less than the round. For a `turnTime` of 10000 it is 100 + 8000 + 100 =
      // 8200, which leaves 1800 unseen. Only a `turnTime` above 2000 leaves time at full opacity.
      const visit = Animated.sequence([
        move(opacity, ring.opacity, fadeTime),
        Animated.delay(ring.turnTime - hiddenTime - 2 * fadeTime),
        move(opacity, 0, fadeTime),
      ])
      running = [round, visit]
      round.start(({ finished }) => finished && start())
      // The next ones have time to load before they are seen.
      visit.start(({ finished }) => finished && setSlots(shown => nextSlots(shown, ring)))
    }
    start()
    // Stopping reports `finished` as false, so neither callback starts a new round or changes the
    // avatars after this.
    return () => {
      for (const animation of running) animation.stop()
    }
  }, [isTurning, ring, turn, opacity])

  const { startAngle, radius, avatarSize } = ring
  const rotate = (from: number, to: number) => ({
    transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${to}deg`] }) }],
  })
  // Undoes the ring's own turn: from a start of 30, the ring goes to 390 and the avatar to -390,
  // which keeps it level.
  const upright = rotate(-startAngle, -startAngle - 360)
  return (
    <Orbit style={[circle(2 * radius), { opacity }, rotate(startAngle, startAngle + 360)]}>
      {slots.map((slot, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an avatar is its place on the ring
        <Animated.View key={place} style={[{ marginHorizontal: -avatarSize / 2 }, upright]}>
          <Avatar shape="round" size={avatarSize} uri={avatars[slot % avatars.length]} />
        </Animated.View>
      ))}
    </Orbit>
  )
}
