/*
 * Checks how a guide step is answered, passed by and left, on the page stack of a test host. Two
 * tables call `getProgress` and `stepsOf` directly. The other tests open a step above
 * AccountSettings, tap it as a member would, and read the outcome from the host: its stack, its
 * toast and the route of its front page. Replies come later than the taps, so outcomes are
 * awaited.
 */
import { answerHost } from '@test/answerHost'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getProgress } from '@/page/profile/chain/getProgress'
import { stepsOf } from '@/page/profile/guideFrame/stepBar'

// With a single page the chain decides: `['a']` with `['a']` gives 0, with `['a', 'b']` 1. Without
// a page it is 0 however long the chain is. The number 0 wins over two pages, while the text '1'
// is passed over.
test.each([
  [[], ['a', 'b'], undefined, 0],
  [['a'], ['a'], undefined, 0],
  [['a'], ['a', 'b'], undefined, 1],
  [['a', 'b'], [], undefined, 1],
  [['a', 'b'], [], 0, 0],
  [[], [], '1', 0],
])('with the pages %j, the chain %j and the progress %j it is %i', (pages, chain, progress, expected) => {
  expect(getProgress(pages, chain, progress)).toBe(expected)
})

// Finished studies put `edu` before `work`, whether the 2 comes as a number or as a text, and also
// when both are finished. From `business` the usual order stays. A student has no `work` step, and
// JSON that breaks off counts as nothing known.
test.each([
  [undefined, '', ['business', 'work', 'edu']],
  ['{"work_exp_completed":2}', '', ['business', 'work', 'edu']],
  ['{"edu_exp_completed":"2"}', '', ['business', 'edu', 'work']],
  ['{"work_exp_completed":2,"edu_exp_completed":2}', '', ['business', 'edu', 'work']],
  ['{"edu_exp_completed":2}', 'business', ['business', 'work', 'edu']],
  ['{"is_student":true}', '', ['business', 'edu']],
  ['{', '', ['business', 'work', 'edu']],
])('after %s from %j the steps are %j', (extendData, sourcePage, expected) => {
  expect(stepsOf('edu', extendData, sourcePage).map(({ type }) => type)).toEqual(expected)
})

const params = encodeURIComponent('{"title":"你擅长什么？"}')
/**
 * Later tests derive their routes from this one with `replace`, which changes the first match
 * alone, so neither `10011` nor `?` may occur earlier in it.
 */
const tagsStep = `GlobalWorkGuide?from=guide_resume_for_tags&id=10011&guideflag=true&variable=v1&params=${params}`

/**
 * AccountSettings lies below so that a test can tell a step that closed from one that was
 * replaced.
 */
async function openAbove(target: string, switches = {}) {
  const below = await openPage('AccountSettings', switches)
  below.host.open(target)
  return { below, step: await below.openTop() }
}
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * The whole stack from the bottom up, so an expected list also proves that no further page is
 * open.
 */
const targets = ({ host }: OpenedPage) => host.pages.pages.map(({ target }) => target)
const chips = (page: OpenedPage) => page.findAllByRole('checkbox')

test('a step is saved with three tags, opens the one that the server names, once, and is gone', async () => {
  const { step } = await openAbove(tagsStep)
  await step.findByText('你擅长什么？')
  // Tags that are chosen from the start are taken off first. Otherwise they would count towards
  // the three, and the two taps below would not fall short.
  for (const chip of await chips(step)) if (chip.getAttribute('aria-checked') === 'true') fireEvent.click(chip)
  for (const chip of (await chips(step)).slice(0, 2)) fireEvent.click(chip)
  fireEvent.click(step.getByText('下一步'))
  await waitFor(() => expect(toast(step)).toBe('请选择3个标签'))
  const third = (await chips(step))[2] as HTMLElement
  fireEvent.click(third)
  await new Promise(resolve => setTimeout(resolve, 260))
  fireEvent.click(step.getByText('下一步'))
  // The second tap follows at once, while the first is still being sent. It must not open another
  // page.
  fireEvent.click(step.getByText('下一步'))
  // The page is told by its `react_id`, because the next step is a GlobalWorkGuide too and its
  // target would look the same.
  await waitFor(() => expect(step.host.pages.pages.some(({ react_id }) => react_id === step.react_id)).toBe(false))
  expect(targets(step)).toEqual(['AccountSettings', 'GlobalWorkGuide'])
  expect(step.host.pages.front?.req).toMatchObject({ from: 'guide_resume_for_description', id: 10011, variable: 'v1' })
})

test('without an answer the step stays, and says nothing', async () => {
  // `answer` gets the reply that the host would give anyway. Handing it back leaves every other
  // request as it is, so only the one that ends the step fails.
  const answer = vi.fn((path: string, reply: unknown) =>
    path.includes('tutorial_update_context') ? { result: 'error', error_msg: '出错了' } : reply,
  )
  const { step } = await openAbove(tagsStep, { answer })
  fireEvent.click(await step.findByText('跳过'))
  await waitFor(() => expect(answer.mock.calls.flat().join()).toContain('tutorial_update_context'))
  // Two pages and no toast are true before the reply as well, so `waitFor` would pass too early.
  // The host has to come to rest first.
  await hostRests()
  expect(targets(step)).toHaveLength(2)
  expect(toast(step)).toBeUndefined()
})

test('who has left by a swipe is led nowhere when the answer comes', async () => {
  // Holds the reply back until the test lets it go, so that the page can be closed while the
  // request is under way.
  let answerNow: (() => void) | undefined
  const { step } = await openAbove(tagsStep, {
    answer: (path: string, reply: unknown) =>
      path.includes('tutorial_update_context')
        ? new Promise(resolve => {
            answerNow = () => resolve(reply)
          })
        : reply,
  })
  fireEvent.click(await step.findByText('跳过'))
  await waitFor(() => expect(answerNow).toBeDefined())
  // Closed on the host's side, without a tap on any button of the page.
  step.host.pages.close()
  await hostRests()
  answerNow?.()
  await hostRests()
  expect(targets(step)).toEqual(['AccountSettings'])
})

test('a step about a job that is gone can be passed by', async () => {
  // The job cannot be loaded under this id, so the page offers a retry. Skipping must work without
  // the record.
  const { step } = await openAbove(tagsStep.replace('10011', '424242'))
  await step.findByText('点击重试')
  fireEvent.click(step.getByText('跳过'))
  await waitFor(() => expect(step.host.pages.front?.req.from).toBe('guide_resume_for_description'))
})

test('what is chosen is not lost to a tap beside the button', async () => {
  const { step } = await openAbove(tagsStep)
  fireEvent.click((await chips(step))[0] as HTMLElement)
  fireEvent.click(step.getByText('跳过'))
  // One chosen tag is enough for a question before the step is skipped. Cancelling it must leave
  // the very same page in front.
  expect(await answerHost(step.host, '取消')).toMatchObject({ kind: 'dialog' })
  expect(targets(step)).toHaveLength(2)
  expect(step.host.pages.front?.react_id).toBe(step.react_id)
})

test.each([
  'GlobalWorkGuide&from=guide_resume_for_new_exp',
  'GlobalWorkGuide&from=guide_resume_for_tags&id=10011',
  'GlobalEduGuide&from=guide_resume_for_student',
])("the phone's own button ends %s as the one on the page does: the host's flow goes on", async first => {
  const below = await openPage('AccountSettings')
  // The component already stands behind `?component=`, so its own fields are joined with `&`.
  // MinePage comes second to show whether the flow went on.
  const steps = [`vornkelto://rct?component=${first}&scene=guide`, 'vornkelto://rct?component=MinePage']
  KeltoNative.startWorkflow?.(below.react_id, steps, null, true)
  await waitFor(() => expect(targets(below)).toHaveLength(2))
  const step = await below.openTop()
  await step.findByLabelText('关闭')
  // The label was awaited first, so the page is built before the phone's button is pressed.
  below.host.back()
  await waitFor(() => expect(targets(below)).toEqual(['AccountSettings', 'MinePage']))
})

test("a step of the host's own flow hands it on to the next one, and the flow goes on after the last", async () => {
  const below = await openPage('AccountSettings')
  const first = `vornkelto://rct?component=${tagsStep.replace('?', '&')}&scene=guide`
  KeltoNative.startWorkflow?.(below.react_id, [first, 'vornkelto://rct?component=MinePage'], null, true)
  await waitFor(() => expect(targets(below)).toHaveLength(2))
  const step = await below.openTop()
  fireEvent.click(await step.findByText('跳过'))
  await waitFor(() => expect(step.host.pages.front?.req).toMatchObject({ from: 'guide_resume_for_description' }))
  // Still two pages: the next step has taken the place of the first, and MinePage waits until that
  // one is closed too.
  await waitFor(() => expect(targets(below)).toHaveLength(2))
  below.host.pages.close()
  await waitFor(() => expect(targets(below)).toEqual(['AccountSettings', 'MinePage']))
})

// `from` has no 'student' in it, so `readGuideStep` takes `work_exp_id`, 10011, as the id. Studies
// that are still open then lead to their editor with 10016; finished ones leave nothing to open,
// and the page below is in front again.
test.each([
  ['{"work_exp_id":10011,"edu_exp_id":10016}', 'EditEduExp', { from: 'useGuideParamsHandle_work', id: 10016 }],
  ['{"work_exp_id":10011,"edu_exp_completed":2}', 'AccountSettings', {}],
])('asked in the older way with %s, the step leads to %s', async (extendData, target, opened) => {
  const { step } = await openAbove(
    `GlobalWorkGuide?from=guide_resume_for_tags&extendData=${encodeURIComponent(extendData)}`,
  )
  const free = (await chips(step)).filter(chip => chip.getAttribute('aria-checked') !== 'true')
  for (const chip of free.slice(0, 3)) fireEvent.click(chip)
  fireEvent.click(step.getByText('下一步'))
  await waitFor(() => expect(step.host.pages.pages.some(({ react_id }) => react_id === step.react_id)).toBe(false))
  // Spreading `false` adds no field, so the route is compared for EditEduExp alone.
  expect(step.host.pages.front).toMatchObject({ target, ...(target === 'EditEduExp' && { req: opened }) })
})
