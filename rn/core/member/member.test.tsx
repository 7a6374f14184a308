/*
 * Checks the member helpers from two sides: hooks are rendered in small components on an opened
 * page, and plain functions are called with tables of inputs. Answers come from the test host
 * unless a test queues a reply on the spied kel_get or replaces a native method. Such a
 * replacement is assigned after startHost, so that it is in place on the host that the code then
 * asks.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, screen, waitFor } from '@testing-library/react'
import { NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { toJson } from '@/core/host/Json'
import { formatCost } from '@/core/member/formatCost'
import { getCareer } from '@/core/member/getCareer'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { isUnderNDays } from '@/core/member/isUnderNDays'
import { useMyCard } from '@/core/member/useMyCard'
import { useMyInfo } from '@/core/member/useMyInfo'
import { withMemberCommonParams } from '@/core/member/withMemberCommonParams'
import * as requests from '@/core/request/kel_get'

/**
 * The trailing mark tells the default card from a fetched one. Two of the default's four values
 * are empty, and the text matcher collapses the spaces they leave: hence '6 0 …'.
 */
function Card() {
  const { ready, data } = useMyCard()
  return <Text>{`${data.id} ${data.name} ${data.company} ${data.mem_id}${ready ? '' : ' …'}`}</Text>
}

test('a membership that is bought anywhere shows on every card, for one more request', async () => {
  const ask = vi.spyOn(requests, 'kel_get')
  await openPage([<Card key={1} />, <Card key={2} />])
  expect(screen.getAllByText('6 0 …')).toHaveLength(2)
  expect(await screen.findAllByText('1001 林晚 盐粒音画 0')).toHaveLength(2)
  expect(ask).toHaveBeenCalledOnce()

  const bought = { result: 'ok', mycard: { id: 1001, name: '林晚', company: '盐粒音画', mem_id: 3 } }
  ask.mockResolvedValueOnce(bought)
  // Both cards hear the same purchase object, and useMyCard refreshes only for the first to see
  // it: the count goes from 1 to 2, not 3.
  membershipBought.send({ st: 1 })
  expect(await screen.findAllByText('1001 林晚 盐粒音画 3')).toHaveLength(2)
  expect(ask).toHaveBeenCalledTimes(2)

  // Two purchase objects mean two fetches, 2 + 2 = 4. One rejects and the other brings no card,
  // which fetchMyCard turns into an error, so the card from before stays.
  ask.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ result: 'ok' })
  membershipBought.send({})
  membershipBought.send({})
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(4))
  // Lets the pending promise callbacks run, so that a wrongly replaced card would show before the
  // last check.
  await act(async () => {})
  expect(screen.getAllByText('1001 林晚 盐粒音画 3')).toHaveLength(2)
})

function MyName() {
  const { name = 'nobody yet' } = useMyInfo()
  return <Text>{name}</Text>
}

test('the own record comes from the host', async () => {
  await openPage(<MyName />)
  screen.getByText('nobody yet')
  await screen.findByText('林晚')
})

// An empty text is parsed as '{}' and gives an empty record without a ping. In the last row the
// text is empty too, so only the error, which is looked at first, makes the result undefined.
test.each([
  ['an empty text', null, '', {}, []],
  ['a broken text', null, 'broken {', undefined, ['catch_error']],
  ['a failure', 'locked', '', undefined, ['catch_error']],
])('when the host answers the own record with %s', async (_case, error, text, record, pings) => {
  const { log } = startHost()
  NativeModules.KeltoNative.getMyInfo = (answer: (...args: unknown[]) => void) => answer(error, text)
  expect(await getMyInfoPromise('Me')).toEqual(record)
  expect(log.entries.map(({ title }) => title)).toEqual(pings)
  for (const { detail } of log.entries) expect(detail).toMatchObject({ error_from: 'profile_utils Me' })
})

test('an older host has no own record to give', async () => {
  startHost({ without: ['getMyInfo'] })
  expect(await getMyInfoPromise()).toBeUndefined()
})

test('requests about memberships say where the app is from, and which first offers the member may take', async () => {
  expect(await withMemberCommonParams()).toEqual({ is_google_play: 0 })
  expect(await withMemberCommonParams({ fr: 'me' }, { include_intro_offer: true })).toEqual({
    fr: 'me',
    is_google_play: 0,
    has_eligible_group_ids: 1,
    eligible_group_ids: 'membership',
  })

  startHost({ account: 'googlePlay', without: ['getSubscriptionGroups'] })
  expect(await withMemberCommonParams({}, { include_intro_offer: true })).toEqual({ is_google_play: 1 })

  // Only 'a' and 'c' get through: 'b' is not eligible, an empty id is dropped even when eligible,
  // and null is read as a record without an id.
  const groups = [
    { subscription_group_id: 'a', eligible: '1' },
    { subscription_group_id: 'b', eligible: 0 },
    { subscription_group_id: '', eligible: true },
    { subscription_group_id: 'c', eligible: 1 },
    null,
  ]
  NativeModules.KeltoNative.getSubscriptionGroups = (answer: (text: string) => void) => answer(toJson(groups))
  expect(await withMemberCommonParams({}, { include_intro_offer: true })).toMatchObject({ eligible_group_ids: 'a,c' })
})

// The renewal price counts only when renewal is on and the price is there. The text '0' has to
// mean off, although a non-empty string is truthy.
test.each([
  [{ cost: '30' }, 30],
  [{ cost: 30, cost_ar: 25, is_auto_renew: 1 }, 25],
  [{ cost: 30, cost_ar: 25, is_auto_renew: 0 }, 30],
  [{ cost: '30', cost_ar: '25', is_auto_renew: '0' }, 30],
  [{ cost: 30, is_auto_renew: true }, 30],
  [{}, 0],
])('the offer %j costs %i yuan', (offer, price) => expect(formatCost(offer)).toBe(price))

test.each([
  [{ company: '鹿栈数据', position: '架构师' }, [], '鹿栈数据·架构师'],
  [{ company: '鹿栈数据', position: '架构师' }, ['前', ' '], '前鹿栈数据 架构师'],
  [{ company: null, position: '独立开发者' }, [], '独立开发者'],
  [{}, ['前'], ''],
] as const)('the career of %j with %j: %s', (person, options, line) => {
  expect(getCareer(person, ...options)).toBe(line)
})

// The bound itself is outside: exactly one day gives 1 < 1, which is false. The second pair has
// the earlier time first, which the absolute difference allows.
test('a day ends after 86 400 000 milliseconds', () => {
  expect([isUnderNDays(86_399_999, 0, 1), isUnderNDays(0, 86_400_000, 1)]).toEqual([true, false])
})
