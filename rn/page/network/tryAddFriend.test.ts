/*
 * Tests tryAddFriend from the first check to its outcome on a simulated host. setUp starts the
 * host with chosen replies and gathers what is asked, told, shown and logged; each test then calls
 * ask and compares these. Each test ends with stop, which takes its listener off the broadcast
 * shared by them all.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { fromQuery } from '@/core/util/query'
import { type AddFriendOptions, JUMP_TO_FRIEND_TAG_LIST } from '@/page/network/AddFriendOptions'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'
import { tryAddFriend } from '@/page/network/tryAddFriend'

/** Asks somebody on a host whose server answers the first request so. */
function setUp(preCheck: object = {}, sendReply?: object, switches?: TestSwitches) {
  // Only requests to contact addresses, in the order they were made, each by the last part of its
  // path.
  const asked: [path: string, fields: Record<string, string>][] = []
  const host = startHost({
    ...switches,
    answer(path, reply) {
      const [address = '', query = ''] = path.split('?')
      if (address.includes('/contact/')) asked.push([address.replace(/.*\//, ''), fromQuery(query)])
      // The given fields come last, so a result among them replaces the "ok" and makes the check
      // itself fail.
      if (address.endsWith('pre_init_req')) return { result: 'ok', ...preCheck }
      return sendReply && address.endsWith('/init_req') ? sendReply : reply
    },
  })
  const heard = vi.fn()
  // The dialog is passed as undefined so that the default one is used and its buttons can be found
  // on the host.
  const ask = (options?: AddFriendOptions, from?: string, extra?: { sid?: string }) =>
    tryAddFriend('', currentPage.auth_info, AppConfig, 1001, 1005, from, options, undefined, extra)
  const stop = addFriendRequestSent.hear(heard)
  const paths = () => asked.map(([path]) => path)
  const toast = () => host.overlays.toast?.text
  const named = (name: string) => host.log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)
  return { host, asked, paths, heard, ask, stop, toast, named }
}

/**
 * Throws while no dialog is up, which lets vi.waitFor try again until there is one. The test of
 * its kind also tells the compiler that it has buttons and a message.
 */
const dialogOf = ({ host }: ReturnType<typeof setUp>) => {
  const [dialog] = host.overlays.shown
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  return dialog
}

test('a request is checked, sent and told to every page', async () => {
  const { ask, asked, heard, toast, host, stop } = setUp()
  expect(await ask(undefined, 'still', { sid: 's1' })).toBe('success')
  expect(asked).toMatchObject([
    ['pre_init_req', { u2: '1005', from: 'still' }],
    ['init_req', { u2: '1005', lv: '1', from: 'still', sid: 's1', gen_ign_req: '1', have_intent_msg: 'false' }],
  ])
  // The broadcast and the toast may follow the answer, so both are waited for.
  await vi.waitFor(() => expect(heard.mock.calls).toEqual([[1005]]))
  await vi.waitFor(() => expect(toast()).toBe('申请成功,等待对方通过'))
  expect(host.overlays.progress).toBeUndefined()
  stop()
})

// The text "0" passes as well, because the refusal compares strictly with a number.
test.each([[1], ['0'], [null]])('only the number 0 refuses, not %j', async allow => {
  const { ask, stop } = setUp({ allow })
  expect(await ask()).toBe('success')
  stop()
})

// The check puts "nofr" in place of an empty source. The request is handed the empty source as it
// is, and "task_list" is chosen while sending.
test('without a source each request names its own, and an empty search is left out', async () => {
  const { ask, asked, stop } = setUp()
  await ask(undefined, '', { sid: '' })
  expect(asked.map(([, { from, sid }]) => [from, sid])).toEqual([
    ['nofr', undefined],
    ['task_list', undefined],
  ])
  stop()
})

// The last column tells how far each case gets: a refusal and a failed check end before init_req,
// while a failed request has asked for both.
test.each<[string, object, object | undefined, string, string[]]>([
  ['a refusal', { allow: 0, error_msg: '今日申请已达上限' }, undefined, '今日申请已达上限', ['pre_init_req']],
  ['a failed check', { result: 'error', error_msg: '服务繁忙' }, undefined, '服务繁忙', ['pre_init_req']],
  [
    'a failed request',
    {},
    { result: 'error', error_msg: '对方已是好友' },
    '对方已是好友',
    ['pre_init_req', 'init_req'],
  ],
])('%s is told, and no page hears of a request', async (_case, preCheck, sendReply, text, paths) => {
  const { ask, heard, toast, stop, ...rest } = setUp(preCheck, sendReply)
  // Failures end in the toast handler, so the promise resolves with nothing instead of being
  // rejected.
  expect(await ask()).toBeUndefined()
  await vi.waitFor(() => expect(toast()).toBe(text))
  expect(rest.paths()).toEqual(paths)
  expect(heard).not.toHaveBeenCalled()
  stop()
})

// A card with a status is taken as it is. One with only mem_st has its status filled in from the
// member's own information, here that of a newcomer.
test.each<[string, AddFriendOptions, TestSwitches]>([
  ['the list knows', { mycard: { status: 110 } }, {}],
  ['only the host knows', { mycard: { mem_st: 0 } }, { account: 'newcomer' }],
])('who has no profile yet is led there, and nothing is asked: %s', async (_case, options, switches) => {
  const setup = setUp({}, undefined, switches)
  // The rejection comes before the check, so no contact request may have been made.
  await expect(setup.ask(options)).rejects.toBe(110)
  expect(setup.paths()).toEqual([])
  await vi.waitFor(() => expect(dialogOf(setup).buttons.map(({ text }) => text)).toEqual(['忍痛放弃', '立即完善']))
  setup.stop()
})

test('a request that costs something is sent once it is confirmed', async () => {
  const setup = setUp({ special_quota: { tip: '将使用1次额度' } })
  // Not awaited here: the promise stays open until the dialog is confirmed, and waiting would hang
  // the test.
  const sent = setup.ask(undefined, 'a', { sid: 's1' })
  await vi.waitFor(() => expect(dialogOf(setup).message).toBe('将使用1次额度'))
  // The progress view is gone before the question is put, and only the check has been asked so
  // far.
  expect([setup.host.overlays.progress, setup.paths()]).toEqual([undefined, ['pre_init_req']])

  // The second button confirms; the first would leave the promise open.
  dialogOf(setup).buttons[1]?.onPress?.()
  expect(await sent).toBe('success')
  // The confirmed way sends without the extra fields, so "s1" does not reach this request.
  expect(setup.asked[1]?.[1].sid).toBeUndefined()
  // Exactly one record with flag 2; the flag 1 of the direct way would make a second entry and
  // fail the comparison.
  expect(setup.named('work_recommend_add_friend_success')).toEqual([expect.objectContaining({ flag: 2 })])
  setup.stop()
})

test('a new friend is tagged on a page of its own, without a toast', async () => {
  const { ask, named, toast, stop } = setUp({}, { result: 'ok', taskid: 77 })
  const mycard = { mem_st: 1 }
  const jump_to_add_fr_requested_params = { from: 'profile' }
  const pingParams = { req: {}, sid: 's1' }
  await ask({ mycard, jump_to_add_fr_requested_params, pingParams, [JUMP_TO_FRIEND_TAG_LIST]: true }, 'a')
  // Takes apart the one open_web entry; its address carries the fields as a query, so numbers come
  // back as text: 77 as "77". The source is "profile" from the jump's own parameters, not the "a"
  // given to ask.
  const [[address, title]] = named('open_web') as [[string, string]]
  expect([title, fromQuery(address.split('?')[1] ?? '')]).toEqual([
    '申请成功',
    {
      u2: '1005',
      from: 'profile',
      taskid: '77',
      to_intent_msg_page: 'add_before_msg',
      mem_st: '1',
      from_profile: '1',
    },
  ])
  expect(named('add_friend_result')).toEqual([{ extra: { addFriendId: 77, sid: 's1', uid2: 1005 } }])
  expect(toast()).toBeUndefined()
  stop()
})
