/*
 * Runs the friend and collection actions against a simulated host and checks what the member reads
 * and which broadcasts go out. Each test starts its own host or puts a mock into the native
 * module, acts, and then waits for the toast, because the replies arrive later. Listeners are
 * stopped at the end, so that they do not hear the next round.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { FriendLevelEntry } from '@/core/host/methods/ContactMethods'
import { currentPage } from '@/core/page/currentPage'
import removeContact from '@/page/network/friend/removeContact'
import { contactCollected, friendAccepted, unfriended } from '@/page/network/friendBroadcasts'
import type { ProfileOtherData } from '@/page/person/data/useFetchOther'
import { acceptFriend } from '@/page/profile/relation/acceptFriend'
import { changeFriendLv } from '@/page/profile/relation/changeFriendLv'
import { toggleContactCollection } from '@/page/profile/relation/toggleContactCollection'

type Overlays = ReturnType<typeof startHost>['overlays']

const says = (overlays: Overlays, text: string) => vi.waitFor(() => expect(overlays.toast?.text).toBe(text))

/**
 * `mine` is a change of level that the viewer has asked for, `his` one that the friend has asked
 * for. Only `his` has an id, which is needed to accept it.
 */
const mine = (lv: number) => ({ frMeChgHe: { extra: { lv } } })
const his = (lv: number) => ({ frHeChgMe: { id: 77, extra: { lv } } })

// Columns are the present level, the open requests, then labels and action types for levels 1 to
// 3. In the third row, at level 1, the friend's request for 2 can be accepted (8) and the own one
// for 3 is pending (-1). In the second row the own request for 3 also blocks level 2, which keeps
// its label but does nothing.
test.each<[number, ProfileOtherData['extro_info'], string[], number[]]>([
  [1, undefined, ['当前级别', '申请', '申请'], [-1, 200022, 200022]],
  [1, mine(3), ['当前级别', '申请', '已申请'], [-1, -1, -1]],
  [1, { ...mine(3), ...his(2) }, ['当前级别', '通过申请', '已申请'], [-1, 8, -1]],
  [2, his(3), ['降级', '当前级别', '通过申请'], [200023, -1, 8]],
  [3, undefined, ['降级', '降级', '当前级别'], [200023, 200023, -1]],
])('what can be done about a friendship of level %i, when %j was asked', (lv, relation, labels, types) => {
  const ask = vi.fn<NonNullable<typeof KeltoNative.change_friend_level>>()
  NativeModules.KeltoNative.change_friend_level = ask
  // Without a level there is no friendship to change: this call must not reach the host, so the
  // mock counts one call and not two.
  changeFriendLv({ ktid: 'kt-1016' }, relation)
  changeFriendLv({ ktid: 'kt-1016', lv }, relation)
  expect(ask.mock.calls).toEqual([[`{"ktid":"kt-1016","lv":${lv}}`, lv, expect.any(String)]])

  // Integer keys come out of an object in ascending order, so entry 0, which ends the friendship,
  // is first and levels 1 to 3 follow.
  const [end, ...levels]: FriendLevelEntry[] = Object.values(JSON.parse(ask.mock.calls[0]?.[2] ?? ''))
  expect(end).toEqual({ t: '解除', type: 200004 })
  expect(levels.map(({ t }) => t)).toEqual(labels)
  expect(levels.map(({ type }) => type)).toEqual(types)
  // `id` is set for an entry that accepts. Elsewhere it is absent.
  for (const { type, id } of levels) expect(id).toBe(type === 8 ? 77 : undefined)
})

test('a friend request is accepted once, and not by who has no card yet', async () => {
  const heard = vi.fn()
  const { overlays } = startHost()
  const stop = friendAccepted.hear(heard)
  await acceptFriend(1011, 1, currentPage.auth_info)
  await says(overlays, '已通过好友请求')
  await vi.waitFor(() => expect(heard.mock.calls).toEqual([[1011]]))
  // The same request again: the server now refuses it, and its message takes the place of the
  // success toast.
  await acceptFriend(1011, 1, currentPage.auth_info)
  await says(overlays, '该好友申请已失效')
  stop()

  // A member whose own card lacks a name gets the dialog about completing it. The missing toast
  // shows that the call ended there.
  const newcomer = startHost({ account: 'newcomer' })
  KeltoNative.updateMyInfo?.({ status: 110, realname: '' }, true)
  await acceptFriend(1011, 1, currentPage.auth_info)
  const question = [{ kind: 'dialog', message: expect.stringContaining('完善资料') }]
  await vi.waitFor(() => expect(newcomer.overlays.shown).toMatchObject(question))
  expect(newcomer.overlays.toast).toBeUndefined()

  const older = startHost({ without: ['getMyInfo'] })
  await acceptFriend(1011, 1, currentPage.auth_info)
  await says(older.overlays, '请升级客户端最新版本')
})

test('a friendship ends when the member is sure, and stays when the server refuses', async () => {
  const heard = vi.fn()
  const done = vi.fn()
  // The refusal comes first because `done` and `heard` are shared by both rounds: 0 calls after
  // the failure, 1 after the success.
  for (const [mood, text] of [
    ['failing', '服务开小差了，请稍后再试'],
    ['normal', '已解除好友关系'],
  ] as const) {
    const { overlays } = startHost({ mood })
    const stop = unfriended.hear(heard)
    removeContact({ card: { ktid: '1005' } }, done)
    // Throwing makes `waitFor` try again until the dialog is open. Its second button is the one
    // that confirms.
    await vi.waitFor(() => {
      const [dialog] = overlays.shown
      if (dialog?.kind !== 'dialog') throw new Error('No question')
      overlays.close(dialog, dialog.buttons[1]?.onPress)
    })
    await says(overlays, text)
    expect(done).toHaveBeenCalledTimes(mood === 'normal' ? 1 : 0)
    if (mood === 'normal') await vi.waitFor(() => expect(heard.mock.calls).toMatchObject([[{ ktid: '1005' }]]))
    stop()
  }
})

test('the first times it is said where collected people are, unless that cannot be known', async () => {
  const hint = '收藏成功\n可在“人脉-收藏人脉”查看'
  // `toggleContactCollection` settles only on success, so a refused request would leave this
  // helper waiting until the test times out.
  const collect = async ({ overlays }: { overlays: Overlays }, text: string) => {
    // Every round may show the same text. A toast left from the round before would satisfy `says`
    // at once.
    overlays.set({ toast: undefined })
    const { auth_info } = currentPage
    await toggleContactCollection({ auth_info, basicData: { card: { id: 1005 } }, isCollection: true, isNew: true })
    await says(overlays, text)
  }
  const host = startHost()
  const heard = vi.fn()
  const stop = contactCollected.hear(heard)
  // The hint appears while the count is below 3, so with counts 0, 1 and 2. The fourth time the
  // count is 3 and the plain text remains.
  for (const text of [hint, hint, hint, '收藏成功']) await collect(host, text)
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith({ target: 1005 }))
  stop()

  const isCounter = (path: string) => path.includes('get_guide_collect_tip_number')
  // When the counter answers with an error, the count falls back to 3, which is not below 3: no
  // hint, but the collecting itself still succeeds.
  await collect(startHost({ answer: (path, reply) => (isCounter(path) ? { result: 'error' } : reply) }), '收藏成功')
})
