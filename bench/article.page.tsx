/*
 * Measures how many comment rows are drawn when one comment under an article is liked. The
 * server's replies are replaced by 1000 comments, and the list is given a layout so high that it
 * draws them all. The first comment stands in two places, so a like has to reach two rows, and the
 * article's body has to stay untouched.
 */
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect } from 'vitest'
import { row } from './row'
import { viewsAround } from './viewsAround'

const count = 1000
const author = { id: 1002, name: '周一诺' }
const comments = Array.from({ length: count }, (_, index) => ({ id: index + 1, t: `第 ${index + 1} 条`, u: author }))

/** An article with all its comments drawn: its list believes in a screen of that height. The first also stands on top. */
async function openArticle() {
  const page = await openPage('HeadLineDetail?fid=53902', {
    answer(path, reply) {
      if (path.includes('/feed_detail_comment?')) return { ...(reply as object), lst: comments, n: count, more: 0 }
      if (path.includes('/article/detail?')) return { ...(reply as object), comments: { n: count, lst: [comments[0]] } }
      return path.includes('/likecmt') ? { result: 'ok' } : reply
    },
  })
  const height = 100
  // The second comment is looked for because the first stands twice, and `findByText` fails on two
  // matches.
  const [row, content, list] = viewsAround(await page.findByText('第 2 条'))
  layOut(row, { width: 375, height })
  for (const whole of [content, list]) layOut(whole, { width: 375, height: height * count })
  // 1000 in the list and the one on top make 1001; counting renders before they are all there
  // would include the list's own growth.
  await expect.poll(() => page.container.querySelectorAll('[aria-label="回复"]').length).toBe(count + 1)
  return page
}

row(
  `rows drawn for a like under an article, of ${count}`,
  async () => {
    const page = await openArticle()
    const [onTop] = page.getAllByLabelText(/^点赞/)
    const drawn = await countRenders(async () => {
      fireEvent.click(onTop as HTMLElement)
      // Two labels have to change, one for each place where the liked comment stands.
      await expect.poll(() => page.getAllByLabelText(/^取消点赞/)).toHaveLength(2)
    })
    expect(drawn.ArticleWebBody).toBeUndefined()
    return { app: drawn.ArticleComment ?? 0, bare: 2 }
  },
  2,
)
