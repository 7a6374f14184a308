/*
 * Drives the snap with fake timers and a stand-alone tab store, whose list is a mock that records
 * where it is told to scroll. Offsets are fed in by hand, because the mock never moves: curScrollY
 * changes only where a test calls onScroll. With a bar of 100, an offset reads directly as
 * hundredths hidden.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { FriendBadgeStore } from '@/page/content/feed/pages/friendTab/FriendBadgeStore'
import { SearchBarSnap } from '@/page/content/feed/pages/friendTab/SearchBarSnap'
import { SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'

/** A list under a bar that is 100 high, and the alphas that the host was told. */
function openSnap(version = '6.7.24') {
  // Measuring below already tells the host an alpha of 0, so each log of a current version starts
  // with that entry.
  const { log } = startHost()
  vi.useFakeTimers()
  const tabs = new SearchTabsStore()
  const scrollToOffset = vi.fn()
  tabs.scrollViewRef.current = { scrollToOffset } as never
  const snap = new SearchBarSnap(tabs, version)
  snap.measure(100)
  const told = () =>
    log.entries.flatMap(({ title, detail }) =>
      title === 'main_tab_recommend_v7_search_visible_notification_key' ? [detail] : [],
    )
  return { tabs, snap, scrollToOffset, told }
}

// At 50 the ratio 0.5 rounds up to 1, so the bar is hidden. At 0, and from 100 on, it is not half
// open and nothing may scroll.
test.each<[offset: number, snapped?: number]>([[30, 0], [50, 100], [100], [240], [0]])(
  'a list that comes to rest at %d',
  (offset, snapped) => {
    const { snap, scrollToOffset } = openSnap()
    snap.onDrag(true)
    snap.onScroll(offset)
    vi.advanceTimersByTime(2000)
    expect(scrollToOffset).not.toHaveBeenCalled()
    snap.onDrag(false)
    // One millisecond short of rest, a further scroll event starts the 100 ms anew.
    vi.advanceTimersByTime(99)
    snap.onScroll(offset)
    vi.advanceTimersByTime(100)
    expect(scrollToOffset.mock.calls).toEqual(snapped === undefined ? [] : [[{ offset: snapped, animated: true }]])
    vi.advanceTimersByTime(300)
    if (snapped !== undefined) expect(snap.lastNotifiedAlpha).toBe(snapped / 100)
  },
)

// The snap to 0 begins at 100 ms. The finger cancels it at 150, and letting go at 60 measures
// afresh: 0.6 rounds to 1.
test('a finger that stops the bar on its way does not leave it half open', () => {
  const { snap, scrollToOffset } = openSnap()
  snap.onScroll(30)
  vi.advanceTimersByTime(150)
  snap.onDrag(true)
  snap.onScroll(60)
  snap.onDrag(false)
  vi.advanceTimersByTime(100)
  expect(scrollToOffset.mock.lastCall).toEqual([{ offset: 100, animated: true }])
})

test('a list that comes to rest on its way does not leave the bar half open', () => {
  const { snap, scrollToOffset } = openSnap()
  snap.onScroll(30)
  vi.advanceTimersByTime(150)
  snap.onScroll(60)
  // The snap runs from 100 to 400 ms. Rest is noticed at 250 and 350 but put off while it runs; at
  // 450 the offset of 60 leads to a second snap, to 100.
  vi.advanceTimersByTime(400)
  expect(scrollToOffset.mock.lastCall).toEqual([{ offset: 100, animated: true }])
  snap.onScroll(100)
  vi.advanceTimersByTime(1000)
  expect(scrollToOffset).toHaveBeenCalledTimes(2)
})

test('the host hears of the ends at once, and of what lies between in steps and in turns', () => {
  const { snap, told } = openSnap()
  const hide = (...fractions: number[]) => {
    for (const fraction of fractions) snap.notifySearchBarVisibility(fraction)
    vi.advanceTimersByTime(20)
  }
  hide(0.4)
  // 0.41 and 0.42 lie less than 3 hundredths from 0.4 and are dropped, while 0.43 is just far
  // enough.
  hide(0.41, 0.42)
  hide(0.43)
  hide(0.44, 0.5)
  // 0.7 is still waiting for its 20 ms when 1 arrives, which cancels it and goes out at once.
  hide(0.7, 1)
  expect(told()).toEqual([0, 0.4, 0.43, 0.5, 1].map(alpha => ({ type: 703, alpha })))

  const older = openSnap('6.7.23')
  older.snap.notifySearchBarVisibility(1)
  expect(older.told()).toEqual([])
  // The value is noted even where the version is too old to send it.
  expect(older.snap.lastNotifiedAlpha).toBe(1)
})

test('each tab comes back where it was left, the bar as open as it is', () => {
  const { tabs, snap, scrollToOffset } = openSnap()
  vi.spyOn(tabs, 'open').mockResolvedValue()
  tabs.setContentScrollY(1, 40)
  const open = (index: number) => {
    snap.handleTabClick('', index)
    vi.advanceTimersByTime(0)
    return scrollToOffset.mock.lastCall?.[0]
  }
  snap.onScroll(160)
  // From 160, 100 belong to the bar and 60 are stored for tab 0. Tab 1 had 40, so it opens at 100
  // + 40.
  expect(open(1)).toEqual({ offset: 140, animated: false })
  snap.onScroll(0)
  // With the bar fully open, tab 0 returns to 0 + 60. A click on the tab already in front scrolls
  // to the top instead.
  expect(open(0)).toEqual({ offset: 60, animated: false })
  expect(open(0)).toEqual({ offset: 0, animated: true })
})

test('news lead to the top of the friends, and the other tab keeps its place', () => {
  const { tabs, snap, scrollToOffset } = openSnap()
  vi.spyOn(tabs, 'open').mockResolvedValue()
  vi.spyOn(tabs, 'forceRefresh').mockResolvedValue(undefined)
  snap.onScroll(640)
  snap.handleTabClick('', 1)
  snap.onScroll(160)
  // The empty context is enough, since without a failure it is not used. Tab 0 had 540 stored,
  // which the click replaces with 0; tab 1 keeps 160 - 100 = 60.
  new FriendBadgeStore(tabs, snap).onBadgeClicked({} as never)
  vi.advanceTimersByTime(0)
  expect(scrollToOffset.mock.lastCall).toEqual([{ offset: 100, animated: false }])
  expect(tabs.contentScrollY).toEqual([0, 60])
})
