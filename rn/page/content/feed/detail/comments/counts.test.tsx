/*
 * Opens a feed, a post, its full comment list and one comment's answers on top of each other, and
 * checks that writing or deleting on one page moves the count on the others. Everything runs
 * twice, with broadcasts doubled and with their order reversed, so neither may change a total.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fetchDetailCommentsApi } from '@/page/post/actions/commentApi'

const fid = 51301

/**
 * With `answered` the text becomes an answer to that comment, otherwise a comment on the post.
 */
async function write(page: OpenedPage, text: string, answered?: string) {
  if (answered) fireEvent.click(await page.findByText(answered))
  else fireEvent.click(await page.findByText(/友善发言|栖友一场/))
  const field = await page.findByLabelText('评论', { selector: 'textarea' })
  fireEvent.change(field, { target: { value: text } })
  fireEvent.click(page.getByText('发送'))
  // The field still holds the same words, so it is left out of the search.
  await page.findByText(text, { exact: false, selector: ':not(textarea)' })
}

async function remove(page: OpenedPage, text: string) {
  fireEvent.mouseDown(await page.findByText(text, { exact: false }), { button: 0 })
  fireEvent.click(await page.findByText('删除'))
  await answerHost(page.host)
  await expect.poll(() => page.queryByText(text, { exact: false })).toBeNull()
}

test.each(['twice', 'reversed'] as const)(
  'the card, the post, all comments and the server count alike; broadcasts travel: %s',
  async broadcasts => {
    const feed = await openPage('MainFeedListV7', { broadcasts })
    await feed.findAllByLabelText(/^评论/)
    feed.host.open(`FeedDetailPage?id=${fid}`)
    const post = await feed.openTop()
    await post.findByText(/^评论 \d+$/)
    feed.host.open(`CommentLevel1Page?id=${fid}`)
    const all = await feed.openTop()
    await all.findByText(/^\d+条评论$/)

    // `change` is the distance from the 63 comments at the start, not from the last check. The
    // server is asked first, and the three pages must then show its number.
    const agree = async (change: number) => {
      const { n = 0 } = await fetchDetailCommentsApi({ fid, page: 0 })
      expect(n).toBe(63 + change)
      await post.findByText(`评论 ${n}`)
      await all.findByText(`${n}条评论`)
      await expect.poll(() => feed.getAllByLabelText(/^评论/)[0]?.textContent).toBe(String(n))
    }

    await write(all, '先占个座')
    await write(post, '我带瓜子')
    await agree(2)
    await write(post, '给我留一把', '我带瓜子')
    await write(all, '座位还有吗', '先占个座')
    await agree(4)

    feed.host.open(`CommentLevel2Page?fid=${fid}&cid=5130137`)
    const answers = await feed.openTop()
    await answers.findByText('全部回复')
    await write(answers, '楼里也说一句')
    // An answer written on the answers page alone still counts for the post: 4 and 1 make 5.
    await agree(5)
    await remove(answers, '楼里也说一句')
    await agree(4)
    fireEvent.click(answers.getByLabelText('关闭'))

    await remove(all, '座位还有吗')
    // Deleting a comment takes its answer along. From 4, the answer removed above leaves 3, and
    // this comment with 给我留一把 leaves 1.
    await remove(post, '我带瓜子')
    await agree(1)
    await remove(all, '先占个座')
    await agree(0)
  },
)
