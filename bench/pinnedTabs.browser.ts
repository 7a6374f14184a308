/*
 * Scrolls one pinned tab to its row 100 and the other to row 2100, and reports the most rows found
 * in the document after any turn of the wheel.
 */
import { openPhone } from '../e2e/openApp'
import { row } from './row'

const count = 2000

row(
  `rows drawn at once in a pinned tab of ${count}, another one hidden`,
  async () => {
    const phone = await openPhone('KitPage?folder=tab&word=PinnedTabs')
    const rows = phone.getByText(/^第 \d+ 位同行$/)
    await rows.first().scrollIntoViewIfNeeded()
    let most = 0
    for (const [tab, row] of [
      ['推荐', 100],
      ['最新', count + 100],
    ] as const) {
      await phone.getByText(tab, { exact: true }).click()
      const goal = phone.getByText(`第 ${row} 位同行`)
      await phone.mouse.move(180, 500)
      while (!(await goal.isVisible())) {
        await phone.mouse.wheel(0, 1000)
        // Hidden elements count too, so rows that a tab out of sight keeps in the document are in
        // this number.
        most = Math.max(most, await rows.count())
      }
    }
    // A plain list draws them all.
    return { app: most, bare: 2 * count }
  },
  100,
)
