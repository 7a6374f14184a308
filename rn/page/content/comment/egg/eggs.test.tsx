/*
 * Checks the egg from the record to the screen. The first tests read configs and drive the store
 * directly, with no components; the last one draws three rows around one store and follows a tap
 * through marker, host, record and time limit. Each test makes its own store, so no play is
 * carried over.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CommentEggEffectHost } from '@/page/content/comment/egg/CommentEggEffectHost'
import { CommentEggMarker } from '@/page/content/comment/egg/CommentEggMarker'
import { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import { getCommentEggConfig, parseCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { requestCommentEggLikePlay } from '@/page/content/comment/egg/requestCommentEggLikePlay'

/**
 * The spaces around the name and the missing size are meant: the expected config below has the
 * trimmed name and the fallback size of 130 by 98.
 */
const written = { name: ' x ', duration: 800, frames: ['https://a.example/1.png'] }
const config = { name: 'x', duration: 800, width: 130, height: 98, frames: ['https://a.example/1.png'] }

// Numbers may come as text, so '64' is read as 64, while a width of 0 falls back to 130. Blank
// frames and those that are not text are dropped, and the rest keep their spaces. Without a name,
// a frame or a usable duration the whole egg is null.
test.each<[unknown, unknown]>([
  [written, config],
  [JSON.stringify(written), config],
  [
    { ...written, duration: '800', width: 0, height: '64' },
    { ...config, height: 64 },
  ],
  [
    { ...written, frames: [' ', 5, 'a', ' b'] },
    { ...config, frames: ['a', ' b'] },
  ],
  [{ ...written, frames: [' '] }, null],
  [{ ...written, frames: 'a' }, null],
  [{ ...written, duration: '0' }, null],
  [{ ...written, duration: 'Infinity' }, null],
  [{ ...written, name: ' ' }, null],
  [{ ...written, name: 5 }, null],
  [[written], null],
  ['{"name":', null],
  [null, null],
  [7, null],
])('an egg written as %j', (value, expected) => expect(parseCommentEggConfig(value)).toEqual(expected))

test('one egg plays at a time, and none out of sight', () => {
  const store = new CommentEggPlaybackStore()
  expect(store.requestClickPlay(1, config)).toBe(true)
  expect(store.requestLikePlay(2, config)).toBe(false)
  // Hiding the row ends its egg without a call of `finish`. The row stays noted as hidden, so the
  // like on it below is refused although nothing plays.
  store.setCommentVisible(1, false)
  expect(store.isPlaying).toBe(false)
  expect(store.requestLikePlay(1, config)).toBe(false)
  expect(store.requestLikePlay(2, null)).toBe(false)

  // A comment just written plays once it is scrolled to.
  store.requestPostPlay(3, config)
  expect(store.isPlaying).toBe(false)
  // The id is text here and a number above, and both must mean the same comment.
  store.setCommentVisible('3', true)
  expect(store.current).toEqual({ commentId: 3, config, source: 'post' })
  // The awaited egg was used up when it started, so seeing the row again after the reset plays
  // nothing.
  store.reset()
  store.setCommentVisible(3, true)
  expect(store.isPlaying).toBe(false)
})

test.each([
  [0, false, true],
  [1, false, false],
  [undefined, true, false],
])('a like plays the egg of a comment that was not liked: was %j, on an answer %j', (wasLiked, isReply, plays) => {
  const store = new CommentEggPlaybackStore()
  expect(requestCommentEggLikePlay(store, { id: 1, easter_egg_config: written }, wasLiked, isReply)).toBe(plays)
  expect(store.isPlaying).toBe(plays)
})

test('a tap on the marker plays the egg over its comment, which is recorded once', async () => {
  vi.useFakeTimers()
  const host = startHost()
  const store = new CommentEggPlaybackStore()
  const row = (id: number, easter_egg_config?: unknown) => (
    <>
      <CommentEggMarker playbackStore={store} commentId={id} config={getCommentEggConfig({ easter_egg_config })} />
      <CommentEggEffectHost playbackStore={store} commentId={id} contentId={51} contentType="feed" />
    </>
  )
  const list = [row(1, written), row(2, written), row(3)].map((element, key) => <div key={String(key)}>{element}</div>)
  const { container } = render(<div>{list}</div>, { wrapper: inPage() })
  const markers = screen.getAllByLabelText('播放彩蛋')
  const isOff = () => markers.map(marker => marker.getAttribute('aria-disabled'))
  expect(markers).toHaveLength(2)

  // The third row has no config and so no marker. This is the marker of comment 2, and both are
  // off while its egg plays.
  fireEvent.click(markers[1] as HTMLElement)
  expect(isOff()).toEqual(['true', 'true'])
  expect(container.querySelectorAll('img[src*="a.example"]')).toHaveLength(1)
  const shown = host.log.entries.filter(({ title }) => title === 'content_detail.comment_click_egg_show.show')
  expect(shown).toHaveLength(1)
  expect(JSON.stringify(shown)).toMatch(/51.*2.*x.*feed/)

  // Frames that never come do not block the markers for good.
  await act(() => vi.advanceTimersByTimeAsync(6000))
  // The limit is 5000 ms for loading plus the 800 ms of this egg, so it has passed after 6000.
  expect(isOff()).toEqual([null, null])
})
