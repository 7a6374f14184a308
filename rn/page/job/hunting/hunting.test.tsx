/*
 * Checks the popup, the dialog, the guides and the state page by opening them and acting as the
 * member would. The answer option of openPage sees the path and reply of a request and may replace
 * the reply, which serves to count requests, fail them or hold them back. The later tests use
 * lateSaves to tap while a save is still under way, and getState to read what was stored in the
 * end.
 */
import { holdTime, passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { Dimensions } from 'react-native'
import { expect, test, vi } from 'vitest'
import { kel_get } from '@/core/request/kel_get'
import { HuntStateGuide } from '@/page/job/card/HuntStateGuide'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { goEditWorkExpCanTalk, goExpGuide } from '@/page/job/hunting/canTalkGuides'
import { showJobPreferenceDialog } from '@/page/job/hunting/huntStateDialogs'
import { JobHuntingStatusPopup, type JobHuntingStatusPopupHandle } from '@/page/job/hunting/JobHuntingStatusPopup'

const forced = { selectionStateId: 4, selectionStateVal: '半年内不看机会' }

// The cases are a stored state, none at all, and a forced state where none is stored.
test.each([
  ['1001', undefined, '可以聊聊机会'],
  ['newcomer', undefined, undefined],
  ['newcomer', forced, '半年内不看机会'],
])('the popup of %s, given %o, has %s checked', async (account, popupForceSelectIdAndVal, expected) => {
  const ref = createRef<JobHuntingStatusPopupHandle>()
  const asked: string[] = []
  const page = await openPage(<JobHuntingStatusPopup ref={ref} ping={vi.fn()} />, {
    account: account === 'newcomer' ? account : 'member',
    answer: (path, reply) => {
      asked.push(path)
      return reply
    },
  })
  const open = () => act(async () => ref.current?.changeHunting({ popupForceSelectIdAndVal }))
  await open()
  const checked = async () => {
    // Waits for the options first, so that undefined means no option is checked and not that the
    // options are still loading.
    await page.findByText('仅关注行情')
    return page.queryByRole('radio', { checked: true })?.textContent
  }
  if (expected) expect(await checked()).toContain(expected)
  else expect(await checked()).toBeUndefined()

  // What is known opens at once.
  fireEvent.click(page.getByLabelText('关闭'))
  await vi.waitFor(() => expect(page.queryByText('仅关注行情')).toBeNull())
  const before = asked.length
  await open()
  await page.findByText('仅关注行情')
  // With a selection known, the second opening must add no request. The newcomer without one is
  // left out, since id 0 makes changeHunting ask for the stored state again.
  if (expected) expect(asked).toHaveLength(before)
})

test('a given text that is empty does not replace the stored one', async () => {
  const ref = createRef<JobHuntingStatusPopupHandle>()
  const page = await openPage(<JobHuntingStatusPopup ref={ref} ping={vi.fn()} />)
  // Both fields are falsy, so changeHunting drops them and the stored state shows.
  const given = { selectionStateId: 0, selectionStateVal: '' }
  await act(async () => ref.current?.changeHunting({ popupForceSelectIdAndVal: given }))
  expect((await page.findByRole('radio', { checked: true })).textContent).toContain('可以聊聊机会')
})

test('a popup whose states have not come asks for them again', async () => {
  const ref = createRef<JobHuntingStatusPopupHandle>()
  let isDown = true
  const page = await openPage(<JobHuntingStatusPopup ref={ref} ping={vi.fn()} />, {
    // Both paths of the first opening contain 'opportunity', so neither brings options.
    answer: (path, reply) => (isDown && path.includes('opportunity') ? { result: 'error' } : reply),
  })
  await act(async () => ref.current?.changeHunting({ popupForceSelectIdAndVal: forced }))
  isDown = false
  fireEvent.click(await page.findByText('点击重试'))
  await page.findByText('仅关注行情')
  // The retry calls changeHunting without arguments. The forced id 4 must come from what the popup
  // remembered of the failed opening.
  expect(page.getByRole('radio', { checked: true }).textContent).toContain(forced.selectionStateVal)
})

// The widths lie on either side of the limit of 340: 375 gets the longer label, 320 the shorter.
// The toast names the state, whose wording differs from the button's.
test.each([
  [375, 0, '可以聊聊更多机会', '已修改求职意向为「仅关注行情」', 'onConfirm'],
  [320, 1, '关注更多机会', '已修改求职意向为「可以聊聊机会」', 'onCancel'],
] as const)('on a page %i wide, button %i of "%s"', async (width, place, open, toast, called) => {
  const page = await openPage(null)
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 812, scale: 1, fontScale: 1 })
  const show = vi.fn()
  const asking = { onConfirm: vi.fn(), onCancel: vi.fn(), onClose: vi.fn(), ping: vi.fn() }
  showJobPreferenceDialog({ context: page, dialog: { show }, ...asking })
  const [, message, buttons, { onHide }] = show.mock.lastCall ?? []
  expect(message).toContain(`「${open}」`)
  expect(buttons[1].text).toBe(open)
  buttons[place].onPress()
  // submitHuntState calls the callback right after showing the toast, so once the toast is there
  // the callback can be checked.
  await vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(toast))
  // Exactly one callback may have run. ping is left out because a successful change calls it as
  // well.
  expect(Object.entries(asking).filter(([name, fn]) => name !== 'ping' && fn.mock.calls.length > 0)).toEqual([
    [called, asking[called]],
  ])
  onHide()
  expect(asking.onClose).toHaveBeenCalled()
})

test.each([
  ['my_resume', false, false],
  ['my_resume', true, true],
  ['chat', false, true],
])('from %s, a job that is open %s: the editor opens %s', async (from, isOpen, expected) => {
  const { host, react_id } = await openPage(null)
  const callback = vi.fn()
  // The from that decides stands in the page's request, not among the arguments of
  // goEditWorkExpCanTalk.
  const context = { react_id, req: { component: 'Test', from } }
  goEditWorkExpCanTalk({ context, record: { id: 10011, isOpen }, callback })
  expect(callback).toHaveBeenCalledWith({ open: expected })
  await vi.waitFor(() => expect(host.pages.front?.target.includes('EditWorkExpCanTalk')).toBe(expected))
})

// Either flag is enough for the education guide, also when the other is 0 or absent.
test.each([
  [{ is_student: 1, workComplete: 0 }, 'GuideEduExp'],
  [{ workComplete: 1 }, 'GuideEduExp'],
  [{}, 'GuideWorkExp'],
])('who is %o is led to %s', async (member, target) => {
  const { host } = await openPage(null)
  goExpGuide(member)
  await vi.waitFor(() => expect(host.pages.front?.target).toContain(target))
})

// Without closeAfterSubmit the button reads 下一步, and the page that is on top afterwards must show
// the state just chosen.
test('the page of the state is followed by the whole preference', async () => {
  const page = await openPage('JobHuntingStatus', { account: 'newcomer' })
  fireEvent.click(await page.findByText('仅关注行情'))
  fireEvent.click(page.getByText('下一步'))
  const form = await page.openTop()
  await form.findByText('求职偏好')
  await form.findByText('仅关注行情')
})

/** Answers to what is saved come when the test says so. */
function lateSaves() {
  const late: (() => void)[] = []
  // The question mark singles out the saves: a read such as preference/opportunity/info_v2 goes on
  // with a slash and is answered at once.
  const answer = (path: string, reply: unknown) =>
    path.includes('preference/opportunity?') ? new Promise(resolve => late.push(() => resolve(reply))) : reply
  // The count is that of all saves so far, as late is never emptied. release(2) waits for the
  // second save and then answers the newest.
  const release = async (count: number) => {
    await expect.poll(() => late).toHaveLength(count)
    late.at(-1)?.()
  }
  return { answer, release }
}

const getState = async () =>
  (await kel_get<HuntingPreference>('job/v3/preference/opportunity/info_v2')).hunt_state?.value
const option = (page: OpenedPage, text: string) => page.findByRole('radio', { name: new RegExp(text) })

test('a page that asks for the state of the search closes with the one that stands there', async () => {
  const { answer, release } = lateSaves()
  const below = await openPage('SetHunting', { answer })
  act(() => below.host.open('JobHuntingStatus?closeAfterSubmit=1'))
  const page = await below.openTop()
  fireEvent.click(await option(page, '仅关注行情'))
  fireEvent.click(page.getByText('完成'))
  // The save is still held back here, so this tap must change neither the checked option nor what
  // is stored.
  fireEvent.click(await option(page, '半年内不看机会'))
  expect(page.getByRole('radio', { checked: true }).textContent).toContain('仅关注行情')
  await release(1)
  await expect.poll(() => below.host.overlays.toast?.text).toBe('保存成功')
  expect(await getState()).toBe('仅关注行情')
})

test('a state that is saved by a tap can be corrected by another one, and not by the tap before it was there', async () => {
  const { answer, release } = lateSaves()
  const onClose = vi.fn()
  holdTime()
  const page = await openPage(<HuntStateGuide ping={vi.fn()} onClose={onClose} />, { answer })
  tapAt(await option(page, '可以聊聊机会'))
  // The first tap came as soon as the option appeared. Nothing may be checked even after this time
  // has passed, so that tap did not count.
  passTime(1000)
  expect(page.queryByRole('radio', { checked: true })).toBeNull()
  tapAt(await option(page, '可以聊聊机会'))
  tapAt(await option(page, '半年内不看机会'))
  // Two taps have counted by now, yet exactly one save may be waiting. The second save goes out
  // after the first is answered, which keeps the last tap as the stored one.
  await release(1)
  await release(2)
  // Two saves, but a single closing.
  await expect.poll(() => onClose.mock.calls).toHaveLength(1)
  expect(await getState()).toBe('半年内不看机会')
})

test('where the correction of a state is refused, the one that was stored before it shows', async () => {
  const { answer, release } = lateSaves()
  let saves = 0
  const page = await openPage(<HuntStateGuide ping={vi.fn()} />, {
    answer: (path, reply) =>
      path.includes('preference/opportunity?') && ++saves > 1
        ? { result: 'error', error_msg: '操作太频繁' }
        : answer(path, reply),
  })
  fireEvent.click(await option(page, '可以聊聊机会'))
  fireEvent.click(await option(page, '半年内不看机会'))
  await release(1)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('操作太频繁')
  // The first save went through, so the display falls back to it and not to an empty choice.
  expect(page.getByRole('radio', { checked: true }).textContent).toContain('可以聊聊机会')
})

// This path brings the page its options, without which fetchStates throws.
testDamagedReplies('guidance_step_1', answer => openPage('JobHuntingStatus', { answer }))
