/*
 * Checks the lead actions against a started host: claims and releases, the news that carries them
 * to open lists, the labels of distance and relation, and the opening of profiles. Lists subscribe
 * through `followLeads` and are changed in place, so the tests look at the same array before and
 * after. News and toasts arrive later than the call returns, which is why those checks poll.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { toJson } from '@/core/host/Json'
import type { Lead } from '@/page/network/sale/Lead'
import {
  getCallInfo,
  getDistRelations,
  getTagRelations,
  goToDetail,
  onFollowAction,
} from '@/page/network/sale/leadActions'
import { followLeads, handleFollowBroadcast, leadClaimed, leadInvited } from '@/page/network/sale/leadNews'
import onProfileSaleFollow from '@/page/network/sale/onProfileSaleFollow'

/**
 * Gives one plain lead and one with an invitation, already subscribed to the news.
 */
function openList(): Lead[] {
  const leads: Lead[] = [{ id: 123 }, { id: 1234, invitation_info: { uid: 1234, status: 1 } }]
  followLeads(change => change(leads))
  return leads
}

test('a claim reaches every list of leads, and a release too', async () => {
  const { overlays, log } = startHost({ account: 'seller' })
  const leads: Lead[] = [{ id: 1102 }, { id: 1103 }]
  followLeads(change => change(leads))
  expect(await onFollowAction({ uid2: 1102 })).toMatchObject({ ret: 1 })
  await expect.poll(() => leads).toMatchObject([{ is_follow: true }, {}])
  expect(overlays.toast?.text).toBe('领取成功')
  // `is_follow` is the state before the call, so true asks for a release. The id is a string here
  // and still has to find the lead 1102.
  await onProfileSaleFollow({ uid2: '1102', is_follow: true })
  await expect.poll(() => leads[0]?.is_follow).toBe(false)
  expect(leads[1]).toEqual({ id: 1103 })
  expect(log.entries.some(({ title }) => title.endsWith('member_sale_unfollow'))).toBe(true)
})

test.each([
  ['refused', {}, { uid2: 5 }, '找不到这条线索'],
  ['offline', { mood: 'offline' as const }, { uid2: 1102 }, '网络连接失败，请检查网络'],
])('a claim that is %s says why, and changes nothing', async (_how, switches, claim, text) => {
  const { overlays } = startHost({ account: 'seller', ...switches })
  const leads = openList()
  // The two ways of claiming report failure differently: one returns a reply whose `ret` is not 1,
  // the other returns null.
  expect((await onFollowAction(claim)).ret).not.toBe(1)
  expect(await onProfileSaleFollow(claim)).toBeNull()
  await expect.poll(() => overlays.toast?.text).toBe(text)
  expect(leads[0]).toEqual({ id: 123 })
})

test('ids are numbers, whatever they come as; an invitation keeps what was known of it', async () => {
  startHost()
  const leads = openList()
  // In this news `is_follow` is the state after the change, unlike in the call that causes it.
  leadClaimed.send({ uid2: '123', is_follow: true })
  leadInvited.send({ uid: 1234, status: 3 })
  await expect.poll(() => leads).toMatchObject([{ is_follow: true }, { invitation_info: { uid: 1234, status: 3 } }])
  // The invitation news must not touch the claim of the same lead.
  expect(leads[1]?.is_follow).toBeUndefined()

  const heard: unknown[] = []
  // The inner data is JSON text within JSON text, so the handler has to parse twice.
  const data = toJson({ action: 'member_sale_follow', data: toJson({ uid2: '123', is_follow: false }) })
  // Only the page whose id is 123 may hear it; 1234 and 0 stay silent, and the broken text below
  // is dropped without throwing.
  for (const id of [123, 1234, 0]) handleFollowBroadcast({ data }, id, (...told) => heard.push(told))
  handleFollowBroadcast({ data: '{' }, 123, () => heard.push('broken'))
  expect(heard).toEqual([[false, '123']])
})

// The same locked lead at distance 2 is outside the circle for a viewer without membership and a
// second-degree contact for a member. Distance 9 has no label at all.
test.each<[Parameters<typeof getDistRelations>[0], string | string[]]>([
  [{ dist: 2, lock: true }, ['人脉圈外']],
  [{ dist: 3, my_mem_st: 1 }, ['人脉圈外', '会员可见']],
  [{ dist: 2, lock: true, my_mem_st: 1 }, '二度人脉'],
  [{ dist: 9 }, []],
])('how far %j is', (lead, labels) => expect(getDistRelations(lead)).toEqual(labels))

test('the words under a lead leave out what is empty', () => {
  expect(getTagRelations({ contact: { loc: '', relations: '同事，，校友', dist: 1 } })).toEqual([
    '同事',
    '校友',
    '好友',
  ])
  expect(getTagRelations({})).toEqual([])
  expect(getCallInfo({ status: 6 })).toEqual({})
})

test('who has no profile opens none', async () => {
  const { pages } = startHost()
  // One lead for each reason: the reserved id, an anonymous lead and a company.
  for (const lead of [{ id: 82 }, { id: 5, is_anony: true }, { id: 5, type: 'company' }]) goToDetail(lead)
  expect(pages.front).toBeUndefined()
  goToDetail({ id: 1102 }, 'sale')
  await expect.poll(() => pages.front?.target).toContain('ContactDetail')
})
