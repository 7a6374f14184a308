/*
 * Fills both tabs of the hot list with 200 rows, scrolls each one and sums the most rows found in
 * the document at any one time. The route is laid before the page opens, so its requests already
 * get the long lists. Rows are found by what they show: a comment button for a post, a numbered
 * name for a creator.
 */
import { openPhone } from '../e2e/openApp'
import { row } from './row'

const count = 200

row(
  `rows drawn at once in two tabs of the hot list, of ${count} in each`,
  async () => {
    const phone = await openPhone('CoreChecks')
    await phone.route(/hot_rank\/(tab_list|creators)/, async route => {
      const reply = await (await route.fetch()).json()
      const repeat = (rows?: object[]) =>
        rows &&
        Array.from({ length: count }, (_, index) => {
          const id = index + 1
          // If the server sends 30 rows, index 30 is its first row again, but with id 31 and a
          // name of its own.
          return { ...rows[index % rows.length], id, uid: id, name: `第 ${id} 位` }
        })
      await route.fulfill({ json: { ...reply, data: repeat(reply.data), list: repeat(reply.list) } })
    })
    await phone.evaluate(() => window.phone?.open('HotPostsListV7?display=page'))
    const posts = phone.getByRole('button', { name: /^评论/ })
    const creators = phone.getByText(/^第 \d+ 位$/)
    const scrollOn = async (rows: typeof posts) => {
      await rows.first().waitFor()
      await phone.mouse.move(180, 500)
      let most = 0
      for (let turn = 0; turn < 20; turn++) {
        await phone.mouse.wheel(0, 1000)
        await phone.waitForTimeout(50)
        most = Math.max(most, await rows.count())
      }
      return most
    }
    const drawn = await scrollOn(posts)
    await phone.getByRole('tab', { name: '创作者榜' }).click()
    return { app: drawn + (await scrollOn(creators)), bare: 2 * count }
  },
  100,
)
