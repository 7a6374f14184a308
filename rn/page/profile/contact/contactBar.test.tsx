/*
 * Opens whole profile pages against a simulated host and checks which buttons the bar offers and
 * what they lead to. Small helpers read the bar, choose from the host's sheets and dialogs, and
 * read its toast, each waiting until the state is reached. The cases cover the relations between
 * viewer and member, changes that must reach other open pages, hasty or repeated taps, the folded
 * layouts and damaged replies. The ids stand for members in a certain relation, so a test depends
 * on the data behind its id.
 */
import { holdTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'

const profileOf = (id: number, more = '') => `ContactDetail?uid=${id}&dstu=${id}${more}`

const reach = ['打电话', '联系方式']
/**
 * A label missing from these two lists is not noticed by offers. A new button of the bar has to be
 * added here, or the tests pass without seeing it.
 */
const talk = ['忽略', '通过好友申请', '极速联系', '加好友', '已申请好友', '发消息', '继续沟通', '立即沟通']

/** What the bar offers, from the left. */
const offers = ({ queryByText }: OpenedPage) => [...reach, ...talk].filter(text => queryByText(text))

const shows = (page: OpenedPage, ...texts: string[]) => waitFor(() => expect(offers(page)).toEqual(texts))

/** Chooses an entry of the host's sheet or dialog. */
const choose = ({ host: { overlays } }: OpenedPage, text: string) =>
  waitFor(() => {
    // Only the overlay shown last is searched. Any other kind than a sheet or a dialog gives no
    // choices.
    const shown = overlays.shown.at(-1)
    const choices = shown?.kind === 'sheet' ? shown.options : shown?.kind === 'dialog' ? shown.buttons : []
    const choice = choices.find(choice => choice.text === text)
    // Throwing makes waitFor try again, so the helper also waits for an overlay that has yet to
    // appear.
    if (!shown || !choice) throw new Error(`No ${text}`)
    overlays.close(shown, choice.onPress)
  })

const says = ({ host }: OpenedPage, text: string) => waitFor(() => expect(host.overlays.toast?.text).toBe(text))

// The last two rows use the stranger 1020 again: the route alone changes the buttons, and
// newDCRecent=1 turns 立即沟通 into 继续沟通.
test.each<[string, number, string, string[]]>([
  ['a friend', 1005, '', ['打电话', '联系方式', '发消息']],
  ['a stranger', 1020, '', ['打电话', '极速联系', '加好友']],
  ['somebody who was asked', 1012, '', ['打电话', '极速联系', '已申请好友']],
  ['somebody who has asked', 1011, '', ['打电话', '忽略', '通过好友申请']],
  ['somebody who was written to', 1018, '', ['打电话', '继续沟通']],
  ['a candidate', 1020, '&newDirectChatType=new_direct_chat', ['打电话', '立即沟通']],
  [
    'a candidate with whom there is a chat',
    1020,
    '&newDirectChatType=new_direct_chat&newDCRecent=1',
    ['打电话', '继续沟通'],
  ],
])('the bar says what stands between the member and %s', async (_, id, more, texts) => {
  await shows(await openPage(profileOf(id, more)), ...texts)
})

test.each([
  ['the own profile', profileOf(1001)],
  ['its preview', profileOf(1001, '&isPreviewingMyPublicProfile=true')],
  ['a page of the encyclopedia', profileOf(1901)],
])('%s has no bar', async (_, target) => {
  const asked: string[] = []
  // push returns the new length, which is at least 1, so the expression notes the path and still
  // passes the reply on unchanged.
  const page = await openPage(target, { answer: (path, reply) => asked.push(path) && reply })
  // An empty bar proves something only after the page has loaded. The test waits for the relation
  // request and the picture before it looks for buttons.
  await waitFor(() => expect(asked.some(path => path.includes('/contact/other/'))).toBe(true))
  await page.findAllByLabelText('头像')
  expect(offers(page)).toEqual([])
  // Without a bar, neither the call status nor the fold may be asked for.
  expect(asked.filter(path => /virtual_phone|profile_contact_fold/.test(path))).toEqual([])
})

test('a stranger: from the post to its author, who is asked to be a friend on every open page', async () => {
  const post = await openPage('FeedDetailPage?id=51301')
  fireEvent.click((await post.findAllByText('马跃进'))[0] as Element)
  const first = await post.openTop()
  await shows(first, '打电话', '极速联系', '加好友')

  // A second page is opened above the first, and the tap happens there. The last check shows that
  // the page underneath changes too.
  post.host.open(profileOf(1023))
  const second = await first.openTop()
  fireEvent.click(await second.findByText('加好友'))
  await shows(second, '打电话', '极速联系', '已申请好友')
  await shows(first, '打电话', '极速联系', '已申请好友')
})

test('what is told while the relation is asked for does not hide what the answer brings', async () => {
  // Holds the functions that release the delayed replies, in the order in which the requests came.
  const late: (() => void)[] = []
  let isSlow = false
  const page = await openPage(profileOf(1020), {
    answer: (path, reply) =>
      isSlow && path.includes('/contact/other/') ? new Promise(resolve => late.push(() => resolve(reply))) : reply,
  })
  const ask = await page.findByText('加好友')
  // Set only after the button has appeared, so the first load is not held back and just the
  // requests after the tap are.
  isSlow = true
  fireEvent.click(ask)
  await waitFor(() => expect(late).toHaveLength(1))
  // Sent while the first reply is still open, this brings about a second request. Both are then
  // released, and the bar must show the asked state.
  act(() => cueFollowChanged.send({ cue_id: 1020, followed: 1 }))
  await waitFor(() => expect(late).toHaveLength(2))
  for (const answer of late) answer()
  await shows(page, '打电话', '极速联系', '已申请好友')
})

test('a friend: called with the last coupon, his address copied, and a friend no more', async () => {
  const page = await openPage(profileOf(1005))
  fireEvent.click(await page.findByText('打电话'))
  await choose(page, '确定')
  await waitFor(() => expect(page.host.pages.front?.target).toContain('vornkelto://virtualphone'))
  page.host.pages.close(page.host.pages.front?.react_id ?? '')
  // A tap in haste counts for nothing.
  await waitFor(
    () => {
      // The tap is inside waitFor and so is repeated, 400 ms apart, until the toast appears. A
      // single tap right after the first call could be swallowed.
      fireEvent.click(page.getByText('打电话'))
      expect(page.host.overlays.toast?.text).toBe('电话沟通券已用完，可在会员中心领取')
    },
    { interval: 400 },
  )

  fireEvent.click(page.getByText('联系方式'))
  await choose(page, '复制邮箱')
  await says(page, '已复制')

  fireEvent.click(page.getByLabelText('更多'))
  fireEvent.click(await page.findByText('解除好友'))
  await choose(page, '确定')
  // After the friendship ends, 联系方式 and 发消息 must be gone and the stranger's buttons back, without
  // opening the page again.
  await shows(page, '打电话', '极速联系', '加好友')
})

test('a request is accepted or ignored, and the phone number follows once both agree', async () => {
  const asking = await openPage(profileOf(1011))
  fireEvent.click(await asking.findByText('通过好友申请'))
  await shows(asking, '打电话', '联系方式', '发消息')

  const ignored = await openPage(profileOf(1011))
  fireEvent.click(await ignored.findByText('忽略'))
  await shows(ignored, '打电话', '极速联系', '加好友')

  const friend = await openPage(profileOf(1016))
  const agree = await friend.findByText('同意')
  // Two taps in a row must lead to a single request, which the count of complete_task entries
  // checks below.
  fireEvent.click(agree)
  fireEvent.click(agree)
  await choose(friend, '确定')
  await waitFor(() => expect(friend.queryByText('同意')).toBeNull())
  expect(friend.host.log.entries.filter(({ title }) => title.includes('complete_task'))).toHaveLength(1)
  // The number comes with the profile, which is asked for anew.
  const stored = () => friend.host.log.entries.filter(({ title }) => title === 'store_contactcard')
  // One entry comes from the first load and the second from the load after the exchange. Polling
  // is needed because the second arrives later.
  await expect.poll(stored).toHaveLength(2)
  fireEvent.click(friend.getByText('联系方式'))
  await choose(friend, '拨打手机')
})

test.each([
  [1011, '通过好友申请', 'verify_req'],
  [1016, '同意', 'complete_task'],
])('the profile of %i: a finger that was on its way when 「%s」 came up agrees to nothing', async (id, text, path) => {
  // Time is held so that the tap falls right after the button has appeared. The hold must begin
  // before the page opens.
  holdTime()
  const page = await openPage(profileOf(id))
  const button = await page.findByText(text)
  tapAt(button)
  // Lets the host's answers through, so that an effect of the tap would have shown by the time of
  // the checks.
  await hostAnswers()
  expect(page.host.overlays.shown).toEqual([])
  expect(page.host.log.entries.filter(({ title }) => title.includes(path))).toEqual([])
  // getByText throws if nothing is found, so this line checks that the button is still there.
  page.getByText(text)
})

test('a friend who was asked for the phone number: the way to it says that it has to wait', async () => {
  const page = await openPage(profileOf(1039))
  fireEvent.click(await page.findByText('联系方式'))
  await choose(page, '手机号交换中')
  await says(page, '申请已发出，请等待对方同意')
})

test('who has not filled in the own card does that before writing to a stranger', async () => {
  const page = await openPage(profileOf(1020), { account: 'newcomer' })
  fireEvent.click(await page.findByText('极速联系'))
  await choose(page, '立即完善')
  await expect.poll(() => JSON.stringify(page.host.pages.front)).toContain('ContactDetailNew_gotoCreateContact')
})

test('a first message changes the bar of its receiver alone', async () => {
  const page = await openPage(profileOf(1020))
  await shows(page, '打电话', '极速联系', '加好友')
  const send = (uid: number) =>
    page.host.raise('action.to.webview', { action: 'new_direct_chat_send_success', data: { uid } })
  // The message to 1021 goes first and must not count for this page. The one to 1020 then changes
  // the bar.
  send(1021)
  send(1020)
  await shows(page, '打电话', '继续沟通')
})

// The second text tells the dialogs apart: 虚拟电话联系 is a row of ContactDialog, while 隐藏真实手机号 comes
// from HiddenPhoneNotice inside ProfileContactDialog.
test.each([
  ['1', '虚拟电话联系'],
  ['2', '隐藏真实手机号'],
] as const)('folded contact ways (%s) open a dialog of all', async (profile_contact_fold, text) => {
  const page = await openPage(profileOf(1005), { profile_contact_fold })
  // The bar is read before the dialog opens, because ProfileContactDialog has a row 打电话 of its own
  // that offers would find as well.
  await waitFor(() => expect(offers(page)).toEqual(['联系方式', '发消息']))
  fireEvent.click(page.getByText('联系方式'))
  await page.findByText(text)
  expect(page.getByText('13800001005')).toBeTruthy()
})

// The two replies on which the bar depends are damaged in turn, each with a member whose bar needs
// them: a friend with a call button, and somebody who has asked.
testDamagedReplies('/virtual_phone/btn_status', answer => openPage(profileOf(1005), { answer }))
testDamagedReplies('/contact/other', answer => openPage(profileOf(1011), { answer }))

test('whoever comes from a job begins a talk about it, and goes on with it after that', async () => {
  const asked: string[] = []
  const page = await openPage(
    profileOf(1020, '&career_mem_job_detail_dc=1&jobDetailDirectType=2&ejid=job-62001&uid2=1020'),
    { answer: (path, reply) => asked.push(path) && reply },
  )
  fireEvent.click(await page.findByText('立即沟通'))
  await waitFor(() => expect(page.host.pages.front?.target).toContain('messagebox'))
  await page.findByText('继续沟通')
  // Exactly one request may begin a talk. The changed label 继续沟通 above shows that the page has
  // taken note of it.
  expect(asked.filter(path => path.includes('direct_chat'))).toHaveLength(1)
})
