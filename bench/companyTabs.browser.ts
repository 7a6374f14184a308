/*
 * Scrolls through four tabs of a company page, each with 2000 rows, and adds up the most rows that
 * were in the DOM at one time in each. The replies of the four lists are caught and their few rows
 * repeated until there are enough. The sum is set against 4 × 2000 = 8000, what plain lists would
 * hold.
 */
import type { Locator, Page } from 'playwright-core'
import { openPhone } from '../e2e/openApp'
import { row } from './row'

const count = 2000

/** Each tab with what all of its rows have. */
const tabs: [string, (phone: Page) => Locator][] = [
  ['职位', phone => phone.getByText(/^鹿栈数据·A轮/)],
  ['精选', phone => phone.getByRole('button', { name: /^评论/ })],
  ['点评', phone => phone.getByText(/打分$/)],
  ['问答', phone => phone.getByText(/关注问题$/)],
]

row(
  `rows drawn at once in the tabs of a company, of ${count} in each`,
  async () => {
    const phone = await openPhone('CoreChecks')
    const lists = /position\/list\/filter|get-feed-content-list|get_company_reviews|get_company_qa/
    await phone.route(lists, async route => {
      const reply = await (await route.fetch()).json()
      // Positions come under another key than the other three lists, and the repeated rows must go
      // back under the same one.
      const name = reply.job_list ? 'job_list' : 'feeds'
      const rows: object[] = reply[name]
      const repeated = Array.from({ length: count }, (_, index) => {
        const id = index + 1
        // The copies get their own ids. The `egid` is dropped, since all copies of a row would
        // otherwise share it.
        return { ...rows[index % rows.length], id, ejid: id, egid: undefined }
      })
      await route.fulfill({ json: { ...reply, [name]: repeated, remain: 0 } })
    })
    await phone.evaluate(() => window.phone?.open('CompanyIndex?webcid=301&default_tab=2'))
    let app = 0
    for (const [tab, rowsOf] of tabs) {
      await phone.getByRole('tab', { name: tab, exact: true }).first().click()
      const rows = rowsOf(phone).filter({ visible: true })
      await rows.first().waitFor()
      await phone.mouse.move(180, 500)
      let most = 0
      for (let turn = 0; turn < 15; turn++) {
        await phone.mouse.wheel(0, 1000)
        await phone.waitForTimeout(50)
        // The count is taken after each turn because rows come and go while scrolling; the highest
        // one stands for the tab.
        most = Math.max(most, await rowsOf(phone).count())
      }
      app += most
    }
    return { app, bare: tabs.length * count }
  },
  200,
)
