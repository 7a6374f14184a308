import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { runInAction } from 'mobx'
import { expect, test } from 'vitest'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { FeedCommentItem } from '@/page/content/comment/row/FeedCommentItem'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'

const comment: CommentRecord = { id: 8, t: '先把目标写下来。', n: 3, cmt: [{ id: 81, t: '同意。' }] }

test('a comment that came before its post knows the post as soon as that is there', async () => {
  const detailStore = new FeedDetailStore()
  const page = await openPage(
    <FeedCommentItem data={comment} detailStore={detailStore} commentStore={new FeedDetailCommentStore()} />,
  )
  expect(page.queryByLabelText('分享评论')).toBeNull()
  const feed = { id: 5, style1: {} }
  act(() => runInAction(() => (detailStore.headerData = { feed })))
  expect(page.getAllByLabelText('分享评论')).toHaveLength(2)
  fireEvent.click(page.getByText('查看全部3条回复'))
  await expect.poll(() => page.host.pages.front?.req.data).toMatchObject({ feed_card: feed })
})
