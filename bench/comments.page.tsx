/*
 * Measures a post's page with 1000 comments, all drawn because the list is told that its screen is
 * as high as its content. One row sends a new comment as a broadcast and counts the comment rows
 * drawn; the other likes a comment and counts the action lines. Both also check a neighbouring
 * component, so that the work has not just moved elsewhere.
 */
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect } from 'vitest'
import { feedCommentAdded } from '@/page/post/actions/feedBroadcasts'
import { row } from './row'
import { viewsAround } from './viewsAround'

const fid = 51301
const count = 1000
const author = { id: 1002, name: '周一诺' }
const comments = Array.from({ length: count }, (_, index) => ({ id: index + 1, t: `第 ${index + 1} 条`, u: author }))

/** The page of a post with all its comments drawn: its list believes in a screen of that height. */
async function openComments() {
  const page = await openPage(`FeedDetailPage?id=${fid}`, {
    answer(path, reply) {
      if (path.includes('/feed_detail_comment?')) return { ...(reply as object), lst: comments, n: count, more: 0 }
      return path.includes('/likecmt') ? { result: 'ok' } : reply
    },
  })
  const height = 100
  const [row, content, list] = viewsAround(await page.findByText('第 1 条'))
  layOut(row, { width: 375, height })
  // 1000 rows of 100 make 100,000: with list and content equally high, no comment lies outside the
  // view.
  for (const whole of [content, list]) layOut(whole, { width: 375, height: height * count })
  await expect.poll(() => page.container.querySelectorAll('[aria-label="回复"]').length).toBe(count)
  return page
}

/** A plain list draws them all. */
const bare = count

row(
  `rows drawn for a new comment, of ${count}`,
  async () => {
    const page = await openComments()
    const drawn = await countRenders(async () => {
      // The id 1001 follows the last one in the list, so the comment counts as new and not as one
      // already there.
      feedCommentAdded.send({ fid, comment: { id: count + 1, t: '刚刚写的', u: author } })
      await page.findByText('刚刚写的')
    })
    expect(drawn.CommentSectionHeader).toBe(1)
    return { app: drawn.FeedCommentItem ?? 0, bare }
  },
  1,
)

row(
  `lines drawn for a like, of ${count} comments`,
  async () => {
    const page = await openComments()
    // The first like button on the page is not a comment's, so it is skipped.
    const [, first] = page.getAllByLabelText(/^点赞/)
    const drawn = await countRenders(async () => {
      fireEvent.click(first as HTMLElement)
      await expect.poll(() => first?.getAttribute('aria-label')).toMatch(/^取消点赞/)
    })
    // A component without drawings has no entry, so undefined says that no whole row was drawn
    // again.
    expect(drawn.FeedCommentItem).toBeUndefined()
    return { app: drawn.CommentActions ?? 0, bare }
  },
  1,
)
