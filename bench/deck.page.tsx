/*
 * Likes its way through a deck of 20 people and records the most cards that were mounted at one
 * time. The server's part is played by `answer`, which hands out one card for each request, while
 * an observer counts the like buttons after changes to the DOM.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

const count = 20
const cardAt = (place: number) => ({
  uid: place,
  name: `第 ${place} 位`,
  today_total_card: count,
  today_switch_number: place,
})

row(
  `cards mounted at once, in a deck of ${count} people`,
  async () => {
    let place = 1
    const page = await openPage('SoulmatePage', {
      answer(path, reply) {
        if (path.includes('soulmate/intention')) return { result: 'ok', status: 1 }
        if (path.includes('soulmate/list'))
          return {
            result: 'ok',
            first_card: cardAt(1),
            rec_uid_list: Array.from({ length: count }, (_, uid) => uid + 1),
          }
        // Raised before use: the list brought person 1, so the first request gets person 2.
        return path.includes('soulmate/card') ? { result: 'ok', first_card: cardAt(++place) } : reply
      },
    })
    let app = 0
    const watcher = new MutationObserver(() => {
      // Queried by attribute, so cards hidden from the accessibility tree count too.
      app = Math.max(app, page.container.querySelectorAll('[aria-label="喜欢"]').length)
    })
    watcher.observe(page.container, { childList: true, subtree: true })
    // Likes 1 to 19; the twentieth card is only waited for.
    for (let seen = 1; seen < count; seen++) {
      await page.findByText(`第 ${seen} 位`)
      passTime(1000)
      fireEvent.click(page.getByRole('button', { name: '喜欢' }))
    }
    await page.findByText(`第 ${count} 位`)
    watcher.disconnect()
    return { app, bare: count }
  },
  2,
)
