/*
 * Drives showTalentGroupDialog against a started host and checks what is handed to its native
 * dialog and what comes back. The helper replaces the native method with a spy, parses the config
 * it got and returns the confirm callback, so a test can play the recruiter's answer. Further
 * cases cover a failing group request and a host that lacks the dialog.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import type { PanelMethods } from '@/core/host/methods/PanelMethods'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'

const own = { list: [{ id: 7, name: 'C', selected: true }], title: '我的分组' }

/** What the host is told, and how it answers. */
async function open(talent: { uid: number; group_name?: string }) {
  // No mbr_group is answered, so the corporate section must fall back to empty data.
  const answer = (path: string, reply: unknown) => (path.includes('group_list') ? { code: 0, user_group: own } : reply)
  const { modules } = startHost({ account: 'company', answer })
  const show = vi.fn<PanelMethods['native_show_tagged_dialog']>()
  Object.assign(modules.KeltoNative, { native_show_tagged_dialog: show })
  const onChosen = vi.fn()
  // Two calls at once stand for a double tap: one dialog may open.
  await Promise.all([showTalentGroupDialog(talent, onChosen), showTalentGroupDialog(talent, onChosen)])
  expect(show).toHaveBeenCalledTimes(1)
  const [config = '', , confirm] = show.mock.calls[0] ?? []
  return { config: JSON.parse(config), confirm, onChosen }
}

test('the host learns the groups, and nothing by which the talent could be reached', async () => {
  // The spread lets a phone number past TypeScript's check for excess properties, as a full talent
  // record would carry one.
  const { config } = await open({ uid: 1501, ...{ phone: '13800000000' } })
  expect(config).toMatchObject({
    title: '加入人才库',
    groups: [
      { group_key: 'mbr_group_ids', title: '企业人才分组', data: [], max_line: 2 },
      { group_key: 'user_group_ids', title: '我的分组', data: own.list },
    ],
  })
  expect(JSON.stringify(config)).not.toContain('13800000000')
})

test('groups that the server does not tell cannot be changed', async () => {
  // The result reads "ok", yet code 5 alone must stop the dialog.
  const { modules } = startHost({ account: 'company', answer: () => ({ result: 'ok', code: 5 }) })
  const show = vi.fn()
  Object.assign(modules.KeltoNative, { native_show_tagged_dialog: show })
  await showTalentGroupDialog({ uid: 1501, group_name: 'C' }, vi.fn())
  expect(show).not.toHaveBeenCalled()
})

test('a host without groups says where they can be changed', async () => {
  const host = startHost({ account: 'company', without: ['native_show_tagged_dialog'] })
  await showTalentGroupDialog({ uid: 1501 }, vi.fn())
  await expect.poll(() => host.overlays.toast?.text).toBe('请在栖栖客户端中打开')
})

const groups = (corporate: string[], personal: string[]) =>
  JSON.stringify(
    [corporate, personal].map((names, index) => ({
      group_key: index === 0 ? 'mbr_group_ids' : 'user_group_ids',
      data: ['A', 'B', 'C'].map(name => ({ name, selected: names.includes(name) })),
    })),
  )

// Corporate names come before personal ones, so A and C give "A/C". Broken JSON such as "{" counts
// as no groups.
test.each([
  [groups(['A', 'B'], []), 'A/B'],
  [groups([], ['C']), 'C'],
  [groups(['A'], ['C']), 'A/C'],
  ['[]', ''],
  ['{', ''],
])('of the answer %s the names are "%s"', async (answer, names) => {
  const { config, confirm, onChosen } = await open({ uid: 1501, group_name: 'C' })
  expect(config.title).toBe('修改分组')
  confirm?.(answer)
  expect(onChosen.mock.calls[0]?.[0]).toBe(names)
})
