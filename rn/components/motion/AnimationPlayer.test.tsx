import { startHost } from '@test/startHost'
import { render } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { type AnimationHandle, AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'

/**
 * One second long, 60 frames at 60 a second, with no layers to draw.
 */
const source = { v: '5.7.0', fr: 60, ip: 0, op: 60, w: 48, h: 48, assets: [], layers: [] }

test('on a host without the player, what waits for the end of an animation goes on', () => {
  startHost({ without: ['LottieAnimationView'] })
  const onEnd = vi.fn()
  const player = createRef<AnimationHandle>()
  render(<AnimationPlayer ref={player} source={source} style={{ width: 48 }} onEnd={onEnd} />)
  expect(onEnd).not.toHaveBeenCalled()
  // With nothing to play, `play` reports the end at once, and `pause` adds no second call.
  player.current?.play()
  player.current?.pause()
  expect(onEnd).toHaveBeenCalledOnce()

  render(<AnimationPlayer source={source} style={{ width: 48 }} autoPlay onEnd={onEnd} />)
  render(<AnimationPlayer source={source} style={{ width: 48 }} autoPlay loop onEnd={onEnd} />)
  // The second call comes from the player that starts by itself. The looping one adds none, as a
  // loop has no end.
  expect(onEnd).toHaveBeenCalledTimes(2)
})

test('a loader rests while its page does', () => {
  const player = createRef<AnimationHandle>()
  const loader = (appState: PageState['appState']) => (
    <PageStateContext value={{ appState, appearKey: 0 }}>
      <AnimationPlayer ref={player} source={source} style={{ width: 48 }} autoPlay loop />
    </PageStateContext>
  )
  const { rerender, unmount } = render(loader('running'))
  // The handle is the very view that the player's effect drives, so spying on it catches the
  // effect's own calls. The first `play` came with the first render and is not in the list.
  const held = player.current as AnimationHandle
  const calls: string[] = []
  for (const name of ['play', 'pause'] as const) vi.spyOn(held, name).mockImplementation(() => void calls.push(name))

  rerender(loader('paused'))
  rerender(loader('running'))
  unmount()
  // Pausing the page and unmounting both run the effect's cleanup, hence a `pause` for each.
  expect(calls).toEqual(['pause', 'play', 'pause'])
})
