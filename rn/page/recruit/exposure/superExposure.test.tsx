/*
 * Runs the exposure pages against a test host, from the overview of bookings to the list of
 * positions and the booking page. Each test opens a page, presses what a recruiter would press and
 * reads the toasts, the open pages and the counts on screen. The `answer` function sees each reply
 * before the page does and can replace it, delay it or throw. The figures build on the recruiter's
 * five cards at the start.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * The toast comes some time after the press, so it is polled for.
 */
const toasts = (page: OpenedPage, text: string) => expect.poll(() => page.host.overlays.toast?.text).toBe(text)

/**
 * The number stands right before its word in the summary, so it is found as the word's sibling.
 */
const cards = (page: OpenedPage) => page.getByText('超级曝光卡').previousSibling?.textContent

/** The recruiter's places, with a note of what was sent. */
async function openEffect(answer = (_path: string, reply: unknown) => reply) {
  // Holds the path of each request in order, so that a test can tell how often something was sent.
  const sent: string[] = []
  const page = await openPage('superExposureEffect', {
    account: 'recruiter',
    answer(path, reply) {
      sent.push(path)
      return answer(path, reply)
    },
  })
  // Bookings that can be cancelled are on screen from here on, so the tests can press at once.
  await page.findAllByText('取消预约')
  return { page, count: (name: string) => sent.filter(path => path.includes(name)).length }
}

test('days are booked once, and the page behind shows them', async () => {
  const { page, count } = await openEffect()
  fireEvent.click(page.getByText('预约置顶'))
  const positions = await page.openTop()
  // The fourth position in the list.
  fireEvent.click((await positions.findAllByText('置顶'))[3] as Element)
  const booking = await positions.openTop()
  await booking.findByText('剩余5张超级曝光卡')
  fireEvent.click(booking.getByRole('radio', { name: '2天' }))
  // One mark for each day that the picked duration takes.
  expect(booking.getAllByText('已选')).toHaveLength(2)

  fireEvent.click(booking.getByText('立即预约'))
  // The title and the button of the dialog bear the same words, and the button comes last.
  const confirm = (await booking.findAllByText('确认预约')).at(-1) as Element
  fireEvent.click(confirm)
  // A second press on the same button, before the first has been answered, must not spend cards
  // twice.
  fireEvent.click(confirm)
  await toasts(page, '预约成功')
  expect(count('exposure/add')).toBe(1)
  await waitFor(() => expect(page.getAllByText('取消预约')).toHaveLength(3))
  // Five cards less two days.
  expect(cards(page)).toBe('3')
})

// Either loss alone is enough: no balance counts as 0 cards, and no dates leave nothing to take.
test.each(['manager/account', 'available/date'])('without an answer of %s no day can be booked yet', async failing => {
  let isLost = true
  const answer = (path: string, reply: unknown) =>
    isLost && path.includes(failing) ? { code: 1, msg: '服务繁忙' } : reply
  const page = await openPage('ExposurePosition?ejid=job-61014', { account: 'recruiter', answer })
  await page.findByText('服务繁忙')
  fireEvent.click(page.getByText('立即预约'))
  // The button is there because the position has loaded, but it is disabled, so no question opens.
  expect(page.queryByText('确认预约')).toBeNull()
  isLost = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('剩余5张超级曝光卡')
})

// Here the server answers and says no, so its own words are shown and the recruiter stays on the
// page.
test('a refused booking takes nothing, and the days are asked for anew', async () => {
  let isTaken = false
  const page = await openPage('ExposurePosition?ejid=job-61014', {
    account: 'recruiter',
    answer(path, reply) {
      if (path.includes('exposure/add')) {
        // From now on the days are gone, so the reload after the refusal finds none.
        isTaken = true
        return { result: 'ok', code: 1, msg: '所选日期已约满' }
      }
      const none = { code: 0, data: { unavailable_date: [], available_date: [] } }
      return isTaken && path.includes('available/date') ? none : reply
    },
  })
  fireEvent.click(await page.findByText('立即预约'))
  fireEvent.click((await page.findAllByText('确认预约')).at(-1) as Element)
  await toasts(page, '所选日期已约满')
  await page.findByText('当前职位近期已约满')
  expect(page.host.pages.pages).toHaveLength(1)
})

// The server has booked, but its answer is lost on the way.
test('where no answer came, further days are booked only after the recruiter has learned of it', async () => {
  let isLost = true
  const page = await openPage('ExposurePosition?ejid=job-61014', {
    account: 'recruiter',
    answer(path, reply) {
      // Thrown after the reply was made, so the cards are already spent. A `TypeError` is an
      // `Error`, which the page takes as an unknown outcome.
      if (isLost && path.includes('exposure/add')) throw new TypeError('Network request failed')
      return reply
    },
  })
  const confirm = async () => fireEvent.click((await page.findAllByText('确认预约')).at(-1) as Element)
  fireEvent.click(await page.findByText('立即预约'))
  await confirm()
  await toasts(page, '没有收到预约结果，请先查看置顶日期是否已预约')
  // The usual three days were paid for: five less three.
  await page.findByText('剩余2张超级曝光卡')
  isLost = false
  fireEvent.click(page.getByText('立即预约'))
  // Two cards now open at most "2天", so the new question names two and opens with the warning.
  await page.findByText(/^上次没有收到结果，可能已经预约。将使用2张超级曝光卡/)
  await confirm()
  await toasts(page, '预约成功')
})

// Two cards come back, from five to seven.
test('a booking is cancelled after a yes, and the list begins at its first page', async () => {
  const { page, count } = await openEffect()
  fireEvent.click(page.getByText('下一页'))
  await page.findByText('2 / 2')
  // Both directions are tried before anything is cancelled.
  fireEvent.click(page.getByText('上一页'))
  await page.findByText('1 / 2')
  fireEvent.click((await page.findAllByText('取消预约'))[0] as Element)
  await page.findByText('距离置顶开始还有2天，确定取消预约吗？')
  // The dialog's button has the same words as those in the list and is the last of them.
  fireEvent.click(page.getAllByText('取消预约').at(-1) as Element)
  await toasts(page, '取消预约成功')
  await waitFor(() => expect(page.getAllByText('重新预约')).toHaveLength(4))
  expect(count('exposure/cancel')).toBe(1)
  expect(cards(page)).toBe('7')
})

// Five cards become eight only if both cancellations go through and the count is read after them.
test('who cancels another booking before the first answer is here has cancelled both', async () => {
  // Replaced at once, since a promise runs its function while it is being made. Calling it later
  // lets the held replies go.
  let answer = () => {}
  const late = new Promise<void>(resolve => {
    answer = resolve
  })
  const { page } = await openEffect((path, reply) =>
    path.includes('exposure/cancel') ? late.then(() => reply) : reply,
  )
  // The second place is still right in the second round, because no answer has come that could
  // change the list.
  for (const at of [0, 1]) {
    fireEvent.click(page.getAllByText('取消预约')[at] as Element)
    await page.findByText(/确定取消预约吗/)
    fireEvent.click(page.getAllByText('取消预约').at(-1) as Element)
  }
  answer()
  await waitFor(() => expect(cards(page)).toBe('8'))
})

// The code is not 0, so the message that came with it is shown.
test('a refused cancellation says why', async () => {
  const { page } = await openEffect((path, reply) =>
    path.includes('exposure/cancel') ? { code: 7, msg: '置顶即将开始，无法取消' } : reply,
  )
  fireEvent.click(page.getAllByText('取消预约')[0] as Element)
  await page.findByText(/确定取消预约吗/)
  fireEvent.click(page.getAllByText('取消预约').at(-1) as Element)
  await toasts(page, '置顶即将开始，无法取消')
})

// Three cases: a booking that may not be repeated, one that may, and one for which no card is
// left.
test('booking again names the booking, unless that is not allowed or no card is left', async () => {
  const { page } = await openEffect()
  const again = page.getAllByText('重新预约')
  fireEvent.click(again[2] as Element)
  await toasts(page, '该职位已关闭，无法重新预约')
  fireEvent.click(again[0] as Element)
  await expect.poll(() => page.host.pages.front?.target).toBe('ExposurePosition')
  // `project_id` tells the server which booking is made anew. The position's id only has to look
  // like one.
  const query = { project_id: '76005', ejid: expect.stringContaining('job-') }
  expect(page.host.pages.front?.req.query).toMatchObject(query)

  const noCards = { code: 0, data: { super_exposure_balance: 0 } }
  const { page: poor } = await openEffect((path, reply) => (path.includes('manager/account') ? noCards : reply))
  fireEvent.click(poor.getAllByText('重新预约')[0] as Element)
  await toasts(poor, '暂无超级曝光卡，请联系管理员获取')
  // The booking page was not opened on top.
  expect(poor.host.pages.pages).toHaveLength(1)
})

// The same empty list is shown to two accounts, one with cards and one without.
test('without positions the way to one is open, for who has cards', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('project/list') ? { code: 0, data: { project_list: [], total: 0 } } : reply
  const page = await openPage('SuperExposureJobList', { account: 'recruiter', answer })
  fireEvent.click(await page.findByText('去发布'))
  await expect.poll(() => page.host.pages.front?.target).toContain('PublishJobForm')
  const poor = await openPage('SuperExposureJobList', { account: 'member', answer })
  // The list assumes one card until the balance is known, so this text can come after the other
  // view; the search waits for it.
  await poor.findByText('暂无超级曝光卡')
})

// Each screen is opened with the replies that the shared check hands in.
for (const screen of ['ExposurePosition?ejid=job-61014', 'SuperExposureJobList', 'superExposureEffect']) {
  testDamagedReplies(answer => openPage(screen, { account: 'recruiter', answer }))
}
