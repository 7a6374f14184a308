/*
 * Runs a flow of two steps on a test host and checks which page is in front and which status
 * events have gone out after each way of leaving a step. Pages are numbered in the order of
 * opening, so the page that begins the flow is 1 and the first step is 2. Status is told only when
 * the whole flow ends.
 */
import { expect, test } from 'vitest'
import { createTestHost, nextTask } from './testHost'

async function startSteps() {
  const { host, events, KeltoNative } = createTestHost()
  host.open('First')
  KeltoNative.startWorkflow?.('1', ['vornkelto://workexp', 'vornkelto://rct?component=Last'], null, true)
  await nextTask()
  const states = () => events.filter(({ name }) => name === 'Workflow_StatusChanged').map(({ data }) => data)
  return { host, states, KeltoNative, front: () => host.pages.front?.target }
}

test('a native page is a step like any other, and the last one ends the flow', async () => {
  const { host, states, front } = await startSteps()
  expect(front()).toBe('vornkelto://workexp')
  // Page 1 began the flow but is not a step of it.
  expect([host.workflows.isStep('1'), host.workflows.isStep('2')]).toEqual([false, true])

  host.workflows.finish('2', '{}', 1)
  expect([front(), states()]).toEqual(['Last', []])
  host.workflows.finish('3', '{}', 2)
  expect([front(), states()]).toEqual(['First', [{ reactId: '1', status: 'success' }]])
})

test('a flow whose step is left without a word is given up, and told so once', async () => {
  const { host, states, KeltoNative, front } = await startSteps()
  KeltoNative.close?.()
  await nextTask()
  expect([front(), states()]).toEqual(['First', [{ reactId: '1', status: 'cancel' }]])
  // The flow is forgotten once cancelled, so later closings tell nothing more.
  host.open('Other')
  host.pages.close()
  expect(states()).toHaveLength(1)
})

test('a step that opens the page that goes on, and closes, is done when that page closes', async () => {
  const { host, states, front } = await startSteps()
  host.open('Editor')
  // Editor, page 3, lies above the closing step and takes over as the step, so the flow neither
  // goes on nor ends.
  host.pages.close('2')
  await nextTask()
  expect([front(), states()]).toEqual(['Editor', []])
  host.open('NextEditor')
  host.pages.close('3')
  // Nothing that took over is left above page 4, so the flow goes on to Last. That step starts
  // afresh, and closing it below therefore counts as giving up.
  host.pages.close('4')
  await nextTask()
  expect([front(), states()]).toEqual(['Last', []])
  host.pages.close()
  await nextTask()
  expect([front(), states()]).toEqual(['First', [{ reactId: '1', status: 'cancel' }]])
})

test('a step may have several pages, of which each names the next', async () => {
  const { host, states, front } = await startSteps()
  host.workflows.finish('2', '{"nextPage":"vornkelto://rct?component=Second"}', 1)
  expect([front(), states()]).toEqual(['Second', []])
  host.workflows.finish('3', '{}', 1)
  expect([front(), host.pages.pages.map(({ target }) => target)]).toEqual(['Last', ['First', 'Last']])
  // A positive code alone would end this last step with success, but a page that follows outside
  // the flow makes it a cancel.
  host.workflows.finish('4', '{"flowAction":"enter_browse"}', 1)
  expect([front(), states()]).toEqual(['JobDetailSlideList', [{ reactId: '1', status: 'cancel' }]])
})
