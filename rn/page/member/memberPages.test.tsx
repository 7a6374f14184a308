/*
 * Tests how the member pages pick and complete what they offer: the membership for a list of
 * intentions, a setting with its default, the tutorial videos and the end of a won discount. The
 * first is a plain function; the hooks are rendered inside a page against a started host whose
 * answers each test sets.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useNoviceTutorialVideos } from '@/page/member/activity/noviceVideos'
import { sendWonTheLotteryUser } from '@/page/member/activity/wheel'
import { getTargetMemberConfig } from '@/page/member/memberPages'
import { useDashConfig } from '@/page/member/useDashConfig'

// In the fourth row the priorities are 2, 4 and 3, so recruit wins from the middle with kind 5. An
// intention without a target, such as unheard, is dropped before the comparison.
test.each([
  [[], undefined],
  [['community'], 11],
  [['community', 'find_job'], 12],
  [['find_network', 'recruit', 'find_job'], 5],
  [['unheard', 'find_job'], 12],
])('for %j the membership of kind %s is offered', (intentions, kind) => {
  expect(getTargetMemberConfig(intentions)?.targetMemId).toBe(kind)
})

// Only an object with something in it replaces the default; an empty one, a bare number and an
// error all leave it.
test.each([
  [{ result: 'ok', data: { a: 1 } }, { a: 1 }],
  [{ result: 'ok', data: {} }, { usual: true }],
  [{ result: 'ok', data: 1 }, { usual: true }],
  [{ result: 'error' }, { usual: true }],
])('a setting of the server that answers %j is %j', async (reply, config) => {
  startHost({ answer: () => reply })
  const { result } = renderHook(() => useDashConfig<object>({ key: 'a', default_config: { usual: true } }), {
    wrapper: inPage(),
  })
  expect(result.current.init).toBe(false)
  await waitFor(() => expect(result.current.init).toBe(true))
  expect(result.current.dash_config).toEqual(config)
})

test('the tutorial videos have their titles, in the order of the server', async () => {
  startHost({ answer: () => ({ result: 'ok', data: [{ index: 3, seen: true }, { index: 9 }] }) })
  const { result } = renderHook(useNoviceTutorialVideos, { wrapper: inPage() })
  // Two videos come from the server, and the third is the closing entry of type last_child.
  await waitFor(() => expect(result.current.data).toHaveLength(3))
  expect(result.current.data).toMatchObject([{ title: '申请好友', seen: true }, { index: 9 }, { type: 'last_child' }])
})

test('a discount that was won ends some time, whatever the server says', async () => {
  startHost({ mood: 'failing' })
  expect(await sendWonTheLotteryUser()).toBeGreaterThan(Date.now() + 17_000)
})
