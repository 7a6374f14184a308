/*
 * Covers smaller parts of a post's page: loading by id, the visibility check on return, the short
 * text header and the click records. The first tests mount one hook or component with little
 * around it, and one calls getPingArgs directly. The last opens the whole page and reads the
 * host's log, so it also covers the way from a tap to its record.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, renderHook, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PageStateContext } from '@/core/page/PageStateContext'
import { DetailForegroundRefresh } from '@/page/content/feed/detail/DetailForegroundRefresh'
import { getPingArgs } from '@/page/content/feed/detail/detailPings'
import { FeedDetailTextHeader } from '@/page/content/feed/detail/FeedDetailTextHeader'
import { useFetchFeed } from '@/page/content/feed/detail/useFetchFeed'

test('one post comes by its id, real-name or anonymous', async () => {
  startHost()
  const { result, rerender } = renderHook(useFetchFeed, { initialProps: { gid: 71001 }, wrapper: inPage() })
  // A gid alone already settles the type, while data stays null and text empty.
  expect(result.current).toEqual({ data: null, type: 'gossip', hasTopic: false, text: '' })

  rerender({ gid: 71001, egid: 'e71001' } as { gid: number })
  await vi.waitFor(() => expect(result.current).toMatchObject({ type: 'gossip', data: { id: 71001 } }))
  expect(result.current.text).not.toBe('')

  // The hook's props are typed after initialProps, which has only a gid. An object with just a fid
  // does not overlap with that type, so the cast has to go through unknown.
  rerender({ fid: 51301 } as unknown as { gid: number })
  await vi.waitFor(() => expect(result.current).toMatchObject({ type: 'feed', data: { id: 51301 } }))
})

test('a page asks anew whether its post may be read each time that it is in front', () => {
  const detailStore = { refreshLimitedVisibleContentHidden: vi.fn() }
  const page = (appState: 'running' | 'paused', appearKey: number) => (
    <PageStateContext value={{ appState, appearKey }}>
      <DetailForegroundRefresh detailStore={detailStore} />
    </PageStateContext>
  )
  const { rerender } = render(page('running', 0))
  rerender(page('paused', 0))
  // The mount in front made this one call, and the pause adds none.
  expect(detailStore.refreshLimitedVisibleContentHidden).toHaveBeenCalledTimes(1)
  rerender(page('running', 0))
  rerender(page('running', 1))
  // Coming back to running makes the second call. A new appearKey makes the third, though appState
  // stays the same.
  expect(detailStore.refreshLimitedVisibleContentHidden).toHaveBeenCalledTimes(3)
})

test('a post in short needs words', async () => {
  startHost()
  // A place alone draws nothing, not even the line that names it.
  const { rerender, container } = render(<FeedDetailTextHeader feed={{ ip_loc: '上海' }} />, { wrapper: inPage() })
  expect(container.textContent).toBe('')
  rerender(<FeedDetailTextHeader feed={{ text: ' 正文 ', ip_loc: '上海' }} />)
  await screen.findByText('正文')
  screen.getByText('发布于 上海')
})

test.each([
  [[{ id: 5, circle_type: 9 }], { global_topic_id: 5 }],
  [
    [
      { id: 5, circle_type: 1 },
      { id: 6, circle_type: 9 },
    ],
    { topic_id: 5 },
  ],
  [undefined, { topic_id: undefined }],
])('a tap on a post with the topics %j is recorded', (topics, topic) => {
  // Only the first topic counts: in the second case id 6 has type 9, yet topic_id 5 is recorded.
  // toStrictEqual tells a missing key from an undefined one, which is why the case without topics
  // spells out topic_id.
  const feed = { id: 7, style1: { topics } }
  expect(getPingArgs({ headerData: { feed, feed_type: 'feed' }, feed, authorId: 1 }, 2, { from: 'x' })).toStrictEqual({
    ...{ feed_id: 7, action: 'click', feed_type: 'feed', tab: 'feeddetail', area: 2, from: 'x' },
    ...topic,
  })
})

test('each part of a post on its page is recorded by its own name, once', async () => {
  const style1 = {
    text: '正文在此',
    imgs: [{ url: 'a.jpg' }],
    quote_card: { card: { title: '引用的标题', target: 'vornkelto://rct?component=Quoted' } },
    tag: { id: 3, text: '一个话题', force_hide_focus: 0 },
  }
  // Only the header's reply is changed, so that the post has exactly the parts tapped below. Other
  // requests get their usual answers.
  const page = await openPage('FeedDetailPage?id=51301', {
    answer: (path, reply) =>
      path.includes('feed_detail_header') ? { ...(reply as object), feed: { id: 51301, style1 } } : reply,
  })
  fireEvent.click(await page.findByText('正文在此'))
  fireEvent.click(page.getByLabelText(/^图片1/))
  fireEvent.click(page.getByText('引用的标题'))
  fireEvent.click(page.getByText('一个话题'))
  fireEvent.click(page.getByText('关注'))
  const clicks = () => page.host.log.entries.filter(({ title }) => title === 'feed_click').map(({ detail }) => detail)
  // The areas stand in the order of the taps: text 1, picture 2, quoted card 4, topic 6, follow
  // button 8. toMatchObject also compares the length of arrays, so a tap that was recorded twice
  // would not match.
  await expect.poll(clicks).toMatchObject([1, 2, 4, 6, 8].map(area => ({ tab: 'feeddetail', feed_id: 51301, area })))
})
