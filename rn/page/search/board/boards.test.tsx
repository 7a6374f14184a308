/*
 * Checks the search boards on an opened page: ranks, records, presses and which tab comes first.
 * Lists given by hand test the block itself, while the blocks for an empty result fetch theirs
 * from the simulated server. What was recorded is read from the host's log.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { NoResultContactRecBoards } from '@/page/search/board/NoResultContactRecBoards'
import { NoResultHotBoards } from '@/page/search/board/NoResultHotBoards'
import { SearchBoardBlock } from '@/page/search/board/SearchBoardBlock'
import { getMatchParams } from '@/page/search/request/matchParams'

/**
 * The details of the tracking entries with this name, in the order they were logged.
 */
const recordsOf = ({ host }: OpenedPage, name: string) =>
  host.log.entries.flatMap(({ kind, title, detail }) => (kind === 'track' && title === name ? [detail] : []))

const track = 'vornkelto://pingv2?event=board_ad'
/**
 * The first list holds an ad with a link, a word whose showping names a screen, and a word with a
 * topic; the second is long enough to run out of rank pictures.
 */
const lists = [
  {
    title: '热搜榜',
    ptype: 'everything',
    boards: [
      { show_text: '招聘季', is_ad: true, link: 'https://web.kelto.example/ad', showping: track, clickping: track },
      { show_text: '产品', query: '产品 经理', type: 'word', showping: 'vornkelto://rct?component=HotPostsListV7' },
      { show_text: '转行', query: '转行', etopic_id: 22 },
    ],
  },
  { title: '人脉榜', ptype: 'contact', boards: Array.from({ length: 12 }, (_, at) => ({ show_text: `第${at}个` })) },
]

test('ads take no rank but a place; each board is recorded once, and nothing opens by being seen', async () => {
  const search = vi.fn()
  const page = await openPage(<SearchBoardBlock rankList={lists} sid="s" doSearch={search} />)
  // Goes back and forth, so that both boards are shown and one of them again.
  for (const tab of ['人脉榜', '热搜榜', '人脉榜']) fireEvent.click(page.getByText(tab))
  const shown = recordsOf(page, 'search_board')
  // 3 items of the first board and 12 of the second, without repeats from the second visit.
  expect(shown).toHaveLength(15)
  expect(shown[1]).toMatchObject({ sid: 's', fr: 'everything', action: 0, position: 1, item_type: 'word' })
  await expect.poll(() => recordsOf(page, 'board_ad')).toHaveLength(1)
  // The showping that names a screen was not followed: the test page is still the only one.
  expect(page.host.pages.pages).toHaveLength(1)
  // Ten ranks are pictures.
  expect(['10', '11', '12'].map(rank => page.queryAllByText(rank).length)).toEqual([0, 1, 1])

  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText('转行'))
  // Two quick taps start one search.
  expect(search.mock.calls).toEqual([['转行', 'everything']])
  expect(getMatchParams('转行')).toEqual({ etopic: 22 })
  // The first 15 records are the exposures. The position is 2 although the word ranks second,
  // because the ad before it counts.
  expect(recordsOf(page, 'search_board').slice(15)).toMatchObject([{ action: 1, position: 2 }])

  // Moves the clock on, so that the next press is not taken for part of the last one.
  passTime(1000)
  fireEvent.click(page.getByText('招聘季'))
  // The ad has a link, so the number of searches stays at one while another page comes to the
  // front.
  expect(search).toHaveBeenCalledTimes(1)
  await expect.poll(() => page.host.pages.front?.target).not.toBe('Test')
})

test.each([
  ['member', '热搜榜'],
  ['recruiter', '人脉推荐'],
] as const)('where nobody was found, a %s first sees %s', async (account, title) => {
  // An id in the reply marks the member as outgoing, and the tab with people, which is the last,
  // is then opened first.
  const isOutgoing = account === 'recruiter'
  const page = await openPage(<NoResultContactRecBoards sid="s" />, {
    account,
    answer: (path, reply) =>
      path.includes('is_general_extroverted_jobs') ? { result: 'ok', data: isOutgoing ? { id: 1 } : {} } : reply,
  })
  await page.findByText(title)
  expect(page.getByRole('tab', { selected: true }).textContent).toBe(title)
})

test('without the boards nothing takes their place', async () => {
  const page = await openPage(
    <>
      <NoResultHotBoards />
      <NoResultContactRecBoards />
    </>,
    { mood: 'failing' },
  )
  // Each block asks for the lists itself. The empty page counts only after both requests have gone
  // out and failed, since it is just as empty before.
  await expect.poll(() => page.host.log.entries.filter(({ title }) => title.includes('search/home')).length).toBe(2)
  await expect.poll(() => page.host.log.entries.filter(({ failed }) => failed).length).toBeGreaterThan(1)
  expect(page.container.textContent).toBe('')
})
