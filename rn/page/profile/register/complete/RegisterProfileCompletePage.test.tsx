/*
 * Runs the sign-up against a test host, from the opening link to the closing of the page. The
 * helpers press by visible text, look at the page in front and play the part of the pages that
 * rows open. Most tests use a visitor who has a uid and a token but no login; one uses a signed-in
 * member. A page opened by the flow is rendered with openTop before the test goes on in it.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * The token and pf_title are given once in the first link. Later expectations look for them in the
 * links of the next pages, which shows that they are passed on.
 */
const token = 'uid=1002&register_token=newcomer-1002&continuous=1&pf_title=你的行业'
/** There is no login yet. */
const openNumber = (pageNumber: number, query = '', switches?: TestSwitches) =>
  openPage(`RegisterProfileCompletePage?pageNumber=${pageNumber}&${token}${query}`, { account: 'visitor', ...switches })

/**
 * A second passes on the test clock before the click, so that presses in a row are not taken for
 * one hasty double tap.
 */
const press = (page: OpenedPage, text: string) => {
  passTime(1000)
  fireEvent.click(page.getByText(text))
}
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * With no page in front this gives an empty object, so a waiting expectation fails and tries again
 * instead of throwing on undefined.
 */
const front = ({ host }: OpenedPage) => host.pages.front?.req.query ?? {}
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)

/** The page that a row opens answers, and closes. */
async function answer(page: OpenedPage, row: string, message: object) {
  // The page in front is noted before the press, since opening takes time. Only once another page
  // is in front is the message raised and that page closed; closing earlier would hit the page
  // under test. The last wait lets the answer settle.
  const { pages } = page.host
  const before = pages.front
  press(page, row)
  await waitFor(() => expect(pages.front).not.toBe(before))
  page.host.raise('action.to.webview', message)
  pages.close()
  await hostRests()
}
const named = (sug_type: string, data: string) => ({
  action: 'ProfileSearchSugChoose',
  data: { sug_type, text: data, data, cid: 301 },
})

// Walks through pages 1, 2 and 3 in one go, because each page depends on the link and the record
// that the one before leaves behind.
test('from the name to the industry: each page opens the next, and the last one completes the registration', async () => {
  const page = await openNumber(1, '&subMobile=13800010001')
  // The number has told the region.
  await page.findByText('浙江 杭州')
  const name = page.getByLabelText('真实姓名')
  fireEvent.change(name, { target: { value: 'Ada ' } })
  expect(name).toHaveProperty('value', 'Ada ')
  // The refused name comes first: the toast appears and the page has to stay open, so that the
  // name can be corrected and sent again.
  fireEvent.change(name, { target: { value: 'Ada 违规' } })
  fireEvent.click(page.getByLabelText('女'))
  press(page, '下一步')
  await waitFor(() => expect(toast(page)).toContain('不符合填写规范'))
  expect(isOpen(page)).toBe(true)
  fireEvent.change(name, { target: { value: 'Ada 周' } })
  // Two presses follow each other without waiting for the result of the first. Page 2 must still
  // come up with the token in its link.
  press(page, '下一步')
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '2', register_token: 'newcomer-1002' }))

  const second = await page.openTop()
  await second.findByText('公司')
  await answer(second, '公司', named('company', '北京鹿栈数据技术有限公司'))
  await answer(second, '职位', named('position', '产品经理'))
  // Going over to student and back must not lose the company entered before, so its name is looked
  // for again.
  press(second, '我是学生')
  await second.findByText('学校')
  press(second, '我已经工作了')
  await second.findByText('北京鹿栈数据技术有限公司')
  press(second, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '3', pf_title: '你的行业' }))

  const third = await page.openTop()
  await third.findByText('你的行业')
  // No industry is chosen yet, so the row of the direction must answer with a toast instead of a
  // picker.
  press(third, '所在方向')
  await waitFor(() => expect(toast(third)).toBe('请先选择行业'))
  // A path of two levels. The row shows the last one, so the test looks for 企业服务 and not for
  // IT互联网.
  const profession_id = [
    { code: '01', name: 'IT互联网', level: 1 },
    { code: '0101', name: '企业服务', level: 2 },
  ]
  const source = 'register_profile_complete'
  await answer(third, '所在行业', { action: 'profession/v2', source, profession_id })
  await third.findByText('企业服务')
  // People with that position have this direction.
  await third.findByText('产品')
  press(third, '完成注册')
  await waitFor(() => expect(toast(third)).toBe('注册成功'))
  await waitFor(() => expect(isOpen(third)).toBe(false))
})

// Nothing is submitted here: the name is only typed, then the page is closed while another covers
// it. Opening it again with uid 1002 brings the name back, and uid 1003 gets an empty field.
test('who leaves finds again what he entered, and another newcomer does not', async () => {
  const page = await openNumber(1)
  fireEvent.change(await page.findByLabelText('真实姓名'), { target: { value: '周一诺' } })
  page.host.open('NewPage')
  page.host.pages.closeCovered(page.react_id)
  await hostRests()
  const again = await openNumber(1)
  await waitFor(() => expect(again.getByLabelText('真实姓名')).toHaveProperty('value', '周一诺'))
  const other = await openPage('RegisterProfileCompletePage?pageNumber=1&uid=1003&register_token=newcomer-1003')
  expect(await other.findByLabelText('真实姓名')).toHaveProperty('value', '')
})

// Takes finishWithResult away from the host. The step from page 2 to page 3 must work all the same
// and keep the token.
test('an older host, which reads no results, is led to the next page', async () => {
  const page = await openNumber(2, '', { without: ['finishWithResult'] })
  await page.findByText('公司')
  await answer(page, '公司', named('company', '北京鹿栈数据技术有限公司'))
  await answer(page, '职位', named('position', '产品经理'))
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '3', register_token: 'newcomer-1002' }))
})

// The first letter is typed before the count, so the counted change goes from one non-empty name
// to a longer one. The region, the gender, the button and the page must not be among the
// components drawn.
test('a letter draws the row of the name alone', async () => {
  const page = await openNumber(1)
  const name = await page.findByLabelText('真实姓名')
  fireEvent.change(name, { target: { value: '周' } })
  const drawn = await countRenders(() => fireEvent.change(name, { target: { value: '周一' } }))
  expect(drawn).toMatchObject({ NameRow: 1 })
  expect(Object.keys(drawn)).not.toEqual(expect.arrayContaining([expect.stringMatching(/Region|Gender|Submit|Page/)]))
})

// The label 完成，去找同学 exists only for a student on the last page, so finding it to press already
// shows that page 3 is left out.
test('a student is through after the second page', async () => {
  const page = await openNumber(2, '&identityStyle=1')
  fireEvent.click(await page.findByLabelText('学生'))
  await answer(page, '学校', named('school', '临江大学'))
  await answer(page, '专业', named('department', '法学'))
  press(page, '完成，去找同学')
  await waitFor(() => expect(toast(page)).toBe('注册成功'))
})

// Opens page 4 without uid or token, as the account supplies the member. The education row is
// complete from the start, and each further row is completed in its own way: by the sheet, then by
// a message from the host.
test('a member who is signed in adds one thing more, or passes the page by', async () => {
  const page = await openPage('RegisterProfileCompletePage?pageNumber=4', { account: 'newcomer' })
  await page.findByText('教育经历已完善')
  press(page, '添加自我介绍')
  fireEvent.change(await page.findByLabelText('编辑个人简介'), { target: { value: '喜欢雨夜和旧书' } })
  press(page, '确定')
  await page.findByText('自我介绍已完善')
  // The host's record of the member is another one: what was written here stays.
  page.host.raise('action.to.webview', { action: 'User_Info_Changed', data: { id: 1002, headline: '' } })
  // Region and birthday together complete the personal row. The introduction is looked for again
  // afterwards, to show that neither message has wiped it.
  page.host.raise('action.to.webview', {
    action: 'merge_user_info',
    data: { ht_province: '浙江', ht_city: '绍兴', birthday: '1997-3-8' },
  })
  await page.findByText('个人资料已完善')
  page.getByText('自我介绍已完善')
  // There are unsaved changes by now, so skipping asks first, and the page finishes only after 放弃
  // is chosen.
  press(page, '跳过')
  await answerHost(page.host, '放弃')
  await waitFor(() => expect(page.host.log.entries.some(({ title }) => title === 'finishWithResult')).toBe(true))
})

// Each has a number that nobody has asked about.
let newcomer = 1002
// The number goes up before the link is built, so uid and token agree: the first run uses 1003
// with newcomer-1003.
testDamagedReplies('mobile_loc', answer => {
  newcomer += 1
  const route = `uid=${newcomer}&register_token=newcomer-${newcomer}&subMobile=13800010001`
  return openPage(`RegisterProfileCompletePage?pageNumber=1&${route}`, { account: 'visitor', answer })
})
