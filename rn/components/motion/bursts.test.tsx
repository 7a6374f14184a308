/*
 * Checks where flights end and which status a burst reports while it plays, is replaced and ends.
 * Real animations would take time, so a helper swaps one of `Animated`'s makers for a fake that
 * collects the callbacks given to `start`. A test then calls these by their place in the list,
 * which is the order of the plays. The helper has to be called before `play`, or the real
 * animation would run.
 */
import { act, render, renderHook } from '@testing-library/react'
import { createRef } from 'react'
import { Animated } from 'react-native'
import { expect, test, vi } from 'vitest'
import { BurstLines } from '@/components/motion/BurstLines'
import type { BurstHandle } from '@/components/motion/PlayStatus'
import { angleToRad, calculateDiffXY, TrajectoryConfig } from '@/components/motion/trajectory'
import { usePressAnimation } from '@/components/motion/usePressAnimation'

test('flights end where their angle and distance say', () => {
  // The cosine and sine of 225 degrees are both about -0.7071; times 70 that is -49.497, which
  // rounds to -49.5.
  expect(calculateDiffXY(angleToRad(225), 70)).toEqual({ diffX: -49.5, diffY: -49.5 })
  expect(calculateDiffXY(Math.PI / 2, 30)).toEqual({ diffX: 0, diffY: 30 })
  // The cosine here comes out as a tiny negative number and rounds to -0, which `toEqual` tells
  // apart from 0; the `+ 0` in `toHundredths` makes them equal.
  expect(calculateDiffXY(1.5 * Math.PI, 30)).toEqual({ diffX: 0, diffY: -30 })
  expect(TrajectoryConfig.map(({ diffXY }) => [diffXY.diffX, diffXY.diffY])).toEqual([
    [-20.71, -77.27],
    [18.12, -67.61],
    [-49.5, -49.5],
    [42.43, -42.43],
    [-67.61, -18.12],
    [67.61, -18.12],
    [-77.27, 20.71],
    [67.61, 18.12],
  ])
})

/** Tests have no time for animations: these end when they are told. */
function holdAnimations(kind: 'parallel' | 'timing') {
  const ends: Animated.EndCallback[] = []
  const start = (end?: Animated.EndCallback) => void (end && ends.push(end))
  // Every animation made is this same object, and an end is kept only when `start` is given one.
  vi.spyOn(Animated, kind).mockReturnValue({ start, stop() {}, reset() {} } as Animated.CompositeAnimation)
  return ends
}

test('a burst plays until its end, not until that of the one that it replaced', () => {
  const burst = createRef<BurstHandle>()
  const { container } = render(<BurstLines ref={burst} />)
  expect(container.firstElementChild?.children).toHaveLength(8)
  expect(burst.current?.getPlayStatus()).toBe('idle')

  const ends = holdAnimations('parallel')
  burst.current?.play()
  burst.current?.play()
  // This is how an animation reports that it was cut short: the late end of the first play must
  // not turn the second one idle.
  ends[0]?.({ finished: false })
  expect(burst.current?.getPlayStatus()).toBe('playing')
  act(() => ends[1]?.({ finished: true }))
  expect(burst.current?.getPlayStatus()).toBe('idle')
})

test('only a firework has pictures and plays', () => {
  const ends = holdAnimations('timing')
  const { result, rerender } = renderHook(({ type }) => usePressAnimation(type), { initialProps: { type: 'firework' } })
  expect(result.current.animatedIcons).toHaveLength(8)
  result.current.play()
  expect(result.current.getPlayStatus()).toBe('playing')
  ends[0]?.({ finished: true })
  expect(result.current.getPlayStatus()).toBe('idle')

  // From here on the hook hands out its `still` object, whose `play` does nothing.
  rerender({ type: 'none' })
  expect(result.current.animatedIcons).toEqual([])
  result.current.play()
  expect(result.current.getPlayStatus()).toBe('idle')
})
