/*
 * Runs the openers against a simulated host and checks which page comes to the front, with what
 * address and title. Each test starts its own host, so pages of one case do not reach the next.
 * Results are mostly polled, because some openers wait on a timer before they open and requests
 * answer later. The unlocking of a person and the saving of a home town are followed through to
 * their visible effect.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { fromQuery } from '@/core/util/query'
import {
  getEliteEquityPopSchema,
  getVipMemberSchema,
  handleEliteAction,
  handleToElite,
} from '@/page/network/open/eliteOpeners'
import { handleUnlockPress } from '@/page/network/open/handleUnlockPress'
import {
  completeSelfInfo,
  openAlumni,
  openEdithome,
  openFameIntro,
  openSentListRight,
  openSentListSinglePage,
  openTaskListSinglePage,
} from '@/page/network/open/networkOpeners'
import { openTinder } from '@/page/network/open/swipeCardOpeners'

const node = 'https://web.kelto.example/'
const fame = { fame_info: { dst_fame_type: '2' } }

// Addresses are compared as text, so the order of parameters counts. In the case of the own
// requests `page_version` keeps the place it had in `url_params`, before `a`, though its value is
// overwritten with 2. The elite cases turn on `mem_st`: left out it is 1 and opens the rights,
// with 2 the offer opens instead.
test.each<[string, () => unknown, object]>([
  ['what a status lacks', () => completeSelfInfo(114), { target: 'vornkelto://profileadd' }],
  ['the first page of a card', () => completeSelfInfo(110), { target: 'CompleteBusinessCard' }],
  [
    'the own rights',
    () => openFameIntro(fame, { fame_type: 2 }),
    {
      target: `${node}contact/saab_profile?from=network_tab&src_fame_type=2&dst_fame_type=2`,
      title: '会员权益',
    },
  ],
  [
    'the rights of others',
    () => openFameIntro(fame),
    { target: `${node}contact/saab_intro?from=task_list&dst_fame_type=2` },
  ],
  [
    'a school',
    () => openAlumni({ sid: 8 }),
    { target: `${node}contact/alumni_networks/landing?fr=network_tab&sid=8`, title: '校友圈' },
  ],
  [
    'the own requests',
    () => openSentListSinglePage({ url_params: { page_version: '1', a: 1 } }),
    { target: `${node}contact/sent_list?from=task_sent_list&page_version=2&a=1` },
  ],
  [
    'requests to be answered',
    () => openTaskListSinglePage({ url_params: { pending: 1 } }),
    { target: `${node}user_conf/task_filter_list?pending=1&from=task_sent_list` },
  ],
  [
    'people card by card',
    () => openTinder({ fr: 'x' }),
    { target: expect.stringMatching(/recommended_into_tinder_card\?title=.*&fr=x$/), title: '选择好友' },
  ],
  [
    'the rights of the elite network',
    () => handleEliteAction({ is_elite_network: true }),
    { target: 'NetworkEliteEquity', transparent: true },
  ],
  [
    'the way to the elite network',
    () => handleEliteAction({ is_elite_network: true, mem_st: 2 }),
    { target: 'MemberPayPop', req: { query: { target_mem_id: '3' } } },
  ],
  ['the elite network', () => handleToElite(), { target: 'NetworkElite', req: { query: { fr: '' } } }],
])('opens %s', async (_what, open, page) => {
  const host = startHost()
  open()
  await expect.poll(() => host.pages.front).toMatchObject(page)
})

// The slash in "tab/1" must stay unescaped, and an empty source still leaves `fr=` in the route.
test('a source stands in the routes of the elite network as servers know them', () => {
  expect(getVipMemberSchema('tab/1')).toBe(
    'vornkelto://rct?component=MemberPayPop&animation_disabled=1&transparent=1&fr=tab/1&target_mem_id=3',
  )
  expect(getEliteEquityPopSchema('')).toBe(
    'vornkelto://rct?component=NetworkEliteEquity&animation_disabled=1&transparent=1&fr=',
  )
})

// Both openings wait 100 milliseconds on timers of their own, so the second neither cancels nor
// overtakes the first.
test('a way to the elite network opens, however soon after another', async () => {
  const host = startHost()
  handleToElite()
  handleEliteAction({ is_elite_network: true })
  await expect.poll(() => host.pages.pages.map(({ target }) => target)).toEqual(['NetworkElite', 'NetworkEliteEquity'])
})

// The shared query has a=1 and the one for the first tab a=2, so the two addresses differ.
// `tab_arr` travels as JSON within the route and is parsed again here.
test('both lists of requests lie in tabs, on older hosts the own alone', async () => {
  const host = startHost()
  openSentListRight('1', 1, { a: 1 }, { a: 2 })
  await expect.poll(() => host.pages.front?.target).toMatch(/^vornkelto:\/\/websegment\?/)
  const query = fromQuery(host.pages.front?.target.split('?')[1] ?? '')
  expect(query.index_tab).toBe('1')
  expect(JSON.parse(query.tab_arr ?? '')).toMatchObject([
    { title: '待处理请求', url: expect.stringMatching(/task_filter_list\?pending=2&from=task_sent_list&a=2$/) },
    { title: '已发出请求', url: expect.stringMatching(/sent_list\?from=task_sent_list&a=1&page_version=2$/) },
  ])

  // Without `open_schema` the tab index has no effect and a plain page opens.
  const older = startHost({ without: ['open_schema'] })
  openSentListRight('1', 1)
  await expect.poll(() => older.pages.front?.target).toBe(`${node}contact/sent_list?pending=2&from=task_filter_list`)
})

// The three answers stand for different things: a token for success, false for a refusal that
// opens the member centre, undefined for a failed request. An empty token would be falsy too, so
// callers have to compare with false and undefined.
test.each<[string, object, string | false | undefined, RegExp | undefined]>([
  ['the server agrees', { result: 'ok', ret: 0, trackable_token: 't' }, 't', undefined],
  ['it refuses', { result: 'ok', ret: 1 }, false, /uh_memlist\?fr=radar&is_mem_pop=1$/],
  ['the request fails', { result: 'error', error_msg: '稍后再试' }, undefined, undefined],
])('a locked person: %s', async (_case, reply, answer, opened) => {
  const host = startHost({ answer: () => reply })
  expect(await handleUnlockPress({ uid2: 1108, fr: 'radar' })).toBe(answer)
  if (opened) await expect.poll(() => host.pages.front?.target).toMatch(opened)
  else expect(host.pages.front?.target ?? '').not.toContain('uh_memlist')
  // After a failure the server's own words reach the member as a toast, and the member centre
  // stays closed.
  if (answer === undefined) await expect.poll(() => host.overlays.toast?.text).toBe('稍后再试')
})

test('a home town is saved as soon as it is chosen', async () => {
  startHost()
  NativeModules.KeltoNative.showPickerEX = (_id: string, _options: string, answer: (choice: string) => void) =>
    answer('四川-成都')
  openEdithome({ ht_province: '浙江' })
  const own = () => getMyInfoPromise('test') as Promise<UserV3 & { ht_province?: string; ht_city?: string }>
  // The save runs on after `openEdithome` returns, so the member's info is asked for repeatedly
  // until it shows the new town in place of 浙江.
  await expect.poll(own).toMatchObject({ ht_province: '四川', ht_city: '成都' })
})
