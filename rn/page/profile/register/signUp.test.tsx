/*
 * Walks through the sign-up steps as a newcomer would, against a simulated host and server. Each
 * test opens a step, taps and types by the visible Chinese texts, and then looks at the host: its
 * toast, its front page and how many pages are open. Choices made on other pages are raised as
 * host events. Answers from the server are replaced per test through the answer switch, which gets
 * the path and the usual reply.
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
 * The switches are spread last, so a test may also replace the account.
 */
const openStep = (pageNumber: number, switches?: TestSwitches) =>
  openPage(`RegisterV7?pageNumber=${pageNumber}&uid=1002`, { account: 'newcomer', ...switches })
/**
 * The clock moves on by a second before each tap, so two presses in a row do not fall on the same
 * moment.
 */
const press = (page: OpenedPage, text: string) => {
  passTime(1000)
  fireEvent.click(page.getByText(text))
}
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const front = ({ host }: OpenedPage) => host.pages.front?.req.query
/**
 * Raises the event by which a suggestion page reports its choice; sug_type says which field it is
 * for.
 */
const choose = (page: OpenedPage, sug_type: string, fields: object) =>
  page.host.raise('action.to.webview', { action: 'ProfileSearchSugChoose', data: { sug_type, ...fields } })

/**
 * The button holds a second image besides the face, so the face is found by 'mask' in its address.
 * Undefined while there is none.
 */
const face = (page: OpenedPage) =>
  [...page.getByLabelText('上传头像').querySelectorAll('img')].map(({ src }) => src).find(src => src.includes('mask'))

test('a newcomer tries pictures in turn, is refused a taken name, and goes on once', async () => {
  const avatars = ['a', 'b', 'c'].map(name => `/api/pictures/mask/${name}.svg`)
  const page = await openStep(1, {
    answer: (path, reply) => (path.includes('random_avatars') ? { result: 'ok', avatars } : reply),
  })
  const shown: (string | undefined)[] = []
  // Four taps for three pictures show that the row starts again at the first. Each tap waits for
  // the face to change, or the next one would read the old picture.
  for (let tap = 0; tap < 4; tap++) {
    const before = face(page)
    press(page, '换一换')
    await waitFor(() => expect(face(page)).not.toBe(before))
    // The address ends in '.svg', four characters, so the fifth from the end is the letter: 'a'
    // for '/api/pictures/mask/a.svg'.
    shown.push(face(page)?.at(-5))
  }
  expect(shown).toEqual(['a', 'b', 'c', 'a'])

  const name = page.getByLabelText('昵称')
  fireEvent.change(name, { target: { value: '水豚' } })
  press(page, '下一步')
  await page.findByText('*本昵称已存在, 请重新输入')
  // The refused name keeps the newcomer on page 1.
  expect(front(page)).toMatchObject({ pageNumber: '1' })

  fireEvent.change(name, { target: { value: '雨夜书店' } })
  // getByText throws when nothing matches, so this line is itself a check that the hint about
  // length is there right after the change.
  page.getByText('支持4-20个字符的中英文，数字组合')
  press(page, '下一步')
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '2', uid: '1002' }))
  // Pressed twice, yet one page is open at the end: the first step has closed and the next was not
  // opened twice.
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(1))
})

/** The picture, and the sign that it can be another one. */
const hasFace = (page: OpenedPage) =>
  waitFor(() => expect(page.getByLabelText('上传头像').querySelectorAll('img')).toHaveLength(2))

test('without pictures to offer the old one stays', async () => {
  const page = await openStep(1, {
    answer: (path, reply) => (path.includes('random_avatars') ? { result: 'ok', avatars: [] } : reply),
  })
  // The first picture has to be there before the tap, or the count of two below would not show
  // that it was kept.
  await hasFace(page)
  press(page, '换一换')
  await waitFor(() => expect(toast(page)).toBe('设置失败，请检查网络后重试'))
  expect(page.getByLabelText('上传头像').querySelectorAll('img')).toHaveLength(2)
})

test('a name under review takes no letter, and does not keep the newcomer', async () => {
  const gossip_info = { nickname: { nickname: '水豚', status: 2 }, avatar: { avatar_url: '/api/pictures/mask/1.svg' } }
  // Replaced once the page asks for the identity. Calling it then lets the held reply through;
  // before that it does nothing.
  let arrive = () => {}
  const page = await openStep(1, {
    answer: (path, reply) =>
      path.includes('get_community_identity_info')
        ? new Promise(resolve => (arrive = () => resolve({ result: 'ok', gossip_info })))
        : reply,
  })
  // Gives the page time to send its request, since arrive has no reply to release until then.
  await hostRests()
  // It could not be changed any more, were it refused.
  fireEvent.change(page.getByLabelText('昵称'), { target: { value: '雨夜书店' } })
  arrive()
  fireEvent.click(await page.findByLabelText('昵称审核中'))
  // The late reply wins over the name typed meanwhile: the field goes back to the one being
  // checked.
  expect(page.getByLabelText('昵称')).toHaveProperty('value', '水豚')
  await waitFor(() => expect(toast(page)).toBe('已在审核中，请先继续完成注册吧'))
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '2' }))
})

test('a refusal without a reason is told all the same, and nothing is lost', async () => {
  // The reply carries no text of its own, so the general message has to appear.
  const page = await openStep(1, {
    answer: (path, reply) => (path.includes('update_community_identity_info') ? { result: 'error' } : reply),
  })
  await hasFace(page)
  const name = page.getByLabelText('昵称')
  fireEvent.change(name, { target: { value: '雨夜书店' } })
  press(page, '下一步')
  await waitFor(() => expect(toast(page)).toBe('设置失败，请检查网络后重试'))
  expect(name).toHaveProperty('value', '雨夜书店')
})

test('an older host, which reads no results, is led to the next step', async () => {
  // Without finishWithResult, endStep opens the link to the next page itself before it finishes
  // the step.
  const page = await openStep(1, { without: ['finishWithResult'] })
  // Looking around first is not offered on such a host.
  expect(page.queryByText('先逛逛')).toBeNull()
  await hasFace(page)
  fireEvent.change(page.getByLabelText('昵称'), { target: { value: '雨夜书店' } })
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '2' }))
})

test('who looks around first sees the jobs for visitors', async () => {
  const page = await openStep(1)
  press(page, '先逛逛')
  press(page, '先逛逛')
  await waitFor(() => expect(page.host.pages.front?.target).toBe('JobDetailSlideList'))
  // Two taps still leave a single page open, so leaving the sign-up happens once.
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(1))
})

test('a career is filled in, kept on the phone, refused, and handed over', async () => {
  const page = await openStep(2)
  press(page, '下一步')
  // Pressing on with an empty page marks three fields as required.
  expect(await page.findAllByText('*必填')).toHaveLength(3)

  choose(page, 'company', { id: 301, data: '北京鹿栈数据技术有限公司' })
  await page.findByText('IT互联网等多个行业')
  // One that is known by a single level, and one of which nothing is known.
  choose(page, 'company', { data: '青梅传媒' })
  await page.findByText('文化传媒')
  // The industry of the company before must vanish, or it would be shown for one it does not
  // belong to.
  choose(page, 'company', { data: '无名小店' })
  await waitFor(() => expect(page.queryByText('文化传媒')).toBeNull())
  choose(page, 'company', { id: 301, data: '北京鹿栈数据技术有限公司' })
  await page.findByText('IT互联网等多个行业')
  // This position is the one the host refuses further down, after the page's own check has let it
  // pass.
  choose(page, 'position', { data: '违规' })
  await page.findByText('违规')
  // A broadcast without a position_type comes first and must do no harm; the one after it sets the
  // type.
  page.host.raise('action.to.webview', { action: 'broadcast_position_type', data: {} })
  page.host.raise('action.to.webview', {
    action: 'broadcast_position_type',
    data: { position_type: { code: '1', name: '产品经理类' } },
  })
  await page.findByText('产品经理类')
  fireEvent.click(page.getByLabelText('首次工作时间 请选择'))
  // Throws until a picker is on show, so waitFor tries again; afterwards its kind is certain and
  // onPick can be used.
  const wheels = await waitFor(() => {
    const [shown] = page.host.overlays.shown
    if (shown?.kind !== 'picker') throw new Error('No picker')
    return shown
  })
  // The picker is closed first and its choice is handed over in the callback, with the year and
  // the month as two entries.
  page.host.overlays.close(wheels, () => wheels.onPick(wheels.places, ['2020年', '3月']))
  // The date was the last required field, so no mark is left.
  await waitFor(() => expect(page.queryAllByText('*必填')).toHaveLength(0))

  // The host tells why.
  press(page, '下一步')
  await waitFor(() => expect(toast(page)).toContain('不符合填写规范'))
  expect(front(page)).toMatchObject({ pageNumber: '2' })

  // Another identity has fields of its own, and the phone keeps all.
  fireEvent.click(page.getByLabelText('学生'))
  await page.findByText('学校名称')
  // Waits for the page to come to rest before the step is opened anew, as the second page must
  // find what the first one kept.
  await hostRests()
  const again = await openStep(2)
  // Opens on the student's fields without another tap, so the chosen identity was kept too.
  await again.findByText('学校名称')
  fireEvent.click(again.getByLabelText('在职'))
  // The job fields outlived both the change of identity and the second opening.
  await again.findByText('IT互联网等多个行业')
  // Replacing the refused position is enough for the host to accept the rest.
  choose(again, 'position', { data: '产品经理' })
  await again.findByText('产品经理')
  press(again, '下一步')
  await waitFor(() => expect(front(again)).toMatchObject({ pageNumber: '3' }))
})

test('on iOS the host puts the next step above', async () => {
  const page = await openStep(2, { platform: 'ios' })
  fireEvent.click(page.getByLabelText('学生'))
  // The choices are raised in the order written here, so the end date on screen means the others
  // have been sent too.
  for (const [type, data] of Object.entries({
    school: '临江大学',
    department: '法学',
    degree: 1,
    start_date: '2021-9',
    end_date: '2025-6',
  }))
    choose(page, type, { data })
  await page.findByText('2025-6')
  const drawn = await countRenders(async () => {
    choose(page, 'department', { data: '金融学' })
    await page.findByText('金融学')
  })
  // Changing one field draws one row again; a larger number would mean the other rows are drawn
  // along with it.
  expect(drawn.FormPickRow).toBe(1)
  // June 2019 lies before the start in September 2021, so the step is held back until the date is
  // put right.
  choose(page, 'end_date', { data: '2019-6' })
  await page.findByText('2019-6')
  press(page, '下一步')
  await waitFor(() => expect(toast(page)).toBe('毕业时间不能早于入学时间'))
  choose(page, 'end_date', { data: '2025-6' })
  await page.findByText('2025-6')
  press(page, '下一步')
  await waitFor(() => expect(front(page)).toMatchObject({ pageNumber: '3' }))
  // The finished step stays open below the new one, which makes two pages.
  expect(page.host.pages.pages).toHaveLength(2)
})

test('a true name that was typed is not left without a question, and goes out once', async () => {
  // A page below the step gives the way back somewhere to lead, and is the one expected to remain
  // at the end.
  const below = await openPage('AccountSettings', { account: 'newcomer' })
  below.host.open('RegisterV7?pageNumber=3&uid=1002')
  const page = await below.openTop()
  const name = await page.findByDisplayValue('周一诺')
  fireEvent.change(name, { target: { value: '周小诺' } })
  fireEvent.click(page.getByLabelText('返回'))
  // Cancelling the question keeps the page open with the typed name.
  await answerHost(page.host, '取消')
  expect(name).toHaveProperty('value', '周小诺')
  press(page, '下一步')
  press(page, '下一步')
  // After two presses the step is gone and the page below is still there.
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(1))
})

// Hands the shared checks a way to open the first step with replies of their own making.
testDamagedReplies(answer => openStep(1, { answer }))
