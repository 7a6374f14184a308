/*
 * Checks the rules behind the people search: how a filter is turned into parameters, where cards
 * land among people, what is recorded about a person, and when paging stops. The first three work
 * on small records passed straight to the functions; the last starts a host whose switches set a
 * variable and the account.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { collectContactPingData } from '@/page/search/people/collectContactPingData'
import { formatContactFilterParams, formatEmployeeFilterParams } from '@/page/search/people/contactParams'
import { fetchContactSearchPage } from '@/page/search/people/fetchContactSearchPage'
import { insertCustomCards } from '@/page/search/people/placeCards'

test('a filter becomes what the server is asked with; a company has its own people', () => {
  // Commas become pipes in cps and degrees but stay in salary, and activity splits into a key and
  // its value. For the people of a company cps keeps its comma, too.
  const filter = { cps: 'A,B', 'more.degrees': '1,2', 'more.salary': '1,2', dist: 1, activity: 'login_time|3' }
  const params = { cps: 'A|B', degrees: '1|2', salary: '1,2', dist: 1, login_time: '3' }
  expect(formatContactFilterParams(filter)).toEqual(params)
  expect(formatEmployeeFilterParams(filter)).toEqual({ ...params, cps: 'A,B' })
})

// Each letter is a person, x is a card. Positions count people from zero and leave out cards
// already placed, hence xAxB. insertAfter 0 goes behind the next person as well, giving ABxC, and
// insertBefore 9 is held at the last person, C. An unknown action drops the card.
test.each([
  ['ABC', [['insertAfter', 0]], 'ABxC'],
  ['ABC', [['insertAfter', 1]], 'ABCx'],
  ['ABC', [['insertBefore', 1]], 'AxBC'],
  ['ABC', [['insertBefore', 9]], 'ABxC'],
  ['ABC', [['append', 0]], 'ABCx'],
  [
    'AB',
    [
      ['insertBefore', 0],
      ['insertBefore', 1],
    ],
    'xAxB',
  ],
  ['', [['insertAfter', 2]], 'x'],
  ['ABC', [['insertAfterAndTerminate', 0]], 'Ax'],
  ['ABC', [['insertAfterAndTerminate', -1]], 'x'],
  ['ABC', [['anywhere', 0]], 'ABC'],
] as [string, [string, number][], string][])('among %s, cards by %j give %s', (people, cards, placed) => {
  const reply = {
    remain: 1,
    data: {
      contacts: [...people].map(name => ({ name })),
      custom_card: cards.map(([action, position]) => ({ is_custom: true, action, position, name: 'x' })),
    },
  }
  // The extra card lacks is_custom, so it must be skipped and add no x.
  const rows = insertCustomCards(reply, 0, [{ action: 'append' }]).data?.contacts as { name: string }[]
  expect(rows.map(({ name }) => name).join('')).toBe(placed)
  // Only a terminating card sets remain to 0; otherwise the 1 of the reply stays.
  expect(reply.remain).toBe(Number(!cards[0]?.[0].endsWith('Terminate')))
})

test('the records of a person say what the card and its lines are', () => {
  // A later line overrides an earlier one: city replaces school. The words survive because the
  // second line has none.
  const lines = [{ same: 'school', words: ['产品', '经理'] }, { same: 'city' }].map(pingData => ({ pingData }))
  expect(collectContactPingData({ show_enterprise_block: 1, outofrel: true, desc_lines: lines })).toEqual({
    ...{ wrapper: 'hightalentcard', same: 'city', words: '产品 经理' },
  })
})

const variable = (value: string) => ({
  // Only the answer with the variables is changed; other paths keep their reply.
  answer: (path: string, reply: unknown) =>
    path.includes('get_variables') ? { ...Object(reply), variables: { nonmem_pagedownlock_ab: value } } : reply,
})

test.each<[string, Parameters<typeof startHost>[0], number, boolean]>([
  ['others see a lock', variable('1'), 1, false],
  ['others go on where there is none', variable('0'), 10, true],
  ['members go on', { ...variable('1'), account: 'paying' }, 10, true],
])('after fifty people, %s', async (_who, switches, count, remain) => {
  startHost(switches)
  // Pages count from zero, so page 5 is the one after fifty people. When locked it has a single
  // row and ends the list, yet the next page is still 6.
  const [page, next] = await fetchContactSearchPage(5, { keyword: '产品' })
  expect([page.list.length, page.remain, next]).toEqual([count, remain, 6])
  expect(page.extra.finishedText).toBe(remain ? undefined : '开通会员后查看更多')
})
