/*
 * Checks against a test host that a question repeated within half a second is shown once, for
 * dialogs and action sheets alike. Each test starts its own host with `startHost`, asks through
 * the app's functions and reads what was shown from `overlays.shown`.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { showActionSheet } from '@/core/message/showActionSheet'
import { isAgreed, showDialog } from '@/core/message/showDialog'

type Asking = (answer: () => void) => void

const dialog: Asking = onPress => showDialog('提示', '确认要删除吗？', [{ text: '确定', onPress }])
const sheet: Asking = answer => showActionSheet('1', ['删除'], answer)

test.each([
  ['dialog', dialog],
  ['list', sheet],
])('a %s that two quick taps ask for stands there once, and may come again after its answer', async (_, ask) => {
  const { overlays } = startHost()
  const [first, second] = [vi.fn(), vi.fn()]
  const choose = () => {
    const [shown] = overlays.shown
    const choices = shown?.kind === 'dialog' ? shown.buttons : shown?.kind === 'sheet' ? shown.options : []
    choices[0]?.onPress?.()
  }
  ask(first)
  // Inside the 500 ms window of `hostAsked`, so the second call counts as "again" although its
  // callback is another one.
  passTime(200)
  ask(second)
  await hostRests()
  expect(overlays.shown).toHaveLength(1)

  choose()
  await expect.poll(() => first.mock.calls).toHaveLength(1)
  expect(second).not.toHaveBeenCalled()
  // The answer made `hostAsked` forget the question, so no time has to pass first.
  ask(second)
  await expect.poll(() => overlays.shown).toHaveLength(2)
})

test('who waits for an answer is not left waiting by a question that was there already', async () => {
  const { overlays } = startHost()
  const first = isAgreed('', '确定把简历发给它吗？')
  expect(await isAgreed('', '确定把简历发给它吗？')).toBe(false)
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [shown] = overlays.shown
  if (shown?.kind === 'dialog') shown.buttons[1]?.onPress?.()
  expect(await first).toBe(true)
})

test('other questions, and the same one later, are asked', async () => {
  const { overlays } = startHost()
  dialog(() => {})
  showDialog('提示', '确认要退出吗？', [{ text: '确定' }])
  // Only the latest question is remembered, so the one between makes this a new one, the third
  // shown. After 500 ms more the window is over (500 < 500 is false), which gives the fourth.
  dialog(() => {})
  passTime(500)
  dialog(() => {})
  await expect.poll(() => overlays.shown).toHaveLength(4)
})
