/*
 * Drives the job pager through an opened page with a host that answers requests. openAmongOthers
 * opens one job out of six and records the requested paths; slideTo, inView and held then move the
 * pager and read what it shows. The tests cover how many jobs are drawn, loading further ones,
 * sending resumes, collecting, sharing and removing. Most waits are polls, because answers and
 * drawing arrive later than the event that causes them.
 */
import { answerHost } from '@test/answerHost'
import { holdTime, passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { tapAt } from '@test/tapAt'
import { act, fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Text } from '@/core/theme/Text'
import { openJob } from '@/page/job/card/openJob'

const width = 375
/**
 * Place and id differ by 62001: job 62003 lies at place 2, and its title is jobs[2].
 */
const known = [62001, 62002, 62003, 62004, 62005, 62006]
const ejidOf = (id: number) => `job-${id}`

interface Opening extends TestSwitches {
  id?: number
  hasMore?: boolean
}

/** Opens a job out of a list of six. */
async function openAmongOthers({ id = 62003, hasMore = true, answer, ...switches }: Opening = {}) {
  const asked: string[] = []
  const list = await openPage(<Text>职位</Text>, {
    ...switches,
    answer: (path, reply) => {
      // Noted before the answer is made, so a request that fails by throwing is counted too.
      asked.push(path)
      return answer ? answer(path, reply) : reply
    },
  })
  openJob(
    { id, ejid: ejidOf(id) },
    {
      page: { react_id: list.react_id, req: { component: 'SeekerJobIndex' } },
      ping: () => {},
      fromSuffix: 'recommed',
      slides: { ejids: known.map(ejidOf), hasMore, nextStartId: known.at(-1), page: 1, filters: {} },
    },
  )
  const page = await list.openTop()
  const count = (path: string) => asked.filter(each => each.includes(path)).length
  return { list, page, count }
}

/** The jobs that are held, the one in view and those beside it. */
const held = (page: OpenedPage) => page.queryAllByText(/^(去设置|当前职位已失效)$/).length

function pagerOf(page: OpenedPage) {
  let view = page.getAllByText('去设置')[0] as HTMLElement
  // Climbs from a text inside a job to the pager itself. Scrollers whose content has exactly one
  // child are passed over, since the pager's content holds the panes side by side.
  while (!/auto|scroll/.test(getComputedStyle(view).overflowX) || view.children[0]?.children.length === 1)
    view = view.parentElement as HTMLElement
  return view
}

/**
 * The wait of 20 is longer than the list's scrollEventThrottle of 16. Place 3, for example,
 * scrolls to 3 × 375 = 1125.
 */
function slideTo(page: OpenedPage, place: number) {
  // Events that follow too soon are left out.
  passTime(20)
  const pager = pagerOf(page)
  pager.scrollLeft = place * width
  fireEvent.scroll(pager)
}

/** The title bar's heading comes before. */
const inView = (page: OpenedPage) => page.getAllByRole('heading')[1]?.textContent

const interestedIn = (page: OpenedPage, place: number) => {
  const pane = pagerOf(page).firstElementChild?.children[place] as HTMLElement
  // Searches one pane only, as the neighbours are mounted too and carry the same button. The last
  // match in the pane is the one tapped.
  return within(pane).getAllByText('感兴趣').at(-1) as HTMLElement
}

const jobs = ['用户研究员', '算法工程师', '品牌策划', '供应链专员', '前端工程师', '数据分析师']

test('leafing holds three jobs; each slide loads one further and draws no other', async () => {
  // Opening at place 2 puts four jobs in the pager, of which places 1 to 3 are drawn.
  const { page, count } = await openAmongOthers({ hasMore: false })
  await expect.poll(() => held(page)).toBe(3)
  // At place 3 the pane of place 4 comes near and is drawn, and at place 4 that of place 5: one
  // new detail request each time. The job two places behind is dropped, so three remain.
  for (const place of [3, 4]) {
    const before = count('jobs/job_detail')
    slideTo(page, place)
    await expect.poll(() => held(page)).toBe(3)
    await expect.poll(() => inView(page)).toBe(jobs[place])
    expect(count('jobs/job_detail')).toBe(before + 1)
  }
  slideTo(page, 5)
  await page.findByText('没有更多职位了')
  slideTo(page, 4)
  await expect.poll(() => held(page)).toBe(3)

  // Places 4 and 5 are both mounted already, so changing which one is in view must not draw a job
  // again.
  const renders = await countRenders(() => slideTo(page, 5))
  expect(inView(page)).toBe(jobs[5])
  expect(renders.JobDetailView).toBeUndefined()
})

test('the list goes on as the server tells, also after a page that did not come', async () => {
  let isOffline = false
  // Place 4 of six with its neighbours 3 and 5: all known jobs lie in the pager from the start,
  // and anything further has to come from the server.
  const { list, page, count } = await openAmongOthers({
    id: 62005,
    answer: (path, reply) => {
      if (isOffline && path.includes('recommend_list')) throw new Error('断网')
      return reply
    },
  })
  await expect.poll(() => held(page)).toBe(3)
  isOffline = true
  slideTo(page, 5)
  // Place 6 is the pane behind the last job, where the failed request offers its retry.
  slideTo(page, 6)
  fireEvent.click(await page.findByText('点击重试'))
  // The first retry runs while still offline and has to end in the same offer again.
  await page.findByText('点击重试')
  isOffline = false
  fireEvent.click(page.getByText('点击重试'))
  await expect.poll(() => held(page)).toBe(3)

  const seen = new Set<string>()
  for (let place = 6; place < 20; place++) {
    slideTo(page, place)
    await expect.poll(() => held(page)).toBe(3)
    seen.add(page.container.textContent)
  }
  // Places 6 to 19 each showed a different text, so no job was repeated or left blank.
  expect(seen.size).toBe(14)
  // One for each job but the first, also for the one that came late.
  const slides = list.host.log.entries.filter(({ title }) => title.includes('transverse_slide'))
  // Place 5 and then places 6 to 19 make 15.
  expect(slides).toHaveLength(15)
  // The six of the list and two pages of ten.
  expect(count('recommend_list')).toBe(4)
})

test('a resume leads to the next job, and the list hears of it; who leaves is asked for skills first', async () => {
  const { list, page, count } = await openAmongOthers()
  await expect.poll(() => held(page)).toBe(3)
  fireEvent.click(interestedIn(page, 2))
  fireEvent.click(await page.findByText('看下一个'))
  await expect.poll(() => inView(page)).toBe(jobs[3])
  expect(list.host.overlays.toast).toBeUndefined()
  expect(count('job/send_resume')).toBe(1)
  // Going back shows that the job whose resume was sent now offers its progress instead.
  slideTo(page, 2)
  await page.findByText('查看进度')
  await hostAnswers()

  const { pages } = list.host
  fireEvent.click(page.getByLabelText('返回'))
  // The page stays open behind this question; only after it is answered is the list in front
  // again.
  fireEvent.click(await page.findByText('以后再说'))
  await expect.poll(() => pages.front?.react_id).toBe(list.react_id)
})

test('who has moved on when the resume arrives is told there, and stays', async () => {
  let arrive = () => {}
  // Holds back the resume's answer until arrive is called, while other requests go through, so the
  // member can slide away in between.
  const arrived = new Promise<void>(resolve => {
    arrive = resolve
  })
  const { list, page } = await openAmongOthers({
    answer: async (path, reply) => {
      if (path.includes('send_resume')) await arrived
      return reply
    },
  })
  await expect.poll(() => held(page)).toBe(3)
  fireEvent.click(interestedIn(page, 2))
  slideTo(page, 3)
  await expect.poll(() => inView(page)).toBe(jobs[3])
  arrive()
  await expect.poll(() => list.host.overlays.toast?.text).toBe('已通知招聘方联系你')
  // The offer to see the next job belongs to the job that was left, so it must not appear over the
  // one now in view.
  expect(page.queryByText('看下一个')).toBeNull()
})

test('sharing and collecting are about the job in view', async () => {
  const { list, page, count } = await openAmongOthers({ id: 62004 })
  await expect.poll(() => held(page)).toBe(3)
  const collect = await page.findByLabelText('收藏')
  fireEvent.click(collect)
  // The second tap comes before the first is answered and must not send another request.
  fireEvent.click(collect)
  await page.findByLabelText('取消收藏')
  expect(count('job/collection')).toBe(1)
  // The job at place 4 is not collected and the one at place 3 still is, so the bar has to follow
  // the job in view.
  slideTo(page, 4)
  await page.findByLabelText('收藏')
  slideTo(page, 3)
  await page.findByLabelText('取消收藏')

  fireEvent.click(page.getByLabelText(/^分享/))
  await expect
    .poll(() => list.host.pages.front?.req)
    .toMatchObject({ component: 'ShareView', query: { ejid: 'job-62004' } })
})

test('a refused resume leads to its editor, and the list moves on when the member is back', async () => {
  const { list, page } = await openAmongOthers({
    answer: (path, reply) =>
      path.includes('send_resume') ? { result: 'error', error_msg: '请先完善简历', missing_code: 9897 } : reply,
  })
  await expect.poll(() => held(page)).toBe(3)
  fireEvent.click(interestedIn(page, 2))
  await answerHost(list.host, '完善简历')
  const { pages } = list.host
  await expect.poll(() => pages.front?.target).toMatch(/\/resume\?ejid=job-62003&/)
  // The pager stays where it is while the editor is open; only closing the editor moves it on.
  expect(inView(page)).toBe(jobs[2])
  await act(async () => pages.close())
  await expect.poll(() => inView(page)).toBe(jobs[3])
})

test('a further tap for the next job sends no resume for the one that has just come', async () => {
  const { page, count } = await openAmongOthers()
  await expect.poll(() => held(page)).toBe(3)
  tapAt(interestedIn(page, 2))
  await page.findByText('看下一个')
  passTime(1000)
  // From here time moves only by passTime, which makes the gaps between the taps exact.
  holdTime()
  tapAt(page.getByText('看下一个'))
  await expect.poll(() => inView(page)).toBe(jobs[3])
  // Both taps land on the new job too soon after the slide, so the count stays at the one resume
  // sent before.
  tapAt(interestedIn(page, 3))
  passTime(240)
  tapAt(interestedIn(page, 3))
  await hostAnswers()
  expect(count('job/send_resume')).toBe(1)
  // The block is only for a while: as time passes in steps of 1000, a tap on the same button sends
  // the second resume.
  await expect
    .poll(() => {
      passTime(1000)
      tapAt(interestedIn(page, 3))
      return count('job/send_resume')
    })
    .toBe(2)
})

test('a job that the member does not want leaves the others; the next one takes its place', async () => {
  const { page } = await openAmongOthers({ id: 62005, hasMore: false })
  await expect.poll(() => held(page)).toBe(3)
  // Removing place 4 of six brings jobs[5] into that place. Removing that one, now the last,
  // leaves nothing behind it, so the pager falls back to jobs[3].
  for (const left of [jobs[5], jobs[3]]) {
    fireEvent.click(await page.findByLabelText('更多'))
    fireEvent.click(await page.findByText('不感兴趣'))
    fireEvent.click(await page.findByText('公司不感兴趣'))
    await expect.poll(() => inView(page)).toBe(left)
  }
})
