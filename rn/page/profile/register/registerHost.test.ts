/*
 * Checks how the sign-up copes with hosts that lack some methods: when logging out is offered,
 * which name registering goes by, and in what order a logout closes things. Each case starts a
 * host and names in "without" what it cannot do.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { forceLogout, isShowRegisterFirstTimeTipLogoutBtn, register } from '@/page/profile/register/registerHost'

test.each([
  ['android', '', [], false],
  ['android', '1.0', ['forceLogout'], true],
  ['ios', '6.6.91', [], false],
  ['ios', '6.6.92', [], true],
  ['ios', '6.6.92', ['forceLogout'], false],
] as const)('on %s %s without %j logging out is offered: %s', (platform, version, without, isOffered) => {
  startHost({ platform, without: [...without] })
  expect(isShowRegisterFirstTimeTipLogoutBtn(version)).toBe(isOffered)
})

test('an older host registers under another name, and one that cannot is a refusal', async () => {
  const heard = vi.fn()
  startHost({ without: ['register'] })
  register({ infos: {} }, heard)
  await expect.poll(() => heard.mock.calls).toEqual([[{ result: 'ok' }]])
  startHost({ without: ['register', 'user_register'] })
  register({ infos: {} }, heard)
  // No poll is needed: with neither method there, the callback is called at once with an empty
  // answer.
  expect(heard).toHaveBeenLastCalledWith({})
})

test('logging out closes the host page first, and this one last', async () => {
  const { log } = startHost()
  forceLogout('1')
  // close runs at once, logout in a timeout without delay, and close_self after 200 ms.
  await expect.poll(() => log.entries.map(({ title }) => title)).toEqual(['close', 'logout', 'close_self'])
})
