/*
 * Tests the search homes mostly as whole pages in a test host, whose replies a test can change
 * through answer. Some go below that, to the store, the list or the description of a request. Many
 * steps depend on order: a log entry or a rendered text is awaited before the next action, because
 * the pages load on their own time. Lookups with getByText double as checks, since they throw when
 * the text is missing.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { inPage } from '@test/inPage'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, renderHook, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { useMemberSearchHistoryAction } from '@/page/profile/useMemberSearchHistoryAction'
import { SearchHistoryLadyGentlemenGroup } from '@/page/search/history/SearchHistoryLadyGentlemenGroup'
import { getHomeReqParamsByPtype } from '@/page/search/home/getHomeReqParamsByPtype'
import { HomeList, useHomeEnd } from '@/page/search/home/HomeList'
import { homeApi } from '@/page/search/home/homeApi'
import { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { TalentSearchHome } from '@/page/search/home/TalentSearchHome'

// Covers removeWord in the store, both when the request fails and when it succeeds.
test('a deleted word goes with its equals, and is back with the reason when the server refuses', async () => {
  let refuses = true
  const page = await openPage('BigSearchMain', {
    answer(path, reply) {
      if (refuses && path.includes('rem_history')) return { result: 'error', error_msg: '现在不能删除' }
      // Replaces the first match in the reply's text, which slips a second 产品 in behind 鹿栈.
      // Parsing the changed text gives a new object, so the original reply stays as it was.
      return JSON.parse(JSON.stringify(reply).replace('"鹿栈"', '"鹿栈","产品"'))
    },
  })
  const marks = () => page.queryAllByRole('button', { name: '删除产品' })
  await waitFor(() => expect(marks()).toHaveLength(2))
  fireEvent.click(marks()[0] as HTMLElement)
  // Checked without waiting: the store hides the word before it awaits the server, and hides all
  // equal ones at once.
  expect(marks()).toHaveLength(0)
  // The refusal takes the word off the list of those being removed, and both chips return from
  // data that was never changed.
  await waitFor(() => expect(marks()).toHaveLength(2))
  expect(page.host.overlays.toast).toEqual({ text: '现在不能删除' })

  refuses = false
  fireEvent.click(marks()[0] as HTMLElement)
  // One entry for the refused removal and one for the accepted.
  await expect.poll(() => page.host.log.entries.filter(({ title }) => title.includes('web/homepage')).length).toBe(2)
  expect(marks()).toHaveLength(0)
  page.getByText('鹿栈')
})

// Follows a word from a board to the results and back, then clears words and people together.
test('a word of a board heads the history once the member is back; then all of it can be cleared', async () => {
  const page = await openPage('BigSearchMain?frm_tab=contact')
  const words = () => page.queryAllByRole('button', { name: /^删除/ }).map(mark => mark.getAttribute('aria-label'))
  // The board of the tab that the member comes from is in front.
  fireEvent.click(await page.findByText('算法工程师'))
  const results = await page.openTop()
  expect(page.host.pages.front?.req.query).toMatchObject({
    keyword: '算法工程师',
    ptype: 'contact',
    frm_tab: 'contact',
  })
  // Closing the results brings the home to the front again, which makes it ask for the history
  // anew.
  page.host.pages.close(results.react_id)
  await waitFor(() => expect(words()[0]).toBe('删除算法工程师'))

  fireEvent.click(page.getByRole('button', { name: '清空历史记录' }))
  fireEvent.click(await page.findByText('清空'))
  // The title goes only when words and people are both gone, so this covers the two lists at once.
  await waitFor(() => expect(page.queryByText('历史记录')).toBeNull())
  expect(page.queryByText('宋清越')).toBeNull()
  page.getByText('搜索推荐')
})

// Without data the store cannot put the word in itself; it saves the word and then loads again.
// The word must therefore come with an answer.
test('a word that is searched for before the history has come stands in it, too', async () => {
  let letCome = () => {}
  const isHere = new Promise<void>(resolve => {
    letCome = resolve
  })
  // Holds back the home's replies alone, so that the request to add the word can get through
  // meanwhile.
  startHost({ answer: (path, reply) => (path.includes('search/home') ? isHere.then(() => reply) : reply) })
  const home = new SearchHomeStore(() => homeApi({ ptype: 'job' }))
  // Not awaited, as it cannot finish before letCome is called.
  home.loadData()
  home.addHistory('运维')
  await hostRests()
  letCome()
  await waitFor(() => expect(home.history).toEqual(['运维', '产品', '鹿栈', '前端工程师']))
})

test('whoever was looked at from a search stands on the home, and can be taken out', async () => {
  const page = await openPage('SearchListContact?search_keyword=曹小溪')
  fireEvent.click(await page.findByText('曹小溪', { exact: false }))
  await page.openTop()
  // The home must not open before the person has been recorded, or its first load could miss them.
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.includes('add_search_history'))).toBe(true)
  page.host.open('BigSearchMain')
  const home = await page.openTop()
  fireEvent.click(await home.findByRole('button', { name: '从历史中删除曹小溪' }))
  await waitFor(() => expect(home.queryByText('曹小溪')).toBeNull())
  home.getByText('宋清越')
})

test('the group of people loads anew each time that one was looked at, the same one too', async () => {
  const reload = vi.fn()
  // The same mock stands for all three methods, so the count holds whichever of them the group
  // calls to reload.
  const $store = { getMemberSearchHistory: reload, deleteMemberSearchHistory: reload, loadData: reload }
  await openPage(<SearchHistoryLadyGentlemenGroup member_search_history={[]} $store={$store} />)
  // The same uid both times: the second look must raise the count from 1 to 2 although nothing
  // about the person has changed.
  for (const times of [1, 2]) {
    renderHook(() => useMemberSearchHistoryAction({ uid: 1005, locked: 1 }), { wrapper: inPage() })
    await expect.poll(() => reload.mock.calls.length).toBe(times)
  }
})

test('where history is deleted after a long press, only one part shows its marks', async () => {
  const page = await openPage('BigSearchMain', {
    answer: (path, reply) =>
      path.includes('search_history_del_ab') ? { result: 'ok', variables: { search_history_del_ab: '1' } } : reply,
  })
  await page.findByText('宋清越')
  // Marks of people begin with 从历史中删除 and those of words with 删除, so a pattern tied to the start
  // tells the two apart, while a loose one counts both.
  const marks = (name: RegExp) => page.queryAllByRole('button', { name }).length
  await waitFor(() => expect(marks(/删除/)).toBe(0))
  await hostRests()
  let person = page.getByText('宋清越')
  // Letting go is a mouseUp followed by a click, so both are sent.
  const lift = () => [fireEvent.mouseUp(person), fireEvent.click(person)]
  // A row that is drawn anew under the finger ends the press: one presses again.
  const press = async () => {
    // Ends a press left over from an earlier try, before the row is looked up again.
    fireEvent.mouseUp(person)
    person = page.getByText('宋清越')
    fireEvent.mouseDown(person)
    // Three people are in the history, so three marks show that the long press was taken.
    await waitFor(() => expect(marks(/^从历史中删除/)).toBe(3), { timeout: 2000 })
  }
  await vi.waitFor(press, { timeout: 20_000 })
  lift()
  expect(marks(/^删除/)).toBe(0)

  passTime(1000)
  fireEvent.mouseDown(person)
  lift()
  // The loose pattern finds no marks of either kind, and there is still one page: the tap put the
  // marks away without opening the person.
  expect([marks(/删除/), page.host.pages.pages.length]).toEqual([0, 1])
})

test('the home for people shows its boards whatever the server sends', async () => {
  const searched: unknown[] = []
  const page = await openPage(
    <TalentSearchHome showContactRanks onSearch={(word, extra) => searched.push([word, extra])} />,
    {
      // The reply has no boards, so the word clicked below can come from the hot list alone.
      answer: (path, reply) => (path.includes('contact_home') ? { result: 'ok', data: { recs: { data: [] } } } : reply),
    },
  )
  fireEvent.click(await page.findByText('加班'))
  // The word's type reaches onSearch as the extra record.
  expect(searched).toEqual([['加班', { ptype: 'everything' }]])
  expect(page.queryByText('搜索推荐')).toBeNull()
})

/**
 * Stands for a view deep in a home that wants to load more at its end.
 */
function Within({ onEnd }: { onEnd: () => void }) {
  useHomeEnd(onEnd)
  return <Text>里面</Text>
}

test('who has not searched yet is still offered what speeds up the search for a job', async () => {
  // Services are all that the home gets, as history requests are answered with nothing. That must
  // be enough to keep the empty page away.
  const data = [{ type: 'jobAccCard', data: { accelerate_services: [{ name: '简历置顶' }] } }]
  const page = await openPage('BigSearchMain', {
    answer: (path, reply) =>
      path.includes('sdk/search/home') ? { result: 'ok', data } : path.includes('search_history') ? {} : reply,
  })
  await page.findByText('简历置顶')
})

test('a view within a home hears when that has ended', async () => {
  const onEnd = vi.fn()
  const page = await openPage(
    <HomeList>
      <Within onEnd={onEnd} />
    </HomeList>,
  )
  // Picks the elements that listen for layout; they are given sizes by hand so that the list can
  // find its end reached.
  const isLaidOut = (view: Element) => '__reactLayoutHandler' in view
  for (const view of [...page.container.querySelectorAll('*')].filter(isLaidOut))
    layOut(view, { width: 375, height: 200 })
  // How often the end is reported is left open; once is enough.
  await expect.poll(() => onEnd.mock.calls.length).toBeGreaterThan(0)
})

test('a home describes its request without sending it', async () => {
  startHost()
  // No type gives an empty object, a type without a home of its own gives undefined.
  expect([await getHomeReqParamsByPtype(''), await getHomeReqParamsByPtype('qa')]).toEqual([{}, undefined])
  const { frm, url, data } = (await getHomeReqParamsByPtype('contact')) ?? {}
  expect(frm).toBe('search_home_contact')
  // Values read back from an address are text, so the flag true comes out as 'true'.
  expect(fromQuery(url?.split('?')[1] ?? '')).toEqual({ rn_frm: 'search_home_contact', just_url: 'true' })
  // Three empty objects match any three entries, so this checks the number of people and not who
  // they are.
  expect(data?.histories).toMatchObject({ data: [], member_search_history: { history_card_list: [{}, {}, {}] } })
})

testDamagedReplies(answer => openPage('BigSearchMain?frm_tab=job', { answer }))
