/*
 * Drives the lists of recommended people through opened pages and, where only the list matters,
 * through a `PeopleListStore` made by hand. `openPeople` is the shared start: it opens the list,
 * shapes the server's answers and records the paths asked for. The tests then tap, raise host
 * events or cover and uncover a page, and check which rows are left, which requests went out and
 * how many cards were drawn. Answers arrive later than the tap that caused them, so the tests wait
 * for a visible sign before they look at what must have stayed or gone.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { PeopleListStore } from '@/page/network/people/PeopleListStore'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { PeopleRecommendList } from '@/page/network/people/PeopleRecommendList'
import { recommendSource } from '@/page/network/people/recommendSource'

/**
 * The name carries the id, so a row can be found by its text: `person(12)` is shown as 人12 and has
 * the key `k-12`.
 */
const person = (id: number) => ({ id, ktid: `k-${id}`, name: `人${id}`, dist: 2 })

/** The list on a phone whose rows are swiped, and what it asks for. */
async function openPeople({ count = 0, answer = (_path: string, reply: unknown): unknown => reply } = {}) {
  // Made anew by each call, so the paths of one test are not counted in another.
  const asked: string[] = []
  const page = await openPage(<PeopleRecommendList fr="test" />, {
    platform: 'ios',
    account: 'paying',
    answer(path, reply) {
      asked.push(path)
      // Without `count` each reply goes through the test's own `answer`. With it, the pages of
      // people are made below and `answer` sees the other paths only.
      if (!count || !path.includes('rec_frs')) {
        // The server does not know them.
        return answer(path, count && path.includes('ignore_recommend') ? { result: 'ok' } : reply)
      }
      // Page 2 with 50 a page starts at 100 and brings 人100 to 人149, so no id comes twice.
      // `remain` stays 1, so the server never says that the list is over.
      const first = Number(fromQuery(path.split('?')[1] ?? '').page) * count
      return { result: 'ok', remain: 1, contacts: Array.from({ length: count }, (_, place) => person(first + place)) }
    },
  })
  /** With a double tap. */
  const dismiss = (place: number) => {
    // Looked up once for both clicks. A second lookup could find the button of the next person, if
    // the first click had already moved the rows.
    const button = page.getAllByText('不认识')[place] as HTMLElement
    fireEvent.click(button)
    fireEvent.click(button)
  }
  return { ...page, dismiss, asked: (part: string) => asked.filter(path => path.includes(part)) }
}

// The bounds are the same for 20 and for 2000 people, so the work may not grow with the length of
// the list.
test.each([20, 200, 2000])('among %i people one change draws one card', async count => {
  const page = await openPeople({ count })
  await page.findByText('人0')
  // The names on the page stand for the mounted rows. Even with 20 people loaded there must be
  // fewer than 20, so rows out of reach are not mounted.
  const mounted = page.getAllByText(/^人/).length
  expect(mounted).toBeLessThan(20)

  // `k-1` is the `ktid` of 人1, the second row. The count covers the whole list, so a redraw of any
  // other card would make it more than one.
  const afterRequest = await countRenders(() =>
    act(async () => page.host.raise('action.to.webview', { action: 'addFriendRequestSent', data: 'k-1' })),
  )
  await page.findByText('已申请')
  expect(afterRequest.NetworkAddFriendCardBody).toBe(1)

  // The wait belongs inside the count: the row goes after the server's answer, and the drawing
  // that follows would be missed if counting ended with the tap.
  const afterDismissal = await countRenders(async () => {
    page.dismiss(0)
    await expect.poll(() => page.queryByText('人0')).toBeNull()
  })
  // The one who comes into view in that place.
  expect(afterDismissal.NetworkAddFriendCardBody ?? 0).toBeLessThanOrEqual(1)
})

// Pages are made here, without the server: page 0 holds the ids 0 to 9 and page 1 holds 10 to 19.
test('a next page draws no card again', async () => {
  const ask = async (page: number) => ({
    list: Array.from({ length: 10 }, (_, place) => ({ card: person(page * 10 + place) })),
    remain: true,
  })
  // `ask` stands after the spread, so it replaces the one that would send a request; the rest of
  // the source stays as the tab has it.
  const store = new PeopleListStore({ ...recommendSource, ask }, () => ({ showsActiveTimes: false }))
  const page = await openPage(<PeoplePageList people={store} />)
  store.show()
  await page.findByText('人0')
  const { NetworkAddFriendCardBody = 0 } = await countRenders(() => store.pages.loadMore())
  expect(store.people).toHaveLength(20)
  // This covers old and new rows alike: ten people join the store, yet no card body is drawn while
  // they load.
  expect(NetworkAddFriendCardBody).toBe(0)
})

test('of two who are dismissed in haste the right ones go, whichever answer comes first', async () => {
  // Holds the release of the first answer, once it has been asked for. Until then it does nothing.
  let answerFirst = () => {}
  const page = await openPeople({
    count: 10,
    // Only the dismissal of the person with id 0 is kept waiting; everybody else is answered at
    // once.
    answer: (path, reply) =>
      path.includes('uid2=0') ? new Promise(resolve => (answerFirst = () => resolve(reply))) : reply,
  })
  await page.findByText('人0')
  page.dismiss(0)
  // 人0 still has its row, because its answer is held back, so place 1 is 人1 and not 人2.
  page.dismiss(1)
  await expect.poll(() => page.queryByText('人1')).toBeNull()
  // The later tap has been settled by now, so the answers come in the opposite order to the taps.
  // 人2 must outlast both.
  answerFirst()
  await expect.poll(() => page.queryByText('人0')).toBeNull()
  expect(page.getByText('人2')).toBeTruthy()
})

test('whom the server keeps stays', async () => {
  const page = await openPeople({
    answer: (path, reply) => (path.includes('ignore_recommend') ? { result: 'error', error_msg: '失败' } : reply),
  })
  await page.findByText('季云舒')
  page.dismiss(0)
  // One request for a double tap. It is waited for because the person would be there in any case
  // before the server was asked.
  await expect.poll(() => page.asked('ignore_recommend')).toHaveLength(1)
  expect(page.getByText('季云舒')).toBeTruthy()
  expect(page.host.overlays.toast).toBeUndefined()
})

// Counts the requests for page 0: one when the tab opens, and a second that only the refresh can
// cause.
test('a refreshed tab starts over, without whom the member did not know', async () => {
  let firstPages = 0
  const page = await openPage('NetworkPage?isV7=1', {
    platform: 'ios',
    answer(path, reply) {
      if (path.includes('rec_frs?page=0')) firstPages += 1
      return reply
    },
  })
  await page.findByText('季云舒')
  fireEvent.click(page.getAllByText('不认识')[0] as HTMLElement)
  await expect.poll(() => page.queryByText('季云舒')).toBeNull()
  // The event names the page by its `react_id`, so it is meant for this one.
  await act(async () => page.host.raise('refresh_page', { hosttype: 6, react_id: page.react_id }))
  await expect.poll(() => firstPages).toBe(2)
  await page.findByText('裴照')
  // Checked after 裴照 has come, since an empty list that is still loading would pass as well.
  expect(page.queryByText('季云舒')).toBeNull()
})

// The answer is keyed by `ktid`, so `k-0` gives its words to 人0.
test('a return asks once for 50 people when they were last here, and a new page does not', async () => {
  const page = await openPeople({
    count: 50,
    answer: (path, reply) => (path.includes('login_tips') ? { result: 'ok', 'k-0': '刚刚活跃' } : reply),
  })
  layOut(await page.findByText('人0'), { width: 40 })
  // Another page is laid over the list and closed again, which makes the list come back to the
  // front.
  page.host.open('CoreChecks')
  await page.openTop()
  page.host.pages.close()
  await page.findByText('刚刚活跃')
  // Counts over the whole test: opening the list has asked nothing, and the return has asked once
  // for all 50 rather than once for each person.
  expect(page.asked('login_tips')).toHaveLength(1)
})

test('a tab that misses something of the member asks for it, and loads once it is told', async () => {
  const asked: string[] = []
  const page = await openPage('NetworkPage?isV7=1', {
    answer(path, reply) {
      asked.push(path)
      return reply
    },
  })
  // Rises with each request for people of the same home town, whichever visit to the tab caused
  // it.
  const homeTown = () => asked.filter(path => path.includes('type=hometown')).length
  await page.findByText('季云舒')
  fireEvent.click(page.getByRole('tab', { name: '同乡' }))
  await page.findByText('编辑家乡省市')
  fireEvent.click(page.getByRole('tab', { name: '同行' }))
  await page.findByText('暂未找到同行')

  // The news arrives while 同行 is open, so 同乡 does not ask at once: the count is still the 1 of its
  // first visit. Going back to the tab makes it 2, and the tab then says that nobody was found
  // instead of asking for the home town.
  const data = { id: 1001, ht_province: '浙江', ht_city: '绍兴' }
  await act(async () => page.host.raise('action.to.webview', { action: 'User_Info_Changed', data }))
  expect(homeTown()).toBe(1)
  passTime(500)
  fireEvent.click(page.getByRole('tab', { name: '同乡' }))
  await expect.poll(homeTown).toBe(2)
  await page.findByText('暂未找到老乡')

  // The records follow the visits: people on the first tab, a gap in the member's record on 同乡,
  // nobody on 同行, and nobody on 同乡 once the home town is known. The middle word is matched letter
  // for letter as it is recorded.
  const records = page.host.log.entries.filter(({ title }) => title === 'network_dist2_list')
  const types = records.map(({ detail }) => JSON.stringify(detail).match(/lack_infomation|no_data|normal/)?.[0])
  expect(types.filter(Boolean)).toEqual(['normal', 'lack_infomation', 'no_data', 'no_data'])
})

test('a tag without words is none, and one tag alone says nothing', async () => {
  // Of three tags the first has empty words and the second has none, so both are dropped. 增长 is
  // left alone, and a single tag gives an empty list.
  const rec_tags = [{ tag_type: 'ai_tag', tag_text: '' }, { tag_type: 'ai_tag' }, { tag_text: '增长' }]
  const answer = () => ({ result: 'ok', contacts: [person(1)], rec_tags })
  await openPage(null, { answer })
  const store = new PeopleListStore(recommendSource, () => ({ showsActiveTimes: false }))
  await store.pages.load()
  expect(store).toMatchObject({ people: [{ card: { id: 1 } }], rec_tags: [] })
})

testDamagedReplies('rec_frs', answer => openPage('NetworkRecommendList', { answer }))

test('the plain list asks for nothing but people, and is not counted as a tab', async () => {
  const asked: string[] = []
  const page = await openPage('NetworkRecommendList', {
    // Would see when people were last here.
    account: 'paying',
    answer(path, reply) {
      asked.push(path)
      return reply
    },
  })
  await page.findByText('季云舒')
  // The whole list is compared, so a second request of any kind fails the test. The path is
  // matched as one unbroken piece, so the order of the parameters counts too.
  expect(asked).toEqual([expect.stringContaining('rec_frs?page=0&count=10&use_new_api=true&flag=1&')])
  expect(asked[0]).not.toContain('need_active_time')
  expect(page.host.log.entries.map(({ title }) => title)).not.toContain('network_dist2_list')
})
