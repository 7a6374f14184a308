/*
 * Tests the talk lists mostly through whole pages: cards, anonymous talks, older talks, and the
 * ways in which a talk about a job begins. Pages open against a host and server that answer within
 * the test, and some tests replace single replies through `answer`. One test calls the source of
 * recent talks directly, because it is about the cursor handed from one page to the next. The last
 * two calls put damaged replies before both pages that show these lists.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { recentTalks } from '@/page/job/contact/talkSources'

test('a new talk is read: back in the list, its card says what became of it', async () => {
  const page = await openPage('JobRecentCommunicated')
  fireEvent.click(await page.findByText('查看了简历'))
  const { host } = page
  await expect.poll(() => host.pages.front?.target).toContain('messagebox')
  // The reply must be absent before the return, or finding it afterwards would prove nothing.
  expect(page.queryByText(/我刚刚回复了你/)).toBeNull()
  host.pages.close(host.pages.front?.react_id ?? '')
  await page.findByText(/我刚刚回复了你/)
})

test('who has only anonymous talks reads so, and can dismiss them', async () => {
  const page = await openPage('JobRecentCommunicated', { account: 'paying' })
  await page.findByText('匿名联系过你的人')
  expect(page.getAllByText('某公司招聘者')).toHaveLength(4)
  fireEvent.click(page.getByLabelText('清除匿名沟通'))
  await waitFor(() => expect(page.queryByText('某公司招聘者')).toBeNull())
  // The text for an empty list can come from the header or from the list's empty component;
  // exactly one of them may show it.
  expect(page.getAllByText('最近30天内没有沟通的联系人')).toHaveLength(1)
})

test('older talks come when they are asked for, or by themselves where there are no others', async () => {
  const only = (recent: boolean) => (path: string, reply: unknown) => {
    // Matches the first page's path, with or without a query, but not the one ending in `_list`.
    // The older talks therefore come from the usual reply.
    if (!/recent_communicated(\?|$)/.test(path)) return reply
    const { listData } = reply as { listData: { data: object[] } }
    const countInfo = { has_recent_record: recent, has_history_record: true }
    // With recent talks two rows are left and nothing remains, so the older ones wait for a tap.
    // Without them the list is empty, and the history flag alone makes the older ones follow.
    return { result: 'ok', listData: { data: recent ? listData.data.slice(0, 2) : [], remain: 0 }, countInfo }
  }
  const target = 'ApplyJobManagement?tab=1&recentCommunicationOpt=0'
  const page = await openPage(target, { answer: only(true) })
  const more = await page.findByText('查看更多沟通记录')
  expect(page.queryByText('更早的沟通')).toBeNull()
  fireEvent.click(more)
  await page.findByText('更早的沟通')
  // Once the older talks are there, the offer to load them must be gone.
  expect(page.queryByText('查看更多沟通记录')).toBeNull()

  const other = await openPage(target, { answer: only(false) })
  await other.findByText('更早的沟通')
})

test('a page on which the server has come to the older talks is followed by older ones', async () => {
  const asked: (string | undefined)[] = []
  await openPage(null, {
    answer: (path, reply) => {
      if (!path.includes('recent_communicated')) return reply
      // Keeps the digit of `is_history` from each request, in the order of asking.
      asked.push(/is_history=(\d)/.exec(path)?.[1])
      return { result: 'ok', listData: { data: [], last_id: 77, is_history: 1, remain: 3 } }
    },
  })
  // The first call asks with 0. The reply says 1 with 3 remaining, so the next cursor is for older
  // talks from id 77, and the second call asks with 1.
  const [, next] = await recentTalks(0)
  await recentTalks(next)
  expect(asked).toEqual(['0', '1'])
})

test('whoever opens the records without saying how, gets the talks as the server wants them', async () => {
  // The address leaves out `recentCommunicationOpt`, which the test of the older talks sets to 0.
  const management = await openPage('ApplyJobManagement?tab=1')
  await management.findByText('招聘方发起')
})

test('the profile of who has put a job up offers the talk about it', async () => {
  const job = await openPage('JobDetailMain?ejid=job-61012')
  fireEvent.click(await job.findByText('沈嘉禾'))
  const profile = await job.openTop()
  fireEvent.click(await profile.findByText('立即沟通'))
  await profile.findByText('继续沟通')
})

test('whoever would talk about a job with the own company is asked first', async () => {
  const job = await openPage('JobDetailMain?ejid=job-62002')
  // Counts over the whole test: still 0 after the refusal, then 1 after the consent.
  const begun = () => job.host.log.entries.filter(({ title }) => title.includes('direct_chat')).length
  for (const [choice, talks] of [
    ['取消', 0],
    ['确定', 1],
  ] as const) {
    fireEvent.click(await job.findByText('沟通'))
    await answerHost(job.host, choice)
    await hostAnswers()
    expect(begun()).toBe(talks)
    // The same button is tapped again in the next round, so time moves on to make that a tap of
    // its own.
    passTime(1000)
  }
})

testDamagedReplies('recent_communicated', answer => openPage('JobRecentCommunicated', { answer }))
testDamagedReplies('recent_communicated', answer => openPage('ApplyJobManagement?tab=1', { answer }))
