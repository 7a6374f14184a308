/*
 * Drives the stores behind forms, buttons and settings, mostly through their hooks, and compares
 * what is shown with what was sent. Where timing matters, a test holds the answer back and lets it
 * go itself, so that it can tap or type in between. Hooks are rendered inside a page, since they
 * take its id from the context; a setting is built directly and gets its id by hand.
 */
import { passTime } from '@test/clock'
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { FormOptions } from '@/core/form/Form'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { Setting } from '@/core/form/Setting'
import { useForm } from '@/core/form/useForm'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'

/** A request that is answered when the test says so. */
function request() {
  // Each call of `ask` puts its own resolver here, so `answer` settles only the latest request.
  let answer = () => {}
  const ask = vi.fn(() => new Promise<void>(resolve => (answer = resolve)))
  return { ask, answer: () => act(async () => answer()) }
}

// The last column is `isSending` after the answer. A page that `goBack` has marked as leaving
// never gets its button back, because `Sending.run` then skips the reset.
test.each([
  ['free again after the answer', () => {}, false],
  ['busy until its page has closed', () => goBack('1', 1000), true],
])('of two taps a button sends one, and is %s', async (_name, then, isBusy) => {
  startHost()
  const { ask, answer } = request()
  const { result } = renderHook(() => useSending(() => ask().then(then)), { wrapper: inPage() })
  // Both taps fall before the next render, so the second must be stopped by the store's own state,
  // not by a rendered one.
  const tapTwice = () => act(() => void [result.current.send(), result.current.send()])
  tapTwice()
  expect(result.current.isSending).toBe(true)
  await answer()
  expect(result.current.isSending).toBe(isBusy)
  tapTwice()
  expect(ask).toHaveBeenCalledTimes(isBusy ? 1 : 2)
})

test('what a tap opens after a question is opened once, and again once it had time to come', async () => {
  const { ask, answer } = request()
  const open = () => openAfterAsking('editor', ask)
  open()
  // While the question is open the way is busy without end, so even 5000 ms free nothing. The
  // answer sets a limit of 500 ms: at once 500 are left and the tap is dropped, after 501 it is -1
  // and the next one asks.
  passTime(5000)
  open()
  expect(ask).toHaveBeenCalledTimes(1)
  await answer()
  open()
  expect(ask).toHaveBeenCalledTimes(1)
  passTime(501)
  open()
  expect(ask).toHaveBeenCalledTimes(2)
})

const empty = { name: '', city: '' }
type Values = typeof empty

/**
 * The options come last, so a `save` among them replaces the mock that is returned here.
 */
function openForm(options: Partial<FormOptions<Values, unknown>> = {}) {
  const { overlays } = startHost()
  const save = vi.fn(async (_values: Values) => {})
  const { result, rerender } = renderHook(
    (loaded: Partial<Values>) => useForm({ initial: { ...empty, ...loaded }, save, ...options }),
    { wrapper: inPage(), initialProps: {} },
  )
  return {
    save,
    load: rerender,
    form: () => result.current,
    set: (changes: Partial<Values>) => act(() => result.current.set(changes)),
    submit: () => act(() => result.current.submit()),
    toast: () => overlays.toast?.text,
  }
}

test('a record that comes late fills only what the member has not typed', () => {
  const { form, set, load } = openForm()
  set({ name: '林晚' })
  load({ name: '小林', city: '临江' })
  expect(form()).toMatchObject({ values: { name: '林晚', city: '临江' }, isChanged: true })
  // The name still counts as typed, but it now equals the loaded one, and only the difference in
  // values makes a form changed.
  set({ name: '小林' })
  expect(form().isChanged).toBe(false)
})

test('what is wrong keeps the form from being sent, until it is mended', async () => {
  // Gives false for 火星, which stops the sending without any text at a field. Otherwise it gives an
  // object, and one whose texts are all undefined lets the form through.
  const check = ({ name, city }: Values) => city !== '火星' && { name: name ? undefined : '请填写姓名' }
  const { form, set, submit, save } = openForm({ check })
  await submit()
  expect(form().errors).toEqual({ name: '请填写姓名' })
  set({ name: '林晚', city: '火星' })
  expect(form().errors).toEqual({})
  await submit()
  expect(save).not.toHaveBeenCalled()

  set({ city: '临江' })
  await submit()
  expect(save).toHaveBeenCalledWith({ name: '林晚', city: '临江' })
})

test('what was typed outlives a refusal, whose text is a toast or stands at its field', async () => {
  const save = () => Promise.reject({ msg: '昵称已被占用', message: '' })
  const plain = openForm({ save })
  plain.set({ name: '林晚' })
  await plain.submit()
  await expect.poll(plain.toast).toBe('昵称已被占用')
  expect(plain.form()).toMatchObject({ values: { name: '林晚' }, isChanged: true, isSending: false })

  // With `onRefused` the error ends at the field; without it, it is thrown on to `Sending`, which
  // makes the toast.
  const atField = openForm({ save, onRefused: error => ({ name: (error as { msg: string }).msg }) })
  await atField.submit()
  expect([atField.form().errors, atField.toast()]).toEqual([{ name: '昵称已被占用' }, undefined])
})

test('a slip in the code is no refusal, whatever the form makes of those', async () => {
  const report = vi.spyOn(console, 'error').mockReturnValue()
  const slip = new TypeError('undefined is not a function')
  const onRefused = vi.fn()
  const { submit, toast } = openForm({ save: () => Promise.reject(slip), onRefused })
  await submit()
  expect(report).toHaveBeenCalledWith(slip)
  expect([onRefused.mock.calls, toast()]).toEqual([[], undefined])
})

test('a form takes no change while it saves: what stands there is what was sent', async () => {
  const { ask, answer } = request()
  const { form, set, load } = openForm({ save: ask })
  set({ name: '林晚', city: '临江' })
  act(() => void form().submit())
  set({ city: '海东' })
  expect(form().values.city).toBe('临江')
  await answer()
  expect(form()).toMatchObject({ values: { name: '林晚', city: '临江' }, isChanged: false })
  // Saving emptied what was typed, so only the city is typed now, and the server's spelling of the
  // name can come through.
  set({ city: '海东' })
  // The server writes some things its own way.
  load({ name: '林 晚', city: '临江' })
  expect(form().values).toEqual({ name: '林 晚', city: '海东' })
})

test('two open pages that save one setting end with what the server took last, however late its answers are', async () => {
  startHost()
  let server = false
  const told: boolean[] = []
  const answers: (() => void)[] = []
  const save = (isOn: boolean) => {
    server = isOn
    return new Promise<void>(resolve => answers.push(resolve))
  }
  const open = (react_id: string) =>
    new Setting({ title: '隐身访问', save, ask: async () => server, tell: isOn => told.push(isOn) }, false, react_id)
  // Both settings share a title, so the second save waits for the first. It is sent although that
  // page already holds false, since a choice is sent at least once.
  const chosen = Promise.all([open('1').choose(true), open('2').choose(false)])
  // The latest answer comes first.
  for (let left = 2; left > 0; left--) {
    // In a queue only one answer waits in each round. Were both saves under way together, `pop`
    // would answer the second first, and the last value told would be true while the server has
    // false.
    await expect.poll(() => answers.length).toBeGreaterThan(0)
    answers.pop()?.()
  }
  await chosen
  expect(told.at(-1)).toBe(server)
})
