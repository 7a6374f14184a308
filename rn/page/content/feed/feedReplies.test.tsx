/*
 * Tests that the home feed and the page of a post withstand damaged, late or oddly typed data. The
 * helper answer replaces kel_get for the paths that a test names, and post builds a sound post
 * whose fields a case can damage. openPostWith goes through a first page, because data can be
 * handed over only by opening one page from another.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { DeviceEventEmitter, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import * as requests from '@/core/request/kel_get'

/**
 * The label matches with and without its first word, so the button is found before and after a
 * like.
 */
const like = /^(取消)?点赞/
/**
 * The given fields are spread last and so replace the sound ones, as with a header of null.
 */
const post = (id: number, fields?: object) => ({
  id,
  config: {},
  common: { action_bar: { liked: 0, like_cnt: 4147 } },
  style1: { header: { title: `作者${id}` }, text: `正文${id}`, imgs: [], ...fields },
})

/** What the server answers to each request of the feed, in turn; the last one for good. */
const answer = (path: RegExp, ...replies: unknown[]) => {
  // Taken before the spy is set; read inside the mock, it would be the mock itself and call itself
  // without end.
  const ask = requests.kel_get
  return vi.spyOn(requests, 'kel_get').mockImplementation(((url: string, ...rest: []) => {
    if (!path.test(url)) return ask(url, ...rest)
    // With replies A and B the first request gets A and all later ones B. A reply may be a
    // promise, which keeps its request waiting.
    return Promise.resolve(replies.length > 1 ? replies.shift() : replies[0])
  }) as typeof ask)
}

// Each row has a name, the replies in turn and the texts that must appear. A post without a text
// is recognised by its author, and a page of unknown cards with more remaining must lead on to the
// next one.
test.each<[string, unknown[], shown: string[]]>([
  ['what is no record among the posts', [{ feeds: [null, 7, 'a', post(1)], remain: 0 }], ['正文1']],
  ['posts with damaged parts', [{ feeds: [post(1, { imgs: [null] }), post(2, { header: null })] }], ['正文1', '正文2']],
  ['a text that is none', [{ feeds: [post(1, { text: null }), post(2)], remain: 0 }], ['作者1', '正文2']],
  ['numbers as texts', [{ feeds: [post(1)], page: '1', remain: '9' }, { feeds: [post(2)] }], ['正文1']],
  [
    'cards of another app version',
    [
      { feeds: [{ id: 8, style999: {} }], remain: 9 },
      { feeds: [post(1)], remain: 0 },
    ],
    ['正文1'],
  ],
  ['nothing but such cards', [{ feeds: [{ id: 8, style999: {} }], remain: 0 }], ['没有数据']],
  ['no list at all', [{ feeds: 'broken' }], ['没有数据']],
])('the home feed takes %s', async (_, replies, shown) => {
  answer(/home_feeds/, ...replies)
  const feed = await openPage('MainFeedListV7')
  for (const text of shown) await feed.findByText(text)
})

// The first page holds no card that can be shown, so the feed goes on by itself. Its page is the
// text '1': added to 1 as text it would give '11', while 2 is expected.
test('a page number that came as text is counted on', async () => {
  const ask = answer(/home_feeds/, { feeds: [{ id: 8 }], page: '1', remain: '9' }, { feeds: [post(1)], page: '2' })
  const feed = await openPage('MainFeedListV7')
  await feed.findByText('正文1')
  // The spy also records the requests that it passes on, hence the filter.
  const pages = ask.mock.calls.filter(([path]) => path.includes('home_feeds')).map(([, params]) => params)
  expect(pages).toMatchObject([{ page: 0 }, { page: 2 }])
})

function Opener({ data }: { data: object }) {
  const page = usePageContext()
  return <Text onPress={() => openSchemaThrottle(page, screenRoute('FeedDetailPage', { id: 1 }), data)}>打开</Text>
}

/** Opens the page of the post and hands something over to it. */
async function openPostWith(data: object) {
  const opener = await openPage(<Opener data={data} />)
  fireEvent.click(opener.getByText('打开'))
  return opener.openTop()
}

test.each([
  ['a damaged copy', { feed: 'broken' }],
  ['a copy with damaged parts', { feed: post(1, { header: null, imgs: 'a' }) }],
])('the page of a post that was handed %s shows the reply', async (_, data) => {
  // Among those who liked are a null and one without a name; the count still comes out as 4147.
  answer(/detail_header/, { feed: post(1, { like_list: [null, { id: 3 }, { id: 4, name: '韩思齐' }] }) })
  const page = await openPostWith(data)
  await page.findByText('正文1')
  await page.findByText('4147人赞过')
})

test('an older answer does not undo a like', async () => {
  let reply = (_: unknown) => {}
  // The header request takes the promise and hangs until reply is called; the like that follows
  // gets the empty object.
  answer(/detail_header|v5.like/, new Promise(resolve => (reply = resolve)), {})
  const page = await openPostWith({ feed: post(1) })
  fireEvent.click(await page.findByLabelText(like))
  await expect.poll(() => page.getByLabelText(like).textContent).toBe('4148')

  // This answer still says not liked and 4147. The own like must survive it: the member and 4147
  // others make 4148.
  reply({ feed: post(1, { like_list: [{ id: 4, name: '韩思齐' }] }) })
  await page.findByText('你和其他4147人赞过')
  expect(page.getByLabelText(like).textContent).toBe('4148')
})

// An object whose toString is 0 throws when it is turned into text or a number, so the count must
// be checked before it is converted.
test.each([
  ['a count that is none', { tag: 'feed_action_changed', fid: 1, comment_count: { toString: 0 }, praise_count: '9' }],
  ['no record', 'rubbish'],
])('a broadcast with %s harms no page', async (_, data) => {
  answer(/detail_header/, { feed: post(1) })
  const page = await openPage('FeedDetailPage?id=1')
  await page.findByText('正文1')
  act(() => {
    DeviceEventEmitter.emit('action.to.webview', { data: JSON.stringify({ action: 'broadcast_to_content', data }) })
  })
  page.getByText('正文1')
  // Both are accepted: 9 if the praise count was taken over, 4147 if the broadcast was ignored.
  expect(page.getByLabelText(like).textContent).toMatch(/^(9|4147)$/)
})
