/*
 * Drives the result list as a page on a simulated host and judges it by what it asks the server,
 * what it records and what it shows. Each case opens a list of one type, and many replace part of
 * the host's reply to bring about an empty, refused or ended result. The rules for limits and
 * recruiters are checked directly, without a page. Damaged replies for people and jobs come last.
 */
import { holdTime, passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { isRecruiter, limitOf } from '@/page/search/list/limitOf'

/** A list of one type, and the parameters of all that it asks for. */
async function openList(type: string, word: string, switches?: TestSwitches) {
  const asked: string[] = []
  // Notes the path before anything else, so a request counts even if the test answers it with an
  // error.
  const answer: TestSwitches['answer'] = (path, reply) => {
    asked.push(path)
    return switches?.answer ? switches.answer(path, reply) : reply
  }
  // The answer stands after the spread, so the noting one replaces the test's own, which it calls
  // itself.
  const page = await openPage(`SearchListByKey?search_type=${type}&search_keyword=${word}`, { ...switches, answer })
  // Computed anew at each call and kept in the order of asking, so at(-1) is the latest search.
  const searches = () =>
    asked
      .filter(path => /contact_v2|search_front/.test(path))
      .map(path => Object.fromEntries(new URLSearchParams(path.slice(path.indexOf('?')))))
  const records = (event: string) =>
    page.host.log.entries.flatMap(({ title, detail }) => (title === event ? [detail as object] : []))
  return { page, searches, records }
}

test('a tag narrows the people who were found, a second tap takes it back, and another word begins without it', async () => {
  const { page, searches, records } = await openList('contact', '产品')
  // With the clock held, the time between two taps is exactly what passTime adds.
  holdTime()
  fireEvent.click(await page.findByText('同城'))
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ search_tag: '同城', page: '0' }))
  expect(records('search_result_tag')).toEqual([
    expect.objectContaining({ query_word: '同城', action: 1, position: 1, type: 'contact' }),
  ])
  // Finds the tag only while it is checked. The second lookup therefore also shows that the tap
  // before it, made with no time passed, took nothing back.
  const chosen = () => page.getByRole('checkbox', { name: '同城', checked: true })
  fireEvent.click(chosen())
  passTime(500)
  fireEvent.click(chosen())
  await waitFor(() => expect(searches().at(-1)).not.toHaveProperty('search_tag'))
  // Still one record: taking a tag back is not recorded as choosing it.
  expect(records('search_result_tag')).toHaveLength(1)

  fireEvent.click(page.getByText('校友'))
  // This word is meant for another page and must not be searched for here. The next one carries
  // this page's react_id.
  page.host.raise('search_callback', { keyword: '设计', react_id: 'another' })
  page.host.raise('search_callback', { keyword: '运营', react_id: page.react_id })
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ query: '运营' }))
  expect(searches().at(-1)).not.toHaveProperty('search_tag')
  expect(searches().some(({ query }) => query === '设计')).toBe(false)
})

test('filters that leave nothing can be taken back; each purchase loads the people anew', async () => {
  const { page, searches } = await openList('gossip', '产品', {
    // Sorting by heat finds nothing, which brings up the button that clears the filters.
    answer: (path, reply) => (path.includes('sortby=heat') ? { result: 'ok', data: [] } : reply),
  })
  await page.findByText('同学只截第三条', { exact: false })
  fireEvent.click(page.getByText('热门排序'))
  fireEvent.click(await page.findByText('清空筛选'))
  await page.findByText('同学只截第三条', { exact: false })
  // getByRole throws when nothing matches, so this line is itself the check that the first option
  // is chosen again.
  page.getByRole('radio', { name: '综合排序', checked: true })

  const before = searches().length
  membershipBought.send({})
  membershipBought.send({})
  // Two purchases in a row must give two more searches, so they are not merged into one.
  await waitFor(() => expect(searches()).toHaveLength(before + 2))
})

test('a company that was searched for stands there without any job, too', async () => {
  const { page } = await openList('job', '鹿栈', {
    answer: (path, reply) => {
      const { data } = reply as { data: { is_company_item?: number }[] }
      // Keeps just the company rows, so the list has a company to show but no jobs.
      return path.includes('job_search') ? { result: 'ok', data: data.filter(row => row.is_company_item) } : reply
    },
  })
  await page.findByText('没有找到相关内容，换个词试试')
  page.getByText('40栖栖用户', { exact: false })
})

const right = { has_right: true }
// Each row gives a person, whether the member recruits, and the expected title, button and line
// below it. With block 1 just a recruiter gets a button. With block 2 the count decides: '3' left
// offers the unlock and says so, 0 left leads to an adviser, and an unknown count offers the
// unlock without a number. Another block gives no words.
test.each([
  [{ high_talent_block: 1 }, true, ['该用户超出3度人脉搜索范围', '去人才搜索', undefined]],
  [{ high_talent_block: 1 }, false, ['该用户超出3度人脉搜索范围', undefined, undefined]],
  [
    { high_talent_block: 2, high_talent_equity: { ...right, left_num: '3' } },
    false,
    ['该用户超出你的人脉范围', '马上解锁', '本月剩余3次'],
  ],
  [
    { high_talent_block: 2, high_talent_equity: { ...right, left_num: 0 } },
    true,
    ['该用户超出你的人脉范围', '联系顾问', undefined],
  ],
  [{ high_talent_block: 2 }, false, ['该用户超出你的人脉范围', '马上解锁', undefined]],
  [{ high_talent_block: 3 }, false, ['', undefined, undefined]],
])('somebody beyond reach: %j, for a recruiter %s', (person, recruits, words) => {
  const { title, okText, okSubText } = limitOf(person, recruits)
  expect([title, okText, okSubText]).toEqual(words)
})

test('only the membership with which companies hire makes a recruiter', () =>
  expect(
    [
      { mem_id: 6, mem_st: 1 },
      { mem_id: 6, mem_st: 2 },
      { mem_id: 5, mem_st: 1 },
    ].map(isRecruiter),
  ).toEqual([true, false, false]))

test('somebody beyond reach is unlocked once, and stands there open; a refusal changes nothing', async () => {
  // Switched halfway, so the same page meets a refusal first and a success later.
  let refuses = true
  let spent = 0
  const { page, records } = await openList('contact', '产品', {
    account: 'paying',
    answer(path, reply) {
      if (!path.includes('high_talent_unlock')) return reply
      // Counts unlock requests that reach the server, refused ones too.
      spent += 1
      return refuses ? { result: 'error', error_msg: '额度不足' } : { result: 'ok', name: '季临', left_num: '2' }
    },
  })
  const locked = await page.findAllByRole('img', { name: '已锁定' })
  fireEvent.click(locked[0] as HTMLElement)
  fireEvent.click(await page.findByText('马上解锁'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('额度不足'))
  fireEvent.click(page.getByText('返回搜索结果'))
  // The type stays 3 because this person has block 2.
  expect(records('recruiter_hightalentcard_click')).toEqual([
    expect.objectContaining({ type: 3, pos: 1, high_talent_block: 2, mem_id: 3, mem_st: 1 }),
  ])
  // As many locks as before: the refusal opened nobody.
  expect(page.getAllByRole('img', { name: '已锁定' })).toHaveLength(locked.length)

  refuses = false
  passTime(1000)
  fireEvent.click(page.getAllByRole('img', { name: '已锁定' })[0] as HTMLElement)
  const unlock = await page.findByText('马上解锁')
  fireEvent.click(unlock)
  fireEvent.click(unlock)
  await page.findByText('季临')
  // One refused request and one successful make 2, although the button was tapped three times. The
  // double tap asked once.
  expect(spent).toBe(2)
})

test('people end with other words to search for', async () => {
  const ended = await openList('contact', '产品', {
    answer(path, reply) {
      const { data } = reply as { data: { contacts: object[] } }
      if (!path.includes('contact_v2')) return reply
      const end = { id: 'end', type: 'recomment_contact_header' }
      // Two people and the end row remain, so the end stands at index 2 and says that there is no
      // more, not that there is nothing.
      return { ...Object(reply), remain: 0, data: { ...data, contacts: [...data.contacts.slice(0, 2), end] } }
    },
  })
  await ended.page.findByText('没有更多了')
  fireEvent.click(ended.page.getByText('产品运营'))
  // The word is searched for on the page that is now in front, so the check looks at the host's
  // pages and not at this list's requests.
  await waitFor(() => expect(ended.page.host.pages.front?.req.query).toMatchObject({ keyword: '产品运营' }))
  expect(ended.records('contact_search_recomment_tag')).toContainEqual({ action: 1, query: '产品运营' })
})

// The helper supplies the answers, so it gets a function that opens the list with whichever one it
// passes in.
testDamagedReplies('contact_v2', answer =>
  openPage('SearchListByKey?search_type=contact&search_keyword=产品', { answer }),
)
testDamagedReplies('job_search', answer => openPage('SearchListByKey?search_type=job&search_keyword=鹿栈', { answer }))
