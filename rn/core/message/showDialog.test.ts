/*
 * Checks which dialog a host gets, by its version and the native calls it lacks, and what then
 * reaches the screen. Versions must compare by number: as plain text, 10.0.0 would sort below
 * 5.0.0 and fall to the alert.
 */
import { startHost } from '@test/startHost'
import { Alert } from 'react-native'
import { expect, test, vi } from 'vitest'
import { showDialog } from '@/core/message/showDialog'

/**
 * Three buttons, one more than the host takes, so the count in each case tells which kind of
 * dialog was shown.
 */
const buttons = ['取消', '确定', '以后'].map(text => ({ text }))

// The host's dialogs take two buttons, the platform's alert takes them all; the plain one has no title.
test.each([
  ['提示', { version: '5.0.1' }, '提示', 2],
  ['提示', { version: '10.0.0' }, '提示', 2],
  ['', {}, '', 2],
  ['提示', { without: ['dialog_v5_a'] }, '', 2],
  ['提示', { without: ['dialog_v5_a', 'dialog_v5_c'] }, '提示', 3],
  ['提示', { version: '5.0.0' }, '提示', 3],
  ['提示', { version: '' }, '提示', 3],
])('the dialog "%s" on a host with %o', async (title, switches, shownTitle, count) => {
  const { overlays } = startHost(switches)
  showDialog(title, '确认要删除吗？', buttons)
  await expect.poll(() => overlays.shown).toHaveLength(1)
  expect(overlays.shown[0]).toMatchObject({ title: shownTitle, message: '确认要删除吗？' })
  expect(overlays.shown[0]).toHaveProperty('buttons.length', count)
})

test.each([[undefined], [[]]])('an alert with the buttons %j gets one of the platform, which closes it', buttons => {
  // The host's dialog needs a version above 5.0.0, so exactly 5.0.0 goes to the alert.
  startHost({ version: '5.0.0' })
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue()
  showDialog('提示', '已保存', buttons)
  expect(alert.mock.lastCall).toEqual(['提示', '已保存', undefined])
})
