/*
 * Drives the note page on a test host and checks what the member sees, what is sent and which
 * broadcasts go out. openNote opens the page above another one and returns helpers to write, tap
 * and read the state, so most tests are a few taps followed by polls. Polling is needed because
 * replies, toasts and closing come later than the tap. One test leaves the page out and calls the
 * two direct message requests themselves.
 */
import { openPage } from '@test/openPage'
import { startHost, type TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { DeviceEventEmitter } from 'react-native'
import { expect, test, vi } from 'vitest'
import { hearAll } from '@/core/events/broadcastOf'
import { directChatSent } from '@/core/events/directChatSent'
import { fromQuery } from '@/core/util/query'
import { addFriendRequestSent, fastContactSent } from '@/page/network/friendBroadcasts'
import { greetCandidate, sendFastContact } from '@/page/network/note/noteRequests'

/**
 * The request was made before and is named by taskid, so its note is sent on its own; in forced
 * below, the request still waits for the note.
 */
const attached = 'AddFriendPopup?u2=1012&taskid=7001'
const afterSearch = `${attached}&high_guide_scene=addfr_attach_success_search`
const forced = 'AddFriendPopup?u2=1101&need_attach_before_add_friend=1&search_value=供应链&extra=oops'

testDamagedReplies('add_friend_tag_list', answer => openPage(attached, { answer }))

interface SetUp extends TestSwitches {
  /** Replies in the place of the server's, by the end of their path. */
  replies?: Record<string, object>
}

/**
 * The keys are the names that the direct message test collects and compares, in the order in which
 * the broadcasts are heard.
 */
const told = { asked: addFriendRequestSent, greeted: directChatSent, contacted: fastContactSent }

/** The page below asks for other things. */
const sending = ['add_req_intent_msg', 'get_high_value_guide', 'init_req', 'send', 'send_v2', 'update_cache_intent_msg']

/** Opens the page and knows what it sends. */
async function openNote(target: string, { replies = {}, ...switches }: SetUp = {}) {
  const sent: [path: string, fields: Record<string, string>][] = []
  const below = await openPage('CoreChecks', {
    ...switches,
    // Takes the last part of the path as the name, so replies can be keyed by add_req_intent_msg
    // alone. The replies are looked up anew at each request, so a test may change them halfway.
    answer(path, reply) {
      const [address = '', query = ''] = path.split('?')
      const name = address.replace(/.*\//, '')
      // Recorded before the reply is chosen, so refused requests are in the list as well.
      if (sending.includes(name)) sent.push([name, fromQuery(query)])
      return replies[name] ?? reply
    },
  })
  below.host.open(target)
  const page = await below.openTop()
  // The name appears once the data is there, so from here on a test finds the tags and options of
  // the loaded page.
  await page.findByText(/^发送附言给 /)
  const input = () => page.getByLabelText('附言') as HTMLTextAreaElement
  const write = (text: string) => fireEvent.change(input(), { target: { value: text } })
  const tap = (text: string) => fireEvent.click(page.getByText(text))
  const toast = () => page.host.overlays.toast?.text
  // Looks for the page's own react_id and not for the front page, since an offer may open another
  // page above it.
  const isOpen = () => page.host.pages.pages.some(({ react_id }) => react_id === page.react_id)
  const paths = () => sent.map(([path]) => path)
  return { page, sent, paths, input, write, tap, toast, isOpen }
}

// The company is left out of the reply on purpose, and the position must still follow the text in
// its place.
test('something stands in the place of a company that is not known', async () => {
  const data = { uinfo: { name: '倪小鱼', position: '设计师' }, login_time_txt: '刚刚来过' }
  const { page } = await openNote(attached, { replies: { add_friend_tag_list: { result: 'ok', data } } })
  await page.findByText('刚刚来过 | 公司未填写·设计师')
})

test('a note has 1 to 50 characters, and is sent once however quickly it is tapped', async () => {
  const { page, write, tap, toast, paths, sent, isOpen } = await openNote(attached)
  tap('发送')
  await expect.poll(toast).toBe('附言不能为空')
  write('字'.repeat(51))
  tap('发送')
  await expect.poll(toast).toBe('输入的内容超出50字符')
  // Both notes were turned down before any request was made.
  expect(paths()).toEqual([])

  write('字'.repeat(50))
  tap('发送')
  // Comes before the first tap has its answer.
  tap('发送')
  await expect.poll(toast).toBe('附言已发送')
  expect(isOpen()).toBe(false)
  // The list must have exactly one entry, which is the proof that the second tap sent nothing.
  expect(sent).toMatchObject([['add_req_intent_msg', { taskid: '7001', have_intent_msg: 'true' }]])
  // Four taps make three records: the empty note, the long one and the first of the quick pair.
  expect(page.host.log.entries.filter(({ title }) => title === 'other.send_text')).toHaveLength(3)
})

test('an offer keeps the page open, and nothing can be sent again', async () => {
  const { page, write, tap, paths, isOpen } = await openNote(afterSearch)
  write('你好')
  tap('发送')
  fireEvent.click(await page.findByText('去开通'))
  // The membership page now lies on top, with the scene of the route as its fr.
  await expect.poll(() => page.host.pages.front?.target).toMatch(/uh_memlist\?fr=addfr_attach_success_search/)
  expect(page.queryByText('发送')).toBeNull()
  // The order is left open here; it matters just that both were asked.
  expect(paths()).toEqual(expect.arrayContaining(['add_req_intent_msg', 'get_high_value_guide']))
  tap('完成')
  await expect.poll(isOpen).toBe(false)
})

test.each<[string, string, SetUp, string]>([
  ['the server refuses it', '违规', {}, '附言包含违规内容，请修改'],
  ['no request is named', '你好', {}, '发送失败'],
])('a note that fails keeps its text: %s', async (_case, text, switches, reason) => {
  // The second case drops taskid, so there is no request to which the note could belong.
  const target = reason === '发送失败' ? 'AddFriendPopup?u2=1012' : afterSearch
  const { write, tap, toast, input, isOpen } = await openNote(target, switches)
  write(text)
  tap('发送')
  await expect.poll(toast).toBe(reason)
  expect(isOpen()).toBe(true)
  // The text must survive, so that the member can mend it and send again.
  expect(input().value).toBe(text)
})

test('an offer that cannot be asked for keeps no page open', async () => {
  // The note itself succeeds and just the question for the offer fails, so the page closes as if
  // there were no offer.
  const replies = { get_high_value_guide: { result: 'error', error_msg: '稍后再试' } }
  const { write, tap, toast, isOpen } = await openNote(afterSearch, { replies })
  write('你好')
  tap('发送')
  await expect.poll(toast).toBe('附言已发送')
  expect(isOpen()).toBe(false)
})

test('a mandatory note goes out within the friend request, and every page hears of that', async () => {
  const heard = vi.fn()
  const stop = addFriendRequestSent.hear(heard)
  const { page, write, tap, toast, sent, isOpen } = await openNote(forced)
  page.getByText('必填')
  write('你好')
  tap('发送')
  await expect.poll(isOpen).toBe(false)
  expect(toast()).toBe('好友申请发送成功')
  // Heard exactly once, and with the id as a number although the route carries it as text.
  await expect.poll(() => heard.mock.calls).toEqual([[1101]])
  // The note travels as intent_msg inside init_req, and the search words of the route go along as
  // acc. The cache is updated after that.
  expect(sent).toMatchObject([
    ['init_req', { u2: '1101', lv: '1', acc: '供应链', intent_msg: '你好' }],
    ['update_cache_intent_msg', { intent_msg: '你好' }],
  ])
  stop()
})

/**
 * The server turns the fast contact down for want of tickets.
 */
const noTickets = { send_v2: { result: 'error', ret: 0, error_code: 30101, error_msg: '券不足' } }

// The columns are the route, the switches, the toast, the requests in their order and the
// broadcasts. A direct message that fails does not hold back the rest: the note or the request
// still goes out, and the toast names both outcomes. In the greeting that costs too much, send is
// missing from the requests, so the shortage is noticed before anything is asked of the server.
test.each<[string, string, SetUp, string, string[], (keyof typeof told)[]]>([
  ['a fast contact', attached, {}, '发送极速联系成功', ['send_v2'], ['contacted']],
  [
    'a fast contact without tickets',
    afterSearch,
    { replies: noTickets },
    '附言发送成功；极速联系因余额不足发送失败',
    ['send_v2', 'add_req_intent_msg'],
    [],
  ],
  [
    'a greeting and a request',
    forced,
    { account: 'recruiter' },
    '好友申请发送成功',
    ['send', 'init_req', 'update_cache_intent_msg'],
    ['greeted', 'asked'],
  ],
  [
    'a greeting that costs too much',
    'AddFriendPopup?u2=1104&need_attach_before_add_friend=1',
    { account: 'recruiter' },
    '好友申请已发送；立即沟通余额不足，请联系管理员添加',
    ['init_req', 'update_cache_intent_msg'],
    ['asked'],
  ],
  [
    'a greeting that is refused',
    attached,
    {
      account: 'recruiter',
      replies: { send: { result: 'error', error_msg: '对方暂不接收' }, add_req_intent_msg: { result: 'ok' } },
    },
    '附言发送成功；对方暂不接收',
    ['send', 'add_req_intent_msg'],
    [],
  ],
])('a direct message: %s', async (_case, target, switches, outcome, requests, news) => {
  const heard: string[] = []
  const stop = hearAll(...Object.entries(told).map(([name, { hear }]) => hear(() => heard.push(name))))
  const { write, tap, toast, paths, isOpen } = await openNote(target, switches)
  write('你好')
  // The option's wording depends on the account, so the tap has to look for the right one.
  tap(switches.account === 'recruiter' ? '用立即沟通发送' : '用极速联系发送')
  tap('发送')
  await expect.poll(toast).toBe(outcome)
  await expect.poll(isOpen).toBe(false)
  // An exact list, so it also shows that no offer was asked for in the case that starts from
  // afterSearch.
  expect(paths()).toEqual(requests)
  await expect.poll(() => heard).toEqual(news)
  stop()
})

// Runs once with a complete host and once with one that lacks sendRequest, and expects the same
// error from both.
test.each([[[]], [['sendRequest']]])(
  'a server that is out of order has refused no direct message: %j',
  async without => {
    startHost({ mood: 'failing', without })
    const message = { u2: '1101', text: '你好' }
    for (const asked of [greetCandidate(message, {}, 1001), sendFastContact(message)]) {
      // The promise has to reject with the general message; a result that reads as a refusal would
      // let the caller go on as if the server had decided.
      await expect(asked).rejects.toMatchObject({ msg: '服务开小差了，请稍后再试' })
    }
  },
)

test('a request that fails after its direct message is tried again alone', async () => {
  // Kept in a variable because the test swaps the reply between the two taps.
  const replies: Record<string, object> = { init_req: { result: 'error', error_msg: '稍后再试' } }
  const { write, tap, toast, paths, isOpen } = await openNote(forced, { replies })
  write('你好')
  tap('用极速联系发送')
  tap('发送')
  await expect.poll(toast).toBe('发送失败')
  replies.init_req = { result: 'ok' }
  tap('发送')
  await expect.poll(isOpen).toBe(false)
  // send_v2 stands there once and init_req twice: the second tap repeats the failed request
  // without sending the direct message again.
  expect(paths()).toEqual(['send_v2', 'init_req', 'init_req', 'update_cache_intent_msg'])
})

test('going back asks before a written note is lost, by the phone’s own button too', async () => {
  const { page, write, isOpen } = await openNote(attached)
  write('你好')
  // Stands for the phone's own back button, which React Native reports under this event name.
  DeviceEventEmitter.emit('hardwareBackPress')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog' }])
  // The dialog only asks, so the page must still be there behind it.
  expect(isOpen()).toBe(true)

  // With the text gone there is nothing to lose, and the button in the title bar closes the page.
  write('')
  fireEvent.click(page.getByLabelText('返回'))
  await expect.poll(isOpen).toBe(false)
})
