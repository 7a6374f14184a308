/*
 * Drives the card editor the way a member does and checks what can be seen: rows, colours, toasts,
 * dialogs and the pages still open. An answer function may replace a reply of the server or pass
 * on the one it is given. Where the card itself is saved or left, another page is opened below it
 * first, so that there is one to return to. The small tables near the end call the helpers for
 * places and first jobs directly.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { pickOnWheels } from '@test/pickOnWheels'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { isAfterFirstJob } from '@/page/profile/card/editor/firstWorkTime'
import { placeFromHost, wholePlace } from '@/page/profile/card/editor/places'

/**
 * Undefined while no toast is shown, so it can be polled with waitFor.
 */
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

/**
 * Needs the name input to be open or about to open. The card has a 保存 of its own, so the last one
 * found is pressed.
 */
async function writeName(card: OpenedPage, name: string) {
  fireEvent.change(await card.findByLabelText('姓名'), { target: { value: name } })
  fireEvent.click(card.getAllByText('保存').at(-1) as HTMLElement)
}

// The first name is refused by the check, which leaves the input open: writeName can run again
// without another tap on the row. The second name goes onto the card alone, and reaches the
// profile below only when the card is saved.
test('a changed name stands on the open profile', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  await profile.findAllByText('林晚')
  profile.host.open('EditBusinessCard?showHeadline=true')
  const card = await profile.openTop()
  // The route does not say that the name is protected, so the notice comes first and has to be
  // closed before there is an input.
  fireEvent.click(await card.findByRole('button', { name: /真实姓名.*林晚/ }))
  fireEvent.click(await card.findByText('知道了'))
  await writeName(card, '林 Wan')
  await waitFor(() => expect(toast(card)).toBe('姓名字段填写格式有误，请修改后提交～'))
  await writeName(card, '林小晚')
  await card.findByRole('button', { name: /真实姓名.*林小晚/ })
  expect(profile.queryByText('林小晚')).toBeNull()

  fireEvent.click(card.getByText('保存'))
  await profile.findAllByText('林小晚')
  // A saved card closes, which brings the profile to the front again.
  await waitFor(() => expect(profile.host.pages.front?.react_id).toBe(profile.react_id))
})

// The refused save must leave the draft as it is, and so must the host's event, which still
// carries the old name. As the draft is unsaved, going back then raises a dialog, and the page
// goes only after the answer.
test('what was typed outlives a refusal and news of the own record, and leaving asks', async () => {
  const below = await openPage('AccountSettings', {
    answer: (path, reply) =>
      path.includes('update_business_card') ? { result: 'error', error_msg: '稍后再试' } : reply,
  })
  // With profile_privacy_protect=1 the input opens without the notice.
  below.host.open('EditBusinessCard?showHeadline=true&profile_privacy_protect=1')
  const card = await below.openTop()
  fireEvent.click(await card.findByRole('button', { name: '真实姓名 林晚' }))
  await writeName(card, '林小晚')
  await card.findByText('林小晚')
  fireEvent.click(card.getByText('保存'))
  await waitFor(() => expect(toast(card)).toBe('稍后再试'))
  card.host.raise('action.to.webview', {
    action: 'User_Info_Changed',
    data: { id: 1001, realname: '林晚', email: 'a@b.cn' },
  })
  await card.findByText('林小晚')
  card.host.back()
  await waitFor(() => expect(card.host.overlays.shown.at(-1)).toMatchObject({ kind: 'dialog' }))
  await answerHost(card.host)
  await waitFor(() => expect(card.host.pages.pages.some(({ react_id }) => react_id === card.react_id)).toBe(false))
})

// The first rename is refused and its message is toasted. The second press of 保存 must send it
// again, with nothing typed in between, so two requests are expected in the end.
test('a nickname that could not follow the name does so with the next save', async () => {
  const sent: string[] = []
  const below = await openPage('AccountSettings', {
    answer(path, reply) {
      // A mask_realname of 1 spares the notice here, as the flag in the route does elsewhere.
      if (path.includes('/name_info')) return { result: 'ok', mask_realname: 1, profile_nickname: '林晚' }
      if (!path.includes('/edit_user_name')) return reply
      sent.push(path)
      return sent.length === 1 ? { result: 'error', error_msg: '稍后再试' } : { result: 'ok' }
    },
  })
  below.host.open('EditBusinessCard?showHeadline=true')
  const card = await below.openTop()
  await tap(card, '真实姓名 林晚')
  await writeName(card, '林小晚')
  await card.findByText('林小晚')
  fireEvent.click(card.getByText('保存'))
  await waitFor(() => expect(toast(card)).toBe('稍后再试'))
  passTime(1000)
  fireEvent.click(card.getByText('保存'))
  await waitFor(() => expect(toast(card)).toBe('保存成功'))
  expect(sent).toHaveLength(2)
})

// The reply to the save is held back until arrive is called, so the member can leave in between.
// One page is left before the reply and one must be left after it: the late success may show its
// toast, but must not close or open a page.
test('who has left while the card is saved is led nowhere', async () => {
  let arrive = () => {}
  const below = await openPage('AccountSettings', {
    answer(path, reply) {
      if (!path.includes('update_business_card')) return reply
      const { user } = reply as { user: object }
      // Studies are asked for next.
      return new Promise(resolve => (arrive = () => resolve({ result: 'ok', user: { ...user, education: [] } })))
    },
  })
  below.host.open('EditBusinessCard?showHeadline=true')
  const card = await below.openTop()
  await tap(card, '性别 女')
  await pickOnWheels(card, '性别', ['男'])
  await card.findByText('男')
  fireEvent.click(card.getByText('保存'))
  // arrive is an empty function until the request has come to answer, so the request must be on
  // its way before the member leaves.
  await hostRests()
  card.host.back()
  await answerHost(card.host, '放弃')
  await waitFor(() => expect(card.host.pages.pages).toHaveLength(1))
  arrive()
  await waitFor(() => expect(toast(card)).toBe('保存成功'))
  await hostRests()
  expect(card.host.pages.pages).toHaveLength(1)
})

/**
 * Moves the clock on before the tap, so that two taps in a row do not fall at the same moment for
 * code that goes by the time.
 */
async function tap(card: OpenedPage, name: string | RegExp) {
  passTime(1000)
  fireEvent.click(await card.findByRole('button', { name }))
}

// The route brings 2020-03, later than the earliest job in 2017-07, so the warning stands from the
// start. 2021-05 is asked about and taken back, 2022-05 is asked about and kept, and 2016-05 fits,
// so it is set without a question and clears the warning.
test('a first job that does not fit the others is asked about, and who is too young is refused', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true&showBirthday=true&first_work_time=2020-03')
  await card.findByText('晚于首份工作的开始时间')
  const choose = async (year: string) => {
    await tap(card, /^参加工作时间/)
    await pickOnWheels(card, '参加工作时间', [year, '5月'])
  }
  await choose('2021年')
  const asked = await answerHost(card.host, '返回修改')
  expect(asked).toMatchObject({ message: expect.stringContaining('(2017-07)不符') })
  await choose('2022年')
  await answerHost(card.host, '保存')
  await card.findByText('2022-05')
  await choose('2016年')
  await card.findByText('2016-05')
  expect(card.queryByText('晚于首份工作的开始时间')).toBeNull()

  await tap(card, /^生日/)
  // Who was born on 1 January seventeen years back is 17 on any day of this year, so the result
  // does not hang on the date of the run. The old birthday must still stand afterwards.
  await pickOnWheels(card, '生日', [`${new Date().getFullYear() - 17}年`, '1月', '1日'])
  await waitFor(() => expect(toast(card)).toMatch('18周岁'))
  card.getByText('1994-5-20')
})

// Counts only what is drawn from the choice to the new value. It fails when another row begins to
// read more of the card than it shows, or is handed new props each time.
test('a choice draws its own row', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true')
  await tap(card, '性别 女')
  const drawn = await countRenders(async () => {
    await pickOnWheels(card, '性别', ['男'])
    await card.findByText('男')
  })
  expect(drawn).toMatchObject({ CardCell: 1 })
})

// The doubt is answered once, in the address input. No answer is given after the save of the card,
// so a second question would keep the success toast from coming and fail the test.
test('what looks wrong is asked about once, where it was written', async () => {
  const below = await openPage('AccountSettings')
  below.host.open('EditBusinessCard?showHeadline=true')
  const card = await below.openTop()
  await tap(card, /^详细地址/)
  fireEvent.change(await screen.findByLabelText('详细地址'), { target: { value: '可疑大街' } })
  fireEvent.click(screen.getAllByText('保存').at(-1) as HTMLElement)
  await answerHost(card.host, '确认保存')
  await card.findByText('可疑大街')
  fireEvent.click(card.getByText('保存'))
  await waitFor(() => expect(toast(card)).toBe('保存成功'))
})

// The refused name is compared with the colour of an ordinary value in another row, not with a
// fixed one, so the test holds when the theme changes. The new name comes by the host's event, not
// by typing, and must lose the mark just the same.
test('a refused name is marked until another one stands there, also one from elsewhere', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true', {
    answer: (path, reply) =>
      path.includes('batch_check_field') ? { result: 'ok', data: [{ field_type: 'realname', level: 2 }] } : reply,
  })
  await card.findByText('林晚')
  const colourOf = (value: string) => getComputedStyle(card.getByText(value)).color
  const usual = colourOf('女')
  await waitFor(() => expect(colourOf('林晚')).not.toBe(usual))
  card.host.raise('action.to.webview', { action: 'User_Info_Changed', data: { id: 1001, realname: '林小晚' } })
  await card.findByText('林小晚')
  expect(colourOf('林小晚')).toBe(usual)
})

// The address is only a draft on the card, while the title is saved by a page of its own. When the
// new title arrives, the draft beside it must not be lost. A refused title keeps its page open, so
// the same input can be used again.
test('a title that was saved stands on the card, beside what was typed there', async () => {
  const card = await openPage('EditBusinessCard?showHeadline=true')
  await tap(card, /^详细地址/)
  fireEvent.change(await screen.findByLabelText('详细地址'), { target: { value: '盐仓巷 3 号' } })
  fireEvent.click(screen.getAllByText('保存').at(-1) as HTMLElement)
  await card.findByText('盐仓巷 3 号')
  await tap(card, /^自定义头衔/)
  const page = await card.openTop()
  const input = await page.findByDisplayValue('盐粒音画·产品经理')
  fireEvent.change(input, { target: { value: '违规头衔' } })
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(toast(card)).toMatch('不符合填写规范'))
  fireEvent.change(input, { target: { value: '把需求写短的人' } })
  fireEvent.click(page.getByText('保存'))
  await card.findByText('把需求写短的人')
  card.getByText('盐仓巷 3 号')
})

const hangzhou = { country_region: '中国', province: '浙江', city: '杭州' }

// Each line holds the host's answer, the place before and the place expected, where undefined
// means that there is nothing to take over. The answer names no country, so 中国 is filled in; that
// is why the same province and city still count as a change when the country before was 日本. Empty,
// partial and unreadable answers change nothing.
test.each([
  ['{"province":"上海","city":"上海"}', hangzhou, { country_region: '中国', province: '上海', city: '上海' }],
  ['{"province":"浙江","city":"杭州"}', hangzhou, undefined],
  ['{"province":"浙江","city":"杭州"}', { ...hangzhou, country_region: '日本' }, hangzhou],
  ['{"province":"","city":""}', hangzhou, undefined],
  ['{"province":"浙江"}', {}, undefined],
  ['浙江-杭州', {}, undefined],
])('the host answers %s to %j', (answer, before, place) => {
  expect(placeFromHost(answer, before)).toEqual(place)
})

// An empty province and city are filled with the name of the country.
test('a country without provinces is its own', () => {
  const place = { country_region: '新加坡', province: '新加坡', city: '新加坡' }
  expect(wholePlace({ country_region: '新加坡', province: '', city: '' })).toEqual(place)
})

test.each([
  ['2015-06', false],
  ['2016-03', false],
  ['2016-5', true],
  ['', false],
])('with a first job in March 2016, %s is later: %s', (month, isLater) => {
  // Jobs give their start as a text or as year and month numbers, and an empty one is passed over.
  // The earliest here is March 2016: 2016-03 is not later than itself, while 2016-5 is, also
  // without a leading zero.
  const work_exp = [{ start_date: '2018-1' }, { start: 2016, start_month: 3 }, { start_date: '' }]
  expect(isAfterFirstJob({ work_exp }, month)).toBe(isLater)
  // With this profession2 no month counts as later, not even 2016-5, and the same goes for a card
  // without jobs.
  expect(isAfterFirstJob({ work_exp, profession2: [[{ code: '19' }]] }, month)).toBe(false)
  expect(isAfterFirstJob({}, month)).toBe(false)
})

// The month in the route makes FirstWorkTimeCell send its request too, so that reply can be
// damaged as well.
testDamagedReplies(answer => openPage('EditBusinessCard?showHeadline=true&first_work_time=2020-03', { answer }))
