/*
 * Checks the header of the job tab: its ways to other pages, the cards that can replace them, the
 * search bar and the marks of closed banners. Some tests open the whole tab and follow a tap to
 * the page that the host then has in front; others draw one component or call one function with
 * made-up values.
 */
import { inPage } from '@test/inPage'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import { ApplicantTab } from '@/page/job/home/header/ApplicantTab'
import { GalleryRow } from '@/page/job/home/header/GalleryRow'
import { isMark } from '@/page/job/home/header/useClosedBanner'
import { JobHeaderStore } from '@/page/job/home/JobHeaderStore'

/**
 * Gives an empty string while no page is in front, so that a poll can go on until one comes.
 */
const opened = ({ host }: OpenedPage) => host.pages.front?.target ?? ''

test.each([
  ['待上传', '附件简历', '0AI优化附件简历', 'profile/my_resume_edit', {}],
  ['有新进展', '沟通过', '40沟通过', 'JobRecentCommunicated', { currentBadge: '3', currentDot: '0' }],
])('what was new behind %s has been seen with the tap', async (news, title, whole, target, query) => {
  const page = await openPage('SeekerJobIndex')
  fireEvent.click(await page.findByText(news))
  const way = (await page.findByText(title)).closest('[role="button"]')
  // With the news cleared by the tap, the count and the usual title are back: 40 and 沟通过 give
  // 40沟通过.
  await expect.poll(() => way?.textContent).toBe(whole)
  await expect.poll(() => opened(page)).toContain(target)
  // The page still hears of badge 3, because `openEntrance` builds its address before it sets the
  // badge to 0.
  expect(page.host.pages.front?.req.query).toMatchObject(query)
})

test('the way to the settings names its version, whatever its address holds', async () => {
  const page = await openPage('SeekerJobIndex')
  await page.findByText('待上传')
  // The filters below have a 更多 as well; the first one belongs to the header.
  fireEvent.click(page.getAllByText('更多')[0] as HTMLElement)
  await expect.poll(() => opened(page)).toContain('jobs/c/settings?from=job_tab&customVersion=2.0.3')
})

// 999 is the last count that is written out, and a missing one reads as 0. The active title needs
// news beside it: with badge 2 it replaces the usual title, without a badge it does not.
test.each([
  [{ cnt: 999 }, '999'],
  [{ cnt: 1000 }, '999+'],
  [{}, '0'],
  [{ title: '沟通过', active_title: '有新进展', badge: 2 }, '有新进展'],
  [{ title: '沟通过', active_title: '有新进展' }, '沟通过'],
])('a way with %j says %s', (fields, words) => {
  render(
    <GalleryRow
      entrances={[{ code: 'x', ...fields }]}
      loading={false}
      isRecorded
      showRecentJobsContactNew
      onPress={() => {}}
    />,
    { wrapper: inPage() },
  )
  expect(screen.getByText(words)).toBeTruthy()
})

test.each([true, false])('until there are ways, something stands in their place; loading: %s', loading => {
  const nothing = () => {}
  const { container } = render(
    <ApplicantTab
      galleryEntrances={{ galleryEntranceConfig: [] }}
      huntingData={{}}
      uinfo={{}}
      loading={loading}
      updateGalleryEntrance={nothing}
      setHuntingData={nothing}
    />,
    { wrapper: inPage() },
  )
  // One element without any text: the place is held, whether loading goes on or has ended with no
  // ways.
  expect([container.childElementCount, container.textContent]).toEqual([1, ''])
})

test('a member who comes back from the opportunities and left some is reminded of them', async () => {
  const page = await openPage('SeekerJobIndex')
  fireEvent.click(await page.findByText('去看看'))
  await expect.poll(() => opened(page)).toContain('jobs/recommendation/c_index')
  // The reminder belongs to the return, so it must not be there while the opportunities are still
  // open.
  expect(page.queryByText(/个机会等你处理/)).toBeNull()
  act(() => page.host.pages.close())
  expect(await page.findByText('还有4个机会等你处理')).toBeTruthy()
})

// The chats have news here, so `tab: '0'` also shows that feedback goes before them. The last two
// rows differ only in the parameter that moves the subscriptions to a web page.
test.each([
  ['简历与隐私', 'profile/my_resume?tabIndex=0', {}],
  ['求职动态', 'ApplyJobManagement', { tab: '0', isRedesginExp: '1', communicateSum: '40' }],
  ['职位订阅', 'SubscribeTrack', { from: 'vajra_position' }],
  ['职位订阅', 'jobs/subscribe_track', {}, '&subscribeTrackOnWeb=1'],
])('cards in the place of the counts: %s', async (title, target, query, experiment = '') => {
  const page = await openPage(`SeekerJobIndex?isRedesginExp=1${experiment}`)
  fireEvent.click(await page.findByText(title))
  await expect.poll(() => opened(page)).toContain(target)
  expect(page.host.pages.front?.req.query).toMatchObject(query)
})

test('hints roll on while the list says the same, and a tap searches for the one in view', () => {
  vi.useFakeTimers()
  const search = vi.fn()
  const bar = (textList: string[]) => <CarouselSearchBar carousel textList={textList} clickCallback={search} />
  const { rerender } = render(bar(['甲', '乙', '丙']), { wrapper: inPage() })
  const tap = () => {
    fireEvent.click(screen.getByText('搜索'))
    return search.mock.lastCall
  }
  expect(tap()).toEqual(['甲', 1])
  // Six seconds bring exactly one step, from the first hint to the second.
  act(() => vi.advanceTimersByTime(6000))
  expect(tap()).toEqual(['乙', 2])
  // A new array with the same texts must not start the round again, nor may a shorter one in which
  // 乙 keeps its place. Only the list without it goes back to position 1.
  rerender(bar(['甲', '乙', '丙']))
  rerender(bar(['甲', '乙']))
  expect(tap()).toEqual(['乙', 2])
  rerender(bar(['丁']))
  expect(tap()).toEqual(['丁', 1])
})

// The time is set to 100: a mark that ends at 99 has run out, one that ends at 101 still counts. A
// bare `1` names no end and counts too.
test.each([
  [null, false],
  ['1', true],
  ['{"data":1}', true],
  ['{"expire":99,"data":1}', false],
  ['{"expire":101,"data":1}', true],
])('a closed banner: the mark %s', (stored, counts) => {
  expect(isMark(stored, 100)).toBe(counts)
})

test.each([
  ['news', [{ code: 'x', badge: 1 }], [{ code: 'x', badge: 2 }], 'badge_change'],
  ['a kept record of another form', [null], [{ code: 'x', badge: 2 }], 'ping_error'],
])('ways that are compared, with %s', (_, before, now, told) => {
  const ping = vi.fn()
  // The cast lets records through that the types forbid, such as the `null` among the ways.
  const compare = new JobHeaderStore(ping).galleryEntrancesChange as (...records: object[]) => void
  compare({ galleryEntranceConfig: before }, { galleryEntranceConfig: now })
  expect(ping.mock.calls.map(([name]) => name)).toEqual([`jobs_job_tab_gallery_entrances_${told}`])
})

testDamagedReplies('job_tab/gallery_entrance_data', answer => openPage('SeekerJobIndex', { answer }))
