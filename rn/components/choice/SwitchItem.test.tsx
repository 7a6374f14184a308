/*
 * Tests the course of a switch setting against a server held in hand: a tap sends a save, which
 * stays open until the test answers it. `slowServer` keeps what was sent and the answers still
 * owed, `Settings` keeps the page's record, and `openSwitch` joins the two and hands out the taps,
 * answers and readings. A test has to tap before it answers, since an answer settles a save that
 * is already waiting.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { SwitchItem } from '@/components/choice/SwitchItem'
import type { SettingCourse } from '@/core/form/Setting'
import { setCurrentPage } from '@/core/page/currentPage'

const lost = { msg: '网络连接失败，请检查网络' }
const refused = { msg: '暂时不能修改', err_body: { result: 'error' } }

/** A server that answers when the test says so. */
function slowServer() {
  const server = { isOn: false, canBeAsked: true, sent: [] as boolean[], answers: [] as ((error?: object) => void)[] }
  const save = (isOn: boolean) =>
    new Promise<void>((resolve, reject) => {
      // A save enters both lists at once, and answers are taken from the front, so the oldest open
      // save is settled first.
      server.sent.push(isOn)
      server.answers.push(error => {
        // One whose answer is lost has done what it was asked.
        if (error !== refused) server.isOn = isOn
        if (error) reject(error)
        else resolve()
      })
    })
  const ask = () => (server.canBeAsked ? Promise.resolve(server.isOn) : Promise.reject(lost))
  return { server, save, ask }
}

function Settings(course: Pick<SettingCourse<boolean>, 'save' | 'ask'>) {
  const [isOn, setOn] = useState(false)
  return <SwitchItem title="隐身访问" isOn={isOn} course={{ ...course, tell: setOn }} />
}

async function openSwitch() {
  const { server, ...course } = slowServer()
  const page = await openPage(<Settings {...course} />)
  const state = () => {
    // A row whose state is unknown has no switch, and this gives null; otherwise it gives a pair
    // such as 'false,true', which is off and busy.
    const view = page.queryByRole('switch')
    return view && [view.getAttribute('aria-checked'), view.getAttribute('aria-busy')].join()
  }
  const tap = () => {
    fireEvent.click(page.getByRole('switch'))
    // The row throttles presses to one in 500 milliseconds, so that time has to pass before a
    // second tap can count.
    passTime(500)
  }
  // Does nothing when no save is waiting.
  const answer = (error?: object) => act(async () => server.answers.shift()?.(error))
  return { page, server, state, tap, answer, toast: () => page.host.overlays.toast?.text }
}

const [off, on, atWork] = ['false,false', 'true,false', 'false,true']

test('a setting is on when the server has agreed, and at work until then', async () => {
  const { state, tap, answer } = await openSwitch()
  tap()
  expect(state()).toBe(atWork)
  await answer()
  await waitFor(() => expect(state()).toBe(on))
})

test('the last tap counts, also while one is on its way', async () => {
  const { server, state, tap, answer } = await openSwitch()
  tap()
  tap()
  // The second tap is held back while the first save is open, and goes out once that one is
  // answered.
  expect(server.sent).toEqual([true])
  await answer()
  expect(server.sent).toEqual([true, false])
  await answer()
  await waitFor(() => expect(state()).toBe(off))
})

// Each row gives the error, the state at the end and the toast. A lost save did reach the server,
// so the second ends as on, and nothing is said.
test.each([
  ['refused, it goes back', refused, off, '暂时不能修改'],
  ['without an answer, it shows what the server has', lost, on, undefined],
])('%s', async (_name, error, then, text) => {
  const { state, tap, answer, toast } = await openSwitch()
  tap()
  await answer(error)
  await waitFor(() => expect(state()).toBe(then))
  await waitFor(() => expect(toast()).toBe(text))
})

test('a state that nobody knows is not off: it can be asked for again', async () => {
  const { page, server, state, tap, answer, toast } = await openSwitch()
  server.canBeAsked = false
  tap()
  await answer(lost)
  const retry = await page.findByText('重试')
  expect(state()).toBeNull()
  await expect.poll(toast).toBe(lost.msg)
  // The lost save had turned the server on, so asking again finds on, not the state from before
  // the tap.
  server.canBeAsked = true
  fireEvent.click(retry)
  await waitFor(() => expect(state()).toBe(on))
})

test('a refusal that comes on another page names its setting', async () => {
  const { page, tap, answer, toast } = await openSwitch()
  tap()
  // Another page becomes the current one while the save is open, so the reason alone would not
  // tell which setting it is about.
  setCurrentPage({ auth_info: page.host.member, req: { component: 'Other' }, react_id: '2' })
  await answer(refused)
  await expect.poll(toast).toBe('“隐身访问”没有保存：暂时不能修改')
})
