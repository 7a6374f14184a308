/*
 * Checks the seller's product posts at three levels: the open page with its publish flow, the
 * store alone against a test host, and the list functions on a plain state. The page tests follow
 * a post from the editor to success or failure and watch the count in the head. The lower ones
 * tell news twice or out of order and expect the list and its total to hold.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { ProductFeedStore } from '@/page/content/feed/pages/sale/ProductFeedStore'
import {
  handleListOnDelete,
  handleListOnPublishTaskChange,
  handleListOnTaskAdd,
  handleOnActionToWebView,
  needChangeFeedList,
  type ProductFeeds,
} from '@/page/content/feed/pages/sale/productFeedList'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const seller = { account: 'seller' } as const
const requests = ({ host }: OpenedPage, name: string) =>
  host.log.entries.filter(({ kind, title }) => kind === 'request' && title.includes(name))

async function publish(page: OpenedPage, text: string) {
  passTime(1000)
  fireEvent.click(await page.findByLabelText('发布'))
  const { overlays } = page.host
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [editor] = overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  overlays.close(editor, () => editor.onSend(text))
}

test('a post stands on top while it is sent, is counted once, and is known to the server', async () => {
  const page = await openPage('SaleFeedPage', seller)
  await page.findByText('11条产品动态')
  await publish(page, '新服务上线')
  await page.findByText('新服务上线')
  await page.findByText('产品动态发布成功！通过栖销宝可查看访客')
  await page.findByText('12条产品动态')
  // This request goes out when a post first turns online, so the same news told again must not add
  // a second one.
  expect(requests(page, 'add_feed_cb')).toHaveLength(1)
})

test('one that could not be sent can be deleted', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('host/publish') ? { result: 'error', error_msg: '内容不合规' } : reply
  const page = await openPage('SaleFeedPage', { ...seller, answer })
  await page.findByText('11条产品动态')
  await publish(page, '发不出去')
  await page.findByText('发布失败！请稍后重试')
  // The failed post is the newest and stands first, so the first delete button is its own.
  fireEvent.click(page.getAllByLabelText('删除')[0] as HTMLElement)
  const { overlays } = page.host
  await expect.poll(() => overlays.shown).toMatchObject([{ title: '确认删除吗？' }])
  const [dialog] = overlays.shown
  if (dialog?.kind === 'dialog') overlays.close(dialog, dialog.buttons[1]?.onPress)
  await expect.poll(() => page.queryByText('发不出去')).toBeNull()
  // It was never online, so its removal must not lower the count.
  expect(page.getByText('11条产品动态')).toBeTruthy()
})

interface Feeds {
  feeds: FeedItem[]
}

test("a newer list takes the place of the server's posts, which have hashes too", async () => {
  // With hashes on the server's posts, a store that recognised queued posts by hash alone would
  // keep the old ones above the new.
  const withHash = (feed: FeedItem) => ({ ...feed, hash: `h${feed.id}` })
  startHost({
    ...seller,
    answer: (path, reply) =>
      path.includes('get_feed_list') ? { ...(reply as object), feeds: (reply as Feeds).feeds.map(withHash) } : reply,
  })
  const store = new ProductFeedStore()
  store.open()
  await expect.poll(() => store.loaderStatus).toBe('success')
  const first = store.list_data.feed_data?.map(({ id }) => id)
  await store.pages.loadMore()
  // Both pages together make 11; the refresh must leave just the posts of the first page, in their
  // order.
  expect(store.list_data.feed_data).toHaveLength(11)
  await store.pages.refresh()
  expect(store.list_data.feed_data?.map(({ id }) => id)).toEqual(first)
})

let state: ProductFeeds
const change = (update: (state: ProductFeeds) => ProductFeeds) => (state = update(state))
// Built anew each time, because some handlers alter the posts themselves and not just the list.
beforeEach(() => {
  state = { feed_data: [{ id: 7, style1: {} }], total: 1 }
})

// Progress rising from 30 to 60 is taken. A step from status 4 back to 2 is refused, and so is one
// from status 1 back to 4.
test.each<[string, FeedItem, FeedItem, boolean]>([
  ['goes on', { local_task_status: 4, publish_progress: 30 }, { local_task_status: 4, publish_progress: 60 }, true],
  ['goes back', { local_task_status: 4, publish_progress: 60 }, { local_task_status: 2, publish_progress: 30 }, false],
  ['was online', { local_task_status: 1 }, { local_task_status: 4 }, false],
])('news of a post that %s', (_how, item, task, need_change) =>
  expect(needChangeFeedList([{ hash: 'h', ...item }], [{ hash: 'h', ...task }]).need_change).toBe(need_change),
)

test('a post is listed, counted and taken away once, whatever is told twice', () => {
  const task = { hash: 'h', local_task_status: 4, style1: {} }
  const online = { ...task, id: 8, local_task_status: 1 }
  for (const tasks of [[task], [task]]) handleListOnTaskAdd(tasks, change)
  // The first round replaces the queued post and raises the total from 1 to 2; in the second it is
  // online already, so nothing is added.
  for (const tasks of [[online], [online]]) handleListOnPublishTaskChange(tasks, change)
  expect(state).toMatchObject({ feed_data: [{ id: 8 }, { id: 7 }], total: 2 })

  handleOnActionToWebView('{"tag":"feed_action_changed","fid":8,"comment_count":5}', change)
  expect(state.feed_data?.[0]?.common?.action_bar?.comment_cnt).toBe(5)
  // Posts 8 and 7 go once each, bringing the total from 2 to 0. The second 8 finds nothing, and 0
  // and undefined name no post.
  for (const fid of [8, 8, 7, 0, undefined])
    handleOnActionToWebView(JSON.stringify({ tag: 'feed_deleted', fid }), change)
  handleOnActionToWebView('{', change)
  expect(state).toEqual({ feed_data: [], total: 0 })
  const before = state
  handleListOnDelete(9, change)
  expect(state).toBe(before)
})

testDamagedReplies(answer => openPage('SaleFeedPage', { ...seller, answer }))
