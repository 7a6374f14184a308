/*
 * Runs the whole page against a test host and checks what the member sees, what the server has
 * stored and which pages are open. Many tests pass an answer function that gets each path with its
 * ready reply and may replace, delay or drop it. That is how they fix the order in which replies
 * arrive. Actions from web pages are imitated by raising action.to.webview on the host.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { pick } from 'es-toolkit'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import type { HuntingPreference } from '@/page/job/HuntingPreference'

/**
 * Waits until the text is there, so a tap may directly follow a step that loads something.
 */
const tap = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))
const remove = async (page: OpenedPage, wish: string) => fireEvent.click(await page.findByLabelText(`删除${wish}`))
/**
 * Does not wait, unlike tap and remove: the title bar must already be drawn.
 */
const goBack = (page: OpenedPage) => fireEvent.click(page.getByLabelText('返回'))

/**
 * Asks the server, not the page, so a change counts only once it has been stored.
 */
const getStored = () => kel_get<HuntingPreference>('job/v3/preference/opportunity/info_v2')

/** Above another page: one that stands alone cannot be closed. */
async function openAbove(switches?: TestSwitches) {
  // The text awaited below is drawn only when the page has left its loading state, so callers can
  // begin at once.
  const below = await openPage('SetHunting', switches)
  act(() => below.host.open('SafeJobHuntPage'))
  const page = await below.openTop()
  await page.findByText('推荐管理')
  return page
}

test('switched on, explained, and one more company shielded', async () => {
  const page = await openPage('SafeJobHuntPage')
  await page.findByText('默认屏蔽1家公司')
  // The preference is folded at first; switching on unfolds it, which the next lines show.
  expect(page.queryByText('期望职位')).toBeNull()
  await tap(page, '点击开启')
  await page.findByText('期望职位')
  // A long company name is cut after eight characters.
  await page.findByText(/^求职状态已对当前所在公司「.{8}\.\.\.」严格保密$/)
  await tap(page, '添加屏蔽公司')
  await expect.poll(() => page.host.pages.front?.target).toContain('jobs/c/privacy?from=safe_job_hunt_dialog')

  // Shields a second company behind the page's back, as the web page would. Only the action raised
  // next makes this page load again.
  await kel_get('jobs/c/privacy/shield', null, AppConfig.node)
  page.host.raise('action.to.webview', { action: 'privacy_get_privacy_setting', data: {} })
  await page.findByText('默认屏蔽1家，手动屏蔽1家公司')
  page.getByText('开启中')
})

// Both stored cities are taken out. The question must name the missing field and leave the page
// open, and leaving all the same must keep the two cities on the server.
test('without a place the way back asks first, and names what is missing', async () => {
  const page = await openAbove()
  await tap(page, '推荐管理')
  await remove(page, '北京')
  await remove(page, '上海.浦东')
  goBack(page)
  const question = await page.findByText(/^偏好设置中/)
  expect(question.textContent).toBe('偏好设置中[期望城市]未完善，现在退出，偏好设置将不会保存')
  expect(page.host.pages.pages).toHaveLength(2)
  await tap(page, '仍然退出')
  await expect.poll(() => page.host.pages.pages).toHaveLength(1)
  expect((await getStored()).address_info).toHaveLength(2)
})

// The way back comes before the pause of 500 ms has run out, so the change is stored only because
// close calls saveWaiting.
test('a change just before the way back is stored, and the state of the search stays as it was', async () => {
  const page = await openAbove()
  const before = await getStored()
  await tap(page, '推荐管理')
  await remove(page, '北京')
  goBack(page)
  await expect.poll(() => page.host.pages.pages).toHaveLength(1)
  await expect.poll(async () => (await getStored()).address_info).toMatchObject([{ city: '浦东' }])
  // These fields were not touched; a save that sent only the places could lose them.
  expect(await getStored()).toMatchObject(pick(before, ['hunt_state', 'job_hunting_entrance_enhanced', 'p_m_info']))
})

test('a wish that is added and one that is taken out are recorded under one name', async () => {
  const page = await openPage('SafeJobHuntPage')
  await tap(page, '推荐管理')
  fireEvent.click(await page.findByLabelText('添加期望城市'))
  await remove(page, '北京')
  const recorded = page.host.log.entries.filter(({ title }) => title === 'job_set_hunting_form_item_click')
  expect(recorded.map(({ detail }) => detail)).toMatchObject([{ action: 'add_click' }, { action: 'remove_click' }])
})

// Replies to saves are held in late, whose length is thus the number of saves sent so far.
test('changes are stored one after the other, however slow the server is', async () => {
  const late: (() => void)[] = []
  const page = await openAbove({
    answer: (path, reply) =>
      path.includes('preference/opportunity?') ? new Promise(answer => late.push(() => answer(reply))) : reply,
  })
  await tap(page, '推荐管理')
  await remove(page, '北京')
  await expect.poll(() => late).toHaveLength(1)
  fireEvent.click(page.getByLabelText('添加期望城市'))
  await tap(page, '浙江')
  await tap(page, '杭州')
  goBack(page)
  await expect.poll(() => page.host.pages.pages).toHaveLength(1)
  // The page has gone and its second save is waiting, but it may not be sent before the first is
  // answered.
  expect(late).toHaveLength(1)
  late[0]?.()
  await expect.poll(() => late).toHaveLength(2)
})

// Only the page's own data fails. Before the first save the store therefore loads the form, and
// the new place joins the two stored ones, which makes three.
test('a preference that could not be loaded loses nothing by a place that is added', async () => {
  const page = await openPage('SafeJobHuntPage', {
    answer: (path, reply) => (path.includes('safe_job_hunt_data') ? { result: 'error', error_msg: '服务繁忙' } : reply),
  })
  await tap(page, '推荐管理')
  fireEvent.click(await page.findByLabelText('添加期望城市'))
  await tap(page, '浙江')
  await tap(page, '杭州')
  await expect.poll(async () => (await getStored()).address_info).toHaveLength(3)
  expect(await getStored()).toMatchObject({ position_info: ['产品经理'], salary_info: { salary_name: '25k-40k' } })
})

test('news from another page do not end the wait for the preference, which does not undo them', async () => {
  const waiting: (() => void)[] = []
  let asked = 0
  const page = await openPage('SafeJobHuntPage', {
    answer(path, reply) {
      // Only requests for the page's data are counted, as the left side ends the test for others.
      // The first is held, later ones are answered at once.
      if (!path.includes('safe_job_hunt_data') || asked++ > 0) return reply
      return new Promise(answer => waiting.push(() => answer(reply)))
    },
  })
  await expect.poll(() => waiting).toHaveLength(1)
  await kel_get('jobs/c/anti_harassment/add', null, AppConfig.node)
  page.host.raise('action.to.webview', { action: 'anti_harassment_settings_update', data: {} })
  await expect.poll(() => page.host.log.entries.some(({ title }) => title === 'safe_job_hunt.all.show')).toBe(true)
  // The refresh has been answered, but it may not end the loading state: that is left to the first
  // load, which brings the preference.
  expect(page.queryByText('更多隐私设置')).toBeNull()
  waiting[0]?.()
  await page.findByText('更多隐私设置')
  // The count comes from the refresh. The first load is answered last, and as load 1 after load 2
  // it must not overwrite it.
  page.getByText('已添加1项防骚扰设置')
})

test('the last tap decides whether the search is hidden, and a refusal goes back to what the server has', async () => {
  // Each held request with its path and the means to answer it, either with the server's reply or
  // with one's own.
  const replies: [path: string, answer: (reply: object) => void][] = []
  const page = await openPage('SafeJobHuntPage', {
    answer: (path, reply) =>
      path.includes('safe_job_hunt_switch')
        ? new Promise(resolve => replies.push([path, own => resolve(own ?? reply)]))
        : reply,
  })
  // Waits until the newest request asks for this state, which also proves the order in which they
  // were sent.
  const reply = async (st: number, own?: object) => {
    await expect.poll(() => replies.at(-1)?.[0]).toContain(`st=${st}`)
    replies.at(-1)?.[1](own as object)
  }
  await tap(page, '点击开启')
  expect(page.getByRole('switch').getAttribute('aria-busy')).toBe('true')
  passTime(600)
  // The text is still that of the off state, as nothing has been confirmed; the second tap takes
  // the wish back to 2.
  await tap(page, '点击开启')
  await reply(1)
  await reply(2, { result: 'error', error_msg: '服务繁忙' })
  // The 1 was accepted and the 2 refused, so the switch must end at on, though the last wish was
  // off.
  await page.findByText('开启中')
  expect(replies).toHaveLength(2)
  expect(page.host.overlays.toast?.text).toBe('服务繁忙')
})

test('whether the search is hidden is never guessed: without an answer the server is asked, and all pages agree', async () => {
  let isDown = true
  const below = await openPage('SafeJobHuntPage', {
    answer(path, reply) {
      // The reply already exists when this throws: the server has switched and only its answer is
      // lost. Asking again therefore finds the search hidden.
      if (path.includes('safe_job_hunt_switch')) throw new Error('断网')
      return isDown && path.includes('safe_job_hunt_data') ? { result: 'error', error_msg: '服务繁忙' } : reply
    },
  })
  const again = await below.findByText('状态加载失败，点击重试')
  isDown = false
  act(() => below.host.open('SafeJobHuntPage'))
  const page = await below.openTop()
  await tap(page, '点击开启')
  await page.findByText('开启中')
  await below.findByText('开启中')
  // The lower page never got an answer to its own load, yet its retry button has given way to the
  // switch.
  expect(again.isConnected).toBe(false)
})

test('a refresh that was answered before the switch arrived does not turn it back', async () => {
  let arrive = () => {}
  const page = await openPage('SafeJobHuntPage', {
    answer(path, reply) {
      // Each load claims that the search is not hidden, even after the switch, like an answer that
      // was on its way too long.
      if (path.includes('safe_job_hunt_data')) return { ...(reply as object), safeJobHuntStatus: { st: 2 } }
      return path.includes('safe_job_hunt_switch') ? new Promise(answer => (arrive = () => answer(reply))) : reply
    },
  })
  const refreshes = () => page.host.log.entries.filter(({ title }) => title === 'safe_job_hunt.all.show').length
  await tap(page, '点击开启')
  page.host.raise('action.to.webview', { action: 'privacy_get_privacy_setting', data: {} })
  // One showing is recorded for the opening and one for the refresh, so the old state has arrived
  // before the switch is answered.
  await expect.poll(refreshes).toBe(2)
  arrive()
  await page.findByText('安全求职已开启')
  page.getByText('开启中')
})

testDamagedReplies('safe_job_hunt_data', answer => openPage('SafeJobHuntPage', { answer }))
