/*
 * Tests the comment requests from two sides. The first two tests write comments and read them
 * back, so their steps build on each other and must keep their order. The last one puts a spy in
 * place of `kel_get` and looks just at the parameters that reach it.
 */
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import * as requests from '@/core/request/kel_get'
import { fetchFoldedCommentsApi, unwillCmtApi } from '@/page/content/comment/api/detailCommentApi'
import {
  addCmtApi,
  delCmtApi,
  fetchDetailCommentsApi,
  fetchDetailHeaderApi,
  getLv2CmtsApi,
  likeCmtApi,
} from '@/page/post/actions/commentApi'
import { FeedActions } from '@/page/post/actions/FeedActions'

const fid = 51101

test('a comment is written, answered, liked and deleted with its answers', async () => {
  // The count before anything is written; later counts are compared with it, so the post may start
  // with any number of comments.
  const { n = 0 } = await fetchDetailCommentsApi({ fid, page: 0 })
  // The page was opened for another comment, which this one does not answer.
  const query = { fr: 'home', cid: '5110101', reply_to: '5110101' }
  const context = { auth_info: currentPage.auth_info, req: { component: 'Some', query }, react_id: '1' }
  const { comment } = await FeedActions.sendComment({
    context: context as unknown as PageContextValue,
    fid,
    text: '学到了',
    rn: 1,
  })
  const cid = comment?.id ?? 0
  await addCmtApi({ fid, text: '我也是', reply_to: cid })
  await likeCmtApi({ cid, like: 1 })

  const page = await fetchDetailCommentsApi({ fid, page: 0 })
  // The total counts answers too: starting from 5, the comment and its answer make 7. The inner
  // `n` counts the answers to this comment alone.
  expect([page.n, page.lst?.[0]]).toMatchObject([n + 2, { id: cid, t: '学到了', likes: 1, mylike: 1, n: 1 }])
  const { comments } = await getLv2CmtsApi({ fid, cid })
  expect(comments).toMatchObject({ n: 1, src_comment: { id: cid }, lst: [{ t: '我也是' }] })

  await delCmtApi({ cids: cid })
  // Back to the first count although one id was deleted: the answer went with its comment.
  expect((await fetchDetailCommentsApi({ fid, page: 0 })).n).toBe(n)
  await expect(likeCmtApi({ cid, like: 1 })).rejects.toMatchObject({ msg: '该评论已被删除' })
})

test('folded comments have pages of their own; what the author of a post thinks little of comes last', async () => {
  const [first, second] = [
    await fetchFoldedCommentsApi({ fid: 51301, page: 0 }),
    await fetchFoldedCommentsApi({ fid: 51301, page: 1 }),
  ]
  // Twelve folded comments at ten a page; pages start at 0, and `more` turns 0 on the last.
  expect([first, second].map(({ lst, more }) => [lst?.length, more])).toEqual([
    [10, 1],
    [2, 0],
  ])

  const own = 51302
  // Two are needed: a lone comment would be last anyway.
  for (const text of ['沙发', '板凳']) await addCmtApi({ fid: own, text })
  // Takes the comment at the top, so that its move to the end shows.
  const { lst: [latest] = [] } = await fetchDetailCommentsApi({ fid: own, page: 0 })
  expect(await unwillCmtApi({ cid: latest?.id, cancel: 0 })).toMatchObject({ data: { is_landlord: 1 } })
  const { lst = [] } = await fetchDetailCommentsApi({ fid: own, page: 0 })
  expect(lst.at(-1)).toMatchObject({ id: latest?.id, is_unwill: 1 })
})

test('what the server is sent, whatever the caller hands over', async () => {
  const get = vi.spyOn(requests, 'kel_get').mockResolvedValue({ result: 'ok' })
  await fetchDetailCommentsApi({ fid, page: 2, orderby_mode: 2 })
  // The cast lets a field through that the type forbids; it must not reach the server.
  await fetchDetailHeaderApi({ fid, frm: 'a' } as { fid: number })
  await getLv2CmtsApi({ fid, cid: 3 })
  await getLv2CmtsApi({ fid, cid: 3, content_id: 8, comment_id: 9 })
  await fetchFoldedCommentsApi({ gid: 5, page: 1 })
  // The caller's `orderby_mode` 2 gives way to 1. Missing `content_id` and `comment_id` are filled
  // from `fid` and `cid`, while given ones, 8 and 9, stay.
  expect(get.mock.calls.map(([, params]) => params)).toEqual([
    { fid, page: 2, orderby_mode: 1 },
    { fid, page_version: 7, support_network_template_card: 1, home_feed_list_style_6: 1 },
    { fid, cid: 3, content_id: fid, comment_id: 3 },
    { fid, cid: 3, content_id: 8, comment_id: 9 },
    { gid: 5, page: 1, count: 10 },
  ])
})
