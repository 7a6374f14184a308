/*
 * Checks what a member sees when the server's check before a friend request says no: a membership
 * sheet, a notice or a dialog. `ask` starts a fresh host, sends one request through `tryAddFriend`
 * and returns the means to inspect the outcome. The person's number selects the refusal in the
 * sample world, and `preCheck` can bend single fields of it.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { tryAddFriend } from '@/page/network/tryAddFriend'

/** Asks somebody whom the server of the sample world refuses, and notes what the member sees. */
async function ask(u2: number, { mem_st = 0, from = 'a', preCheck = {} } = {}) {
  const asked: string[] = []
  const host = startHost({
    answer(path, reply) {
      asked.push(path)
      // Only the reply of the preliminary check is altered; its given fields replace those of the
      // sample and the others remain.
      return path.includes('pre_init_req') ? { ...Object(reply), ...preCheck } : reply
    },
  })
  const answer = await tryAddFriend('', currentPage.auth_info, AppConfig, 1001, u2, from, { mycard: { mem_st } })
  // Holds for each case here: the call resolves to undefined and the request itself never goes
  // out. The slash matters, because `pre_init_req` contains `init_req` but not `/init_req`.
  expect([answer, asked.filter(path => path.includes('/init_req'))]).toEqual([undefined, []])
  // A function, not a number, so that notices which appear after `ask` has returned are counted
  // too.
  const toasts = () => host.log.entries.filter(({ title }) => title === 'toast').length
  return { host, toasts, hasAskedForOffer: asked.some(path => path.includes('get_high_value_guide')) }
}

const unverified = { high_guide_scene: 'unverified_over_daily_limit', pay_button_text: '去开通' }
const verified = { ...unverified, high_guide_scene: 'verified_over_daily_limit' }

// The columns are the case, the person, changes to the check, the expected sheet and the number of
// notices. For an unknown `limit_state` such as 1, `openAddFriendLimited` gives the notice before
// it asks for an offer, and then uses the verified scene. An offer therefore brings a sheet and
// one notice, where the known states 2 and 4 bring the sheet alone.
test.each<[string, number, object, object | undefined, number]>([
  ['without an offer', 1126, {}, undefined, 1],
  ['with an offer', 1129, {}, { ...unverified, figure: '3' }, 0],
  ['with the offer of verified members', 1131, {}, { ...verified, figure: '0' }, 0],
  ['of a verified member', 1129, { limit_state: 4 }, { ...verified, figure: '3' }, 0],
  ['of an unknown kind, without an offer', 1126, { limit_state: 1 }, undefined, 1],
  ['of an unknown kind, with an offer', 1129, { limit_state: 1 }, { ...verified, figure: '3' }, 1],
])('the limit of the day %s: a sheet or one notice', async (_case, u2, preCheck, sheet, notices) => {
  const { host, toasts } = await ask(u2, { preCheck })
  // Where no sheet is expected, `sheet &&` yields undefined, which equals the query of a host with
  // no page in front.
  await vi.waitFor(() => expect(host.pages.front?.req.query).toEqual(sheet && expect.objectContaining(sheet)))
  expect(toasts()).toBe(notices)
})

test('who takes no requests is not a reason to offer something', async () => {
  const { host, hasAskedForOffer } = await ask(1007)
  expect(hasAskedForOffer).toBe(false)
  await vi.waitFor(() => expect(host.overlays.toast?.text).toMatch(/暂时不接受好友申请/))
})

// The same refusal leads a paying member to the chat, with `from` carried along, and anybody else
// to the list of memberships.
test.each([
  [1, 'a', '极速联系', /uh_chat\?u2=1132&from=a$/],
  [0, '', '开通会员', /uh_memlist\?fr=add_friend_repeatedly_expired$/],
])('who cannot be asked any more, with a membership of %i', async (mem_st, from, text, target) => {
  const { host, toasts } = await ask(1132, { mem_st, from })
  await vi.waitFor(() => expect(host.overlays.shown).toHaveLength(1))
  const [dialog] = host.overlays.shown
  // Narrows the type, since only a dialog among the overlays is known to have `buttons`.
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  const button = dialog.buttons.find(button => button.text === text)
  button?.onPress?.()
  await vi.waitFor(() => expect(host.pages.front?.target).toMatch(target))
  expect(toasts()).toBe(0)
})
