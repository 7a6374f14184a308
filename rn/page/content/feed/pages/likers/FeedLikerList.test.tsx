/*
 * Checks the list of likers from a tap on a name to the profile that opens, and then `useAction`
 * by itself, in a hook rendered without the list: what it logs for a tap, and when it counts a
 * card as seen.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { type LikerProps, useAction } from '@/page/content/feed/pages/likers/useAction'

test('whoever likes a post leads to their profile, a double tap once', async () => {
  const { host, ...page } = await openPage('FeedLikerList?fid=51301')
  const name = await page.findByText('彭子墨')
  // Both clicks come without a wait between them, yet the stack of pages may gain `ContactDetail`
  // only once.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(name)
  await expect.poll(() => host.pages.pages.map(({ target }) => target)).toEqual(['FeedLikerList', 'ContactDetail'])
  const titles = host.log.entries.map(({ title }) => title)
  expect(titles).toEqual(expect.arrayContaining(['feed_detail.liker_list.show', 'feed_detail.single_liker.click']))
})

/**
 * What is recorded of a liker with none of the optional fields. The cases below state only what
 * differs from it.
 */
const bare = { label_relation: [], label_active: 0, label_light: 0, window: 0 }

// `tags` comes as one word or as a list of records, and both must end as a list of words. In the
// last case a single `lightid` of 48 beside another is enough for `label_light` 1.
test.each<[LikerProps, object]>([
  [{}, bare],
  [
    { tags: '校友', active_text: '刚刚活跃' },
    { ...bare, label_relation: ['校友'], label_active: 1 },
  ],
  [
    {
      tags: [{ label: '好友' }, { label: '同事' }],
      lightdata: [{ lightid: 1 }, { lightid: 48 }],
      showcase: { tag_text: '在招' },
    },
    { ...bare, label_relation: ['好友', '同事'], label_light: 1, window: 1 },
  ],
])('a tap on the liker %j is recorded before the list takes it', (liker, fields) => {
  const host = startHost()
  const onItemPress = vi.fn()
  const { result } = renderHook(() => useAction({ id: 3, ...liker, onItemPress }), { wrapper: inPage() })
  act(() => result.current.onItemPress())
  const record = host.log.entries.find(({ title }) => title === 'feed_detail.single_liker.click')
  expect(record?.detail).toEqual({ dst_uid: 3, ...fields })
  expect(onItemPress).toHaveBeenCalledOnce()
})

test('a card tells once that it was seen', () => {
  const { result } = renderHook(() => useAction({}), { wrapper: inPage() })
  // The first `false` changes nothing, and the last one does not undo what `true` has set.
  const seen = [false, true, false].map(isVisible => {
    act(() => result.current.handleInView(isVisible))
    return result.current.disableInView
  })
  expect(seen).toEqual([false, true, true])
})
