/*
 * Runs the settings pages against a simulated host and checks what the member sees: the state of
 * switches, the texts of rows, toasts and dialogs. A test may replace the host's replies through
 * `answer`, pick an `account` or change the order of broadcasts. The cases range over saves that
 * are refused or lost, news from other pages, nicknames under review, late or missing replies, and
 * unblocking.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fetchUserConfig } from '@/page/person/settings/userConfig'
import { workContentLimit } from '@/page/profile/settings/workContentLimits'

type Page = Awaited<ReturnType<typeof openPage>>

const colleagues = '不把我推荐给同事、前同事'
/**
 * Gives the text 'true' or 'false', not a boolean, and throws when no such switch is there, so a
 * missing switch cannot pass for one that is off.
 */
const isOn = (page: Page, name: string) => page.getByRole('switch', { name }).getAttribute('aria-checked')
/**
 * Waits for the switch to appear, so it can be called while the page still loads.
 */
const press = async (page: Page, name: string) => fireEvent.click(await page.findByRole('switch', { name }))

test('the row follows the choice on the web page, and stays where news says nothing of it', async () => {
  const page = await openPage('ProfilePrivacyPage')
  await page.findByText('公开')
  const tell = (data: object) => page.host.raise('action.to.webview', { action: 'broadcast_update_user_conf', data })
  tell({ profile_dist: 1 })
  await page.findByText('仅好友')
  // This news has nothing on `profile_dist`. Waiting for the switch to turn shows that it has
  // arrived, so the text checked afterwards is one that has lived through it.
  tell({ no_mb_search: 1 })
  await waitFor(() => expect(isOn(page, '不允许通过手机号搜索到我')).toBe('true'))
  expect(page.getByText('仅好友')).toBeTruthy()
})

test('a switch that the server refuses goes back, and says why', async () => {
  const page = await openPage('VisitorSettingsPage', {
    answer: (path, reply) => (path.includes('update_config') ? { result: 'error', error_msg: '暂时不能修改' } : reply),
  })
  await press(page, colleagues)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('暂时不能修改')
  expect(isOn(page, colleagues)).toBe('false')
  // The dialog hangs on `onSaved`, which comes after the awaited save, so a refusal must leave it
  // closed.
  expect(page.queryByText('已为你屏蔽')).toBeNull()
})

test('a switch whose state comes as text shows it', async () => {
  const page = await openPage('AccountSettings', {
    answer: (path, reply) => (path.includes('get_invisible_st') ? { result: 'ok', st: '1' } : reply),
  })
  await page.findByRole('switch', { name: '隐身访问他人主页' })
  expect(isOn(page, '隐身访问他人主页')).toBe('true')
})

test('what is switched on one page shows on the one below', async () => {
  const below = await openPage('VisitorSettingsPage')
  await below.findByRole('switch', { name: colleagues })
  fireEvent.click(below.getByText('找到我的方式'))
  await press(await below.openTop(), colleagues)
  await waitFor(() => expect(isOn(below, colleagues)).toBe('true'))
})

test('a switch that was turned back stays so, in whatever order the news arrives', async () => {
  const page = await openPage('ProfilePrivacyPage', { broadcasts: 'reversed' })
  await page.findByText('公开')
  // What was told first arrives last.
  page.host.raise('action.to.webview', { action: 'broadcast_update_user_conf', data: { profile_dist: 1 } })
  // One press turns the switch on and the next turns it off, so the later of the two broadcasts
  // carries the off state and, reversed, arrives before the earlier one.
  for (const state of ['true', 'false']) {
    await press(page, colleagues)
    await hostAnswers()
    expect(isOn(page, colleagues)).toBe(state)
    passTime(500)
  }
  // The news raised first arrives last, so once this text shows, the switch's own broadcasts are
  // in, and none may have turned it on again.
  await page.findByText('仅好友')
  expect(isOn(page, colleagues)).toBe('false')
})

test('who has no nickname gives one before the name is protected', async () => {
  const page = await openPage('VisitorSettingsPage', { account: 'newcomer' })
  await press(page, '实名保护')
  fireEvent.change(await page.findByPlaceholderText('输入昵称'), { target: { value: '一诺' } })
  expect(isOn(page, '实名保护')).toBe('false')
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(isOn(page, '实名保护')).toBe('true'))
})

test('the privacy page shows by which name others know the member', async () => {
  const page = await openPage('ProfilePrivacyPage')
  // A function, so that each wait reads the text anew and not once before the press.
  const others = () => page.getByText('其他人看到的').parentElement?.textContent
  await press(page, '实名保护')
  await waitFor(() => expect(others()).toContain('晚风'))
  expect(page.getByText('好友看到的').parentElement?.textContent).toContain('林晚')
  passTime(500)
  await press(page, '实名保护')
  await waitFor(() => expect(others()).toContain('林晚'))
})

// Each row gives a name for the case, the names that the server returns and the initial status,
// which `loadPrivacy` merely sends along to tracking.
test.each([
  ['a first nickname under review', { profile_nickname: '', sus_name: '一诺', mask_realname: 0 }, 0],
  ['a protection that is on', { profile_nickname: '晚风', mask_realname: 1 }, 1],
  ['the true name and no nickname', { profile_nickname: '', mask_realname: 0 }, 1],
])('the privacy page opened with %s decides nothing', async (_name, names, initial) => {
  const paths: string[] = []
  const page = await openPage('ProfilePrivacyPage', {
    answer(path, reply) {
      paths.push(path)
      if (path.includes('name_info')) return { ...(reply as object), ...names }
      return path.includes('initial_status') ? { result: 'ok', data: initial } : reply
    },
  })
  await page.findByText('实名保护')
  // Gives a request that should not be sent the time to show up; without the wait the empty list
  // would prove little.
  await hostAnswers()
  expect(paths.filter(path => path.includes('edit_user_name'))).toEqual([])
})

test('a nickname that the server reviews is not shown as what others see', async () => {
  const page = await openPage('ProfilePrivacyPage', { account: 'newcomer' })
  await press(page, '实名保护')
  fireEvent.change(await page.findByPlaceholderText('输入昵称'), { target: { value: '待审小王' } })
  fireEvent.click(page.getByText('保存'))
  await page.findByText(/“待审小王”审核中/)
  expect(isOn(page, '实名保护')).toBe('false')
  expect(page.getByText('其他人看到的').parentElement?.textContent).not.toContain('待审小王')
})

test('a protection whose answer was lost shows as the server has it', async () => {
  const page = await openPage('ProfilePrivacyPage', {
    // The request has arrived.
    answer: (path, reply) => (path.includes('edit_user_name') ? 'lost' : reply),
  })
  await press(page, '实名保护')
  await waitFor(() => expect(isOn(page, '实名保护')).toBe('true'))
})

test.each([
  ['AccountSettings', 'user/v3/get', '允许他人免费极速联系我'],
  ['VisitorSettingsPage', 'name_info', '实名保护'],
])('%s keeps the place of the switches that come late', async (screen, late, title) => {
  const page = await openPage(screen, {
    // The promise never settles, so the late reply stays out for the rest of the test.
    answer: (path, reply) => (path.includes(late) ? new Promise(() => {}) : reply),
  })
  page.getByText(title)
  expect(page.queryByRole('switch')).toBeNull()
})

test('a setting that did not come is not off: it is asked for again', async () => {
  let isDown = true
  const page = await openPage('AccountSettings', {
    answer: (path, reply) => (isDown && path.includes('get_openlink') ? { result: 'error' } : reply),
  })
  const retry = await page.findByText('重试')
  expect(page.queryByRole('switch', { name: '允许他人免费极速联系我' })).toBeNull()
  // The flag turns before the tap, so the second request gets the usual reply.
  isDown = false
  fireEvent.click(retry)
  await waitFor(() => expect(isOn(page, '允许他人免费极速联系我')).toBe('true'))
})

test('what a page changes in the usual settings is not usual from then on', async () => {
  startHost({ answer: () => ({ result: 'ok' }) })
  // Writes into the object that was handed out. The next fetch must still give 0, which fails if
  // the defaults are one shared object.
  Object.assign(await fetchUserConfig(), { no_mb_search: 1 })
  expect(await fetchUserConfig()).toMatchObject({ no_mb_search: 0 })
})

test('while a nickname is under review the name stays as it is', async () => {
  const page = await openPage('VisitorSettingsPage', { account: 'recruiter' })
  await press(page, '实名保护')
  await expect.poll(() => page.host.overlays.toast?.text).toContain('审核中')
  expect(isOn(page, '实名保护')).toBe('false')
})

test('two rows that are tapped one after the other are both seen again', async () => {
  const page = await openPage('HiddenPostsPage')
  await page.findByText('钱多多')
  const [first, second] = page.getAllByText('取消屏蔽')
  for (const button of [first, second]) fireEvent.click(button as Element)
  // Holds the two buttons themselves and asks whether they are still in the page, since a search
  // by text could find those of other rows.
  await waitFor(() => expect([first, second].some(button => button?.isConnected)).toBe(false))
})

test('one of each kind is seen again', async () => {
  const page = await openPage('HiddenPostsPage')
  const unblockFirst = async (name: string) => {
    await page.findByText(name)
    // The buttons carry the same text, so the row is picked by place: the first for 钱多多, the last
    // for another name.
    fireEvent.click(page.getAllByText('取消屏蔽').at(name === '钱多多' ? 0 : -1) as Element)
    await waitFor(() => expect(page.queryByText(name)).toBeNull())
  }
  await unblockFirst('钱多多')
  fireEvent.click(page.getByText('岗谈'))
  await unblockFirst('路过的产品狗')
  expect(page.getByText('冷萃不加冰')).toBeTruthy()
})

test('the tab that comes first is the chosen one', async () => {
  const page = await openPage('DefaultHomePage')
  fireEvent.click(await page.findByText('人脉圈'))
  await expect.poll(() => page.host.overlays.toast?.text).toContain('已设置')
})

test('who may see the jobs, in short', () => {
  // 11 matches an option, while 3 matches none and undefined is no choice at all; both fall back
  // to 公开.
  expect([11, 3, undefined].map(workContentLimit)).toEqual(['部分人', '公开', '公开'])
})

// The lines from here on hand over a way to open a page with a given `answer`, the same hook that
// the tests above use.
testDamagedReplies('privacy_config', answer => openPage('ProfilePrivacyPage', { answer }))
testDamagedReplies('name_info', answer => openPage('VisitorSettingsPage', { answer }))
testDamagedReplies('privacy_config', answer => openPage('ContactShield', { answer }))
testDamagedReplies('v3/get', answer => openPage('AccountSettings', { answer }))
testDamagedReplies('v3/get', answer => openPage('DefaultHomePage', { answer }))
testDamagedReplies('privacy_hide', answer => openPage('HiddenPostsPage', { answer }))
