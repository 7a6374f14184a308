/*
 * Checks that a refused removal still shows the server's message once the page that asked for it
 * is gone. Each case starts one request from a tap; the test holds the reply back, unmounts the
 * page, then answers with an error and waits for the toast.
 */
import { openPage } from '@test/openPage'
import { cleanup, fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { deleteChat, updateBlockStatus } from '@/page/content/anonymous/chat/nicknameChatApi'
import { changeCompanyGossipVisibleApi } from '@/page/content/anonymous/detail/circleOwnerApi'
import { deleteArticle } from '@/page/content/article/store/articleRequests'
import { delGossipCmtApi } from '@/page/content/comment/api/detailCommentApi'
import { fetchGossipDeletion, fetchProfileGossip } from '@/page/content/gossip/api/gossipRequests'
import { delCmtApi } from '@/page/post/actions/commentApi'
import { deleteOnlineFeed } from '@/page/post/actions/deleteOnlineFeed'
import { FeedUnwill } from '@/page/post/FeedUnwill'

const context = { auth_info: {}, req: {}, react_id: '1' } as PageContextValue

test.each<[string, () => unknown]>([
  ['屏蔽 in a chat', () => updateBlockStatus({ room_id: 91001, status: 1 })],
  ['a deleted chat', () => deleteChat(91001)],
  ['a deleted post', () => deleteOnlineFeed({ context, fid: 51302 }).catch(() => {})],
  ['a deleted article', () => deleteArticle('54001')],
  ['a deleted comment', () => delCmtApi({ cids: 1 })],
  ['a deleted anonymous post', () => fetchGossipDeletion(context, 51307)],
  ['a deleted comment on one', () => delGossipCmtApi({ cids: 1, gid: 51307 })],
  ['an anonymous post that leaves the profile', () => fetchProfileGossip(51307, false)],
  ['an anonymous post that colleagues shall not see', () => changeCompanyGossipVisibleApi({ gid: 51307, state: 0 })],
  ['an author who is hidden', () => FeedUnwill.clickUnwillItem({ fid: 51302, unwill: { text: '不看林晚的动态' } })],
])('%s: a refusal is told, also when the page is gone by then', async (_name, remove) => {
  // Holds the resolvers of the requests, so that the test decides when the server answers.
  const waiting: ((reply: object) => void)[] = []
  // A rejection that reaches the tap goes to the toast handler; a removal that catches its own
  // error has to show the toast itself.
  const page = await openPage(<Text onPress={() => Promise.resolve(remove()).catch(toast_error_handler)}>确定</Text>, {
    answer: () => new Promise(answer => waiting.push(answer)),
  })
  fireEvent.click(page.getByText('确定'))
  // Exactly one request must be under way before the page goes, so a removal that asks twice fails
  // here.
  await expect.poll(() => waiting).toHaveLength(1)
  // Unmounting has to come before the reply; the other way round, the test would prove nothing
  // about a page that is gone.
  cleanup()
  waiting[0]?.({ result: 'error', error_msg: '服务开小差了' })
  await expect.poll(() => page.host.overlays.toast?.text).toBe('服务开小差了')
})
