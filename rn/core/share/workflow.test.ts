/*
 * Drives the workflow functions against the host from `startHost` and checks both directions.
 * Status events go in through `DeviceEventEmitter`, and what the calls make of them shows in the
 * callbacks and the listener count. Endings go out to the host, and its log shows the result code
 * or the closing of the page.
 */
import { startHost } from '@test/startHost'
import { DeviceEventEmitter } from 'react-native'
import { expect, test, vi } from 'vitest'
import { cancelWorkflow, finishCurrentStep, skipCurrentStep, startWorkflow } from '@/core/share/workflow'

const report = (reactId: string | number, status: string) =>
  DeviceEventEmitter.emit('Workflow_StatusChanged', { reactId, status })

test('a flow is heard until it succeeds or fails, and only by the page that started it last', () => {
  const first = vi.fn()
  const second = vi.fn()
  startWorkflow('1', ['a'], null, first)
  report(1, 'running')
  // Page 2 has succeeded, so page 1's listener neither hears this nor stops.
  report(2, 'success')
  // It was cancelled without a word; the page starts another.
  startWorkflow('1', ['b'], null, second)
  report('1', 'running')
  report('1', 'success')
  // The first success has already removed the listener, so this repeat must not be counted.
  report('1', 'success')
  expect(first.mock.calls).toEqual([[{ reactId: 1, status: 'running' }]])
  expect(second.mock.calls.map(([{ status }]) => status)).toEqual(['running', 'success'])

  startWorkflow('1', ['c'], null, second)
  // Even a start without a callback ends the listening of the page's earlier flow.
  startWorkflow('1', ['d'], null)
  report('1', 'running')
  expect(second).toHaveBeenCalledTimes(2)
})

test('a closed page leaves no listener behind', async () => {
  const before = DeviceEventEmitter.listenerCount('Workflow_StatusChanged')
  const { open, pages } = startHost()
  open('First')
  open('Second')
  startWorkflow('2', [], null, () => {})
  expect(DeviceEventEmitter.listenerCount('Workflow_StatusChanged')).toBe(before + 1)
  pages.close('2')
  await expect.poll(() => DeviceEventEmitter.listenerCount('Workflow_StatusChanged')).toBe(before)
})

const closeConfirm = JSON.stringify({ title: '确定离开？', msg: '资料未保存', negative: '离开', positive: '继续' })

test('a step ends as done, skipped or cancelled, and may ask before', () => {
  const { log } = startHost()
  const show = vi.fn()
  finishCurrentStep('1', { jumpData: 'x' })
  skipCurrentStep('1')
  cancelWorkflow('1')
  // Without a dialog the question cannot be put, so the page leaves at once; the truthy last
  // argument turns code 0 into 1.
  cancelWorkflow('1', { closeConfirm }, null, 1)
  const ended = () => log.entries.map(({ detail }) => detail)
  expect(ended()).toEqual([
    ['1', { jumpData: 'x' }, 1],
    ['1', {}, 2],
    ['1', {}, 0],
    ['1', {}, 1],
  ])

  log.clear()
  cancelWorkflow('1', { closeConfirm }, { show })
  const [title, message, [leave, stay]] = show.mock.lastCall ?? []
  expect([title, message, leave.text, stay.text]).toEqual(['确定离开？', '资料未保存', '离开', '继续'])
  // The staying button has no `onPress`, so nothing may reach the log.
  stay.onPress?.()
  expect(ended()).toEqual([])
  leave.onPress()
  expect(ended()).toEqual([['1', {}, 0]])
})

test('a host that knows no results closes the page', () => {
  const { log } = startHost({ without: ['finishWithResult'] })
  finishCurrentStep('1')
  expect(log.entries.map(({ title }) => title)).toEqual(['close_self'])
})
