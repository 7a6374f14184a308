/*
 * Counts the result rows that a page of search results draws again when one result changes, and
 * what a return to a tab already seen costs. The server's answers are stretched to 1000 rows on
 * the way in. Each case in the table first prepares its page and then hands back the change, which
 * is run only once the page has come to rest, so the count holds nothing of the opening. The last
 * row adds new requests to redrawn results and allows neither.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect } from 'vitest'
import { notifyProfileUnlocked } from '@/page/member/notifyProfileUnlocked'
import { tellCompanyFollowed } from '@/page/network/followCompany'
import { row } from './row'

const count = 1000

const lists = /(company|community|job)_search|search\/contacts/

/** The server's rows, over and over: only the first of each stays itself. */
const repeat = (rows: object[]) =>
  Array.from({ length: count }, (_, index) => {
    const id = count + index
    // Copies are deep, so a change to nested data in one row cannot reach the row it came from.
    // With 20 rows from the server, index 20 copies the first and gets id 1020.
    return rows[index] ?? { ...structuredClone(rows[index % rows.length]), id, ktid: id, webcid: id }
  })

const answer = (path: string, reply: unknown) => {
  if (!lists.test(path)) return reply
  // The rows come under companies, as data itself or as data.contacts; the other fields of the
  // reply are kept.
  const { companies, data } = reply as { companies?: object[]; data?: object[] | { contacts: object[] } }
  if (companies) return { ...Object(reply), companies: repeat(companies) }
  if (Array.isArray(data)) return { ...Object(reply), data: repeat(data) }
  return { ...Object(reply), data: { ...data, contacts: repeat(data?.contacts ?? []) } }
}

/** What draws a row of results, whatever was found. A post and its bar are drawn apart. */
const cards = [
  'CompanyResultCard',
  'PersonResult',
  'JobCard',
  'PostView',
  'PostCard',
  'GossipListCard',
  'FeedActionBar',
]

const countRows = async (change: () => unknown) => {
  const drawn = await countRenders(change)
  return cards.reduce((sum, card) => sum + (drawn[card] ?? 0), 0)
}

/** What happens to one of them, where, and how often its row may be drawn for that. */
const changes: [string, number, string, (page: OpenedPage) => Promise<() => void>][] = [
  [
    'a follow',
    1,
    'SearchListByKey?search_type=company_account&search_keyword=鹿栈',
    async page => {
      await page.findAllByText('关注')
      return () => tellCompanyFollowed({ webcid: 301, status: 1 })
    },
  ],
  [
    'an unlock',
    1,
    'SearchListContact?search_keyword=支付',
    async page => {
      await page.findAllByText('解锁')
      return () => notifyProfileUnlocked({ id: 1120, source: 'search_list_contact' })
    },
  ],
  [
    'a like',
    // At the tap, and when the server has agreed.
    2,
    'SearchListCommunity?search_keyword=产品',
    async page => {
      const [like] = await page.findAllByLabelText(/点赞/)
      return () => fireEvent.click(like as HTMLElement)
    },
  ],
]

for (const [name, most, screen, prepare] of changes)
  row(
    `results drawn for ${name}, of ${count}`,
    async () => {
      const change = await prepare(await openPage(screen, { answer }))
      await hostRests()
      const app = await countRows(async () => {
        change()
        // Waiting inside the count takes in what is drawn after the server's answer, such as the
        // second draw for a like.
        await hostRests()
      })
      // With all of them in one state.
      return { app, bare: count }
    },
    most,
  )

row(
  `requests and results drawn on the way back to tabs of ${count} each`,
  async () => {
    const page = await openPage('BigSearchResult?keyword=产品&ptype=community', { answer })
    const requests = () => page.host.log.entries.filter(({ kind }) => kind === 'request').length
    const show = async (tab: string, text: string | RegExp) => {
      passTime(1000)
      fireEvent.click(page.getAllByText(tab)[0] as HTMLElement)
      await expect.poll(() => page.queryAllByText(text).length).toBeGreaterThan(0)
      await hostRests()
    }
    await show('找人', '好友')
    await show('职位', /薪$/)
    // Read after the first visits, so only requests made on the way back are added.
    const before = requests()
    const drawn = await countRows(async () => {
      await show('社区', '发布时间')
      await show('找人', '好友')
    })
    return { app: requests() - before + drawn, bare: 2 * count }
  },
  0,
)
