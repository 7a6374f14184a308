/*
 * Runs badProfileIntercept against a host made by startHost, and looks both at its answer and at
 * what it leaves behind: dialogs, opened pages and log entries. Each test starts its own host.
 * What follows a stop, a dialog or a page, is awaited with vi.waitFor, since it may show up after
 * the answer.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'

const next = 'vornkelto://rct?component=PeoplePage'
const named = ({ log }: ReturnType<typeof startHost>, name: string) =>
  log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)

// The comparison is strict: the text '0' and a missing level both let the member go on, and 0 as a
// number does not.
test.each([
  ['the number 0', { profile_level: 0 }, false],
  ['the text 0', { profile_level: '0' }, true],
  ['a higher level', { profile_level: 1 }, true],
  ['no level', {}, true],
])('%s', async (_name, level, mayGoOn) => {
  startHost({ answer: () => ({ result: 'ok', ...level }) })
  expect(await badProfileIntercept()).toBe(mayGoOn)
})

test('a member who is stopped reads why, and may go to the page that mends it', async () => {
  const host = startHost({ account: 'newcomer' })
  expect(await badProfileIntercept()).toBe(false)
  const dialog = await vi.waitFor(() => {
    const [shown] = host.overlays.shown
    if (shown?.kind !== 'dialog') throw new Error('No dialog')
    return shown
  })
  expect(dialog.buttons.map(({ text }) => text)).toEqual(['以后再说', '去完善'])

  // Both buttons are pressed in their order, so cancel is logged before confirm. The page opens
  // from the second one.
  for (const button of dialog.buttons) button.onPress?.()
  await vi.waitFor(() => expect(host.pages.front?.target).toBe('EditWorkExp'))
  const check = { scene: 'publish_comment', jumpNoDialog: false }
  expect(named(host, 'publish_block_dialog_show')).toEqual([check])
  expect(named(host, 'publish_block_dialog_action')).toEqual([
    { ...check, action: 'cancel' },
    { ...check, action: 'confirm' },
  ])
})

test('a page on which the profile is completed leads straight on to the next', async () => {
  const asked: string[] = []
  const host = startHost({
    answer(path) {
      asked.push(path)
      return { result: 'ok', profile_level: 0, target_url: next }
    },
  })
  // The scene holds & and = on purpose: unescaped, a&b=1 would split into two parameters. The
  // pattern below expects a%26b%3D1 behind the prefix modifyPage_.
  setCurrentPage({ auth_info: host.member, req: { component: '', query: { scene: 'a&b=1' } }, react_id: '7' })
  expect(await badProfileIntercept({ jumpNoDialog: true })).toBe(false)
  await vi.waitFor(() => expect(host.pages.front?.target).toBe('PeoplePage'))
  expect(host.overlays.shown).toEqual([])
  expect(asked).toEqual([expect.stringMatching(/get_profile_level\?scene=modifyPage_a%26b%3D1(&|$)/)])
})

// With a failing host the answer is still true, and the logged entry must not hold the member's
// access token.
test('a failed question stops nobody, and is recorded without secrets', async () => {
  const host = startHost({ mood: 'failing' })
  expect(await badProfileIntercept()).toBe(true)
  const records = named(host, 'catch_error')
  const error = { err_code: 500, err_body: { error_code: 500 } }
  expect(records).toMatchObject([{ error_from: 'badProfileIntercept', scene: 'publish_comment', error }])
  expect(JSON.stringify(records)).not.toContain(host.member.access_token)
})
