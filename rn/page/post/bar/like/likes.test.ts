/*
 * Exercises what happens around a like: the tap and its instant effect on the bar, the list of
 * faces, the one-time hint, the author's uid and the row of kinds. The like cases go through
 * `tap`, which builds a post and a fresh bar for each run, so no count leaks between them. The
 * hint registry is shared by the whole module instead, so its test uses a separate key for each
 * situation and depends on the order of its steps.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { usePageContext } from '@/core/page/PageContext'
import { getActionBarData } from '@/page/post/actions/cardActions'
import { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import { FIRST_LIKE_HINT_TRIGGER_WINDOW, FirstLikeHintRegistry } from '@/page/post/bar/like/FirstLikeHintRegistry'
import { getAuthorUid } from '@/page/post/bar/like/getAuthorUid'
import { keepLikeList } from '@/page/post/bar/like/keepLikeList'
import { kindAt, placeKinds } from '@/page/post/bar/like/placeKinds'
import { runClickLikeOption } from '@/page/post/bar/like/runClickLikeOption'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'

const pageContext = () => renderHook(usePageContext, { wrapper: inPage() }).result.current

/**
 * The kind has to be on the bar before the run, because `runClickLikeOption` reads it from
 * `targetLikeType` rather than from an argument. Kind 0 stands for a plain tap, which likes or
 * takes the like back.
 */
function tap(action_bar: ActionBarData, kind: number, post: Partial<FeedItem> = { id: 51_301 }) {
  const feed = { ...post, common: { action_bar } }
  const bar = new ActionBarStore(getActionBarData(feed))
  bar.setTargetLikeType(kind)
  const onLikeChanged = vi.fn()
  const isTaken = runClickLikeOption({ data: feed, actionBarStore: bar }, { context: pageContext() }, { onLikeChanged })
  return { isTaken, bar, onLikeChanged }
}

// Each row gives the bar before, the kind tapped, then liked, count and kind afterwards, and the
// news for the callback. Undefined news means that the callback must stay silent: going from kind
// 4 to 2 leaves the count at 11, so no like was given or taken. The last row keeps a count of 0
// from falling to -1.
test.each([
  [
    'a plain like',
    { like_cnt: 10 },
    0,
    [1, 11, 0],
    { liked: 1, like_cnt: 11, isPickLikeType: false, requestLikeType: 0 },
  ],
  [
    'a like with a kind',
    { like_cnt: 10 },
    2,
    [1, 11, 2],
    { liked: 1, like_cnt: 11, isPickLikeType: true, requestLikeType: 2 },
  ],
  ['another kind', { liked: 1, like_cnt: 11, selected_like_type: 4 }, 2, [1, 11, 2], undefined],
  ['a like taken back', { liked: 1, like_cnt: 11, selected_like_type: 4 }, 0, [0, 10, 0], { liked: 0, like_cnt: 10 }],
  ['one that was never counted', { liked: 1, like_cnt: 0 }, 0, [0, 0, 0], { liked: 0, like_cnt: 0 }],
])('%s shows at once', (_name, before, kind, after, told) => {
  const { isTaken, bar, onLikeChanged } = tap(before, kind)
  expect(isTaken).toBe(true)
  expect([bar.liked, bar.like_cnt, bar.selected_like_type]).toEqual(after)
  // The choice is used up by one tap; left in place, it would turn the next plain tap into a pick
  // of the same kind.
  expect(bar.targetLikeType).toBe(0)
  if (told) expect(onLikeChanged).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(told))
  else expect(onLikeChanged).not.toHaveBeenCalled()
})

test('a post that is still being published cannot be liked, and says so', async () => {
  const { overlays, log } = startHost()
  // `checkOnline` refuses this post before the bar is touched, so the count stays at 3 and no
  // request goes out.
  const { isTaken, bar } = tap({ like_cnt: 3 }, 2, { hash: 7, local_task_status: 4 })
  expect([isTaken, bar.liked, bar.like_cnt]).toEqual([false, 0, 3])
  await expect.poll(() => overlays.toast?.text).toBe('尚未发送成功，请稍后再试')
  expect(log.entries.filter(({ kind }) => kind === 'request')).toEqual([])
})

test('the faces of those who like a post follow the own like', () => {
  const like_list = { avatar_list: ['a', 'b', 'c'], light_count: '3' }
  const feed: FeedItem = { style46: { like_list } }
  const shown = () => feed.style46?.like_list

  keepLikeList(feed, { liked: 1, like_cnt: 4 }, 'me')
  expect(shown()).toEqual({ avatar_list: ['me', 'a', 'b', 'c'], light_count: '4' })
  keepLikeList(feed, { liked: 0, like_cnt: 3 }, 'me')
  expect(shown()).toEqual(like_list)
  // A count of 0 removes the whole list, even though b and c would be left in it.
  keepLikeList(feed, { liked: 0, like_cnt: 0 }, 'a')
  expect(shown()).toBeUndefined()
})

test('only one button shows the hint of the first like, and only once', () => {
  vi.useFakeTimers()
  const { reserveFirstLikeHint, markFirstLikeHintShown, syncFirstLikeHintShown, hasFirstLikeHintShown } =
    FirstLikeHintRegistry
  // A second claim on K fails while the first is pending, but claims under other keys are
  // independent.
  expect([reserveFirstLikeHint('K'), reserveFirstLikeHint('K'), reserveFirstLikeHint('other')]).toEqual([
    true,
    false,
    true,
  ])
  // A claim that never led to a shown hint lapses after the window, so K can be reserved again.
  vi.advanceTimersByTime(FIRST_LIKE_HINT_TRIGGER_WINDOW)
  expect(reserveFirstLikeHint('K')).toBe(true)

  // Once marked as shown, K stays refused even after the window has passed.
  markFirstLikeHintShown('K')
  vi.advanceTimersByTime(FIRST_LIKE_HINT_TRIGGER_WINDOW)
  expect(reserveFirstLikeHint('K')).toBe(false)

  expect([syncFirstLikeHintShown('L', false), hasFirstLikeHintShown('L')]).toEqual([false, false])
  expect([syncFirstLikeHintShown('L', true), hasFirstLikeHintShown('L')]).toEqual([true, true])
  // For a key the registry knows nothing of, the second argument decides.
  expect(hasFirstLikeHintShown('never seen', true)).toBe(true)
})

test('the author is found in the first address that names one', () => {
  const target = 'vornkelto://rct?component=X&dstu=1004&a=1'
  // The first address has the parameter but no value, so the search goes on to the next one. A
  // value that is not a uid, as below, counts as none.
  expect(getAuthorUid({ style1: { target: 'vornkelto://x?dstu=' }, style46: { target } })).toBe('1004')
  expect(getAuthorUid({ style46: { target: 'vornkelto://x?dstu=none' } })).toBeUndefined()
})

test('the kinds stay on the screen, and the finger chooses the one that it is at', () => {
  const screen = { width: 360, height: 800 }
  // Seven kinds get min(46, 328 / 7) = 46 each, so the row is 338 wide. Centred on the button it
  // would start at 146 and run off the screen; it is moved to 14 and ends at 352, 8 short of the
  // edge.
  const place = placeKinds({ x: 280, y: 500, width: 70, height: 40 }, 7, screen)
  expect(place.left + place.width).toBeLessThanOrEqual(352)
  expect(place.top).toBeLessThan(500)
  // Above the button the row would start at 30 - 72 - 4 = -46, so it goes below: 30 + 40 + 4 = 74.
  expect(placeKinds({ x: 280, y: 30, width: 70, height: 40 }, 7, screen).top).toBe(74)

  // The 8 is the row's inner padding. The middles of kinds 0, 3 and 6 lie at 45, 183 and 321. With
  // the top at 424, a finger counts only above y = 500, which is why 520 gives -1.
  const middleOf = (index: number) => place.left + 8 + (index + 0.5) * place.kindWidth
  expect([0, 3, 6].map(index => kindAt(middleOf(index), place.top + 20, place))).toEqual([0, 3, 6])
  // Where the button itself is, no kind is meant.
  expect(kindAt(middleOf(6), 520, place)).toBe(-1)
})
