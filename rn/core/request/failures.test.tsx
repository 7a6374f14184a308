/*
 * Runs whole requests against a simulated host and checks what the member gets to see: one dialog
 * or sheet, a toast, or nothing. Rejections go to the toast functions as they would from a caller,
 * and the overlays tell what is shown. Where a dialog or captcha takes the place of a failure, its
 * text must not appear beneath. Where the page has closed, the text is dropped unless the request
 * outlives it.
 */
import { startHost } from '@test/startHost'
import { act, render } from '@testing-library/react'
import { NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { rootWrapper } from '@/core/page/rootWrapper'
import * as formPost from '@/core/request/formPost'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import { ktGet, ktPost } from '@/core/request/ktRequest'
import { n_fetch } from '@/core/request/n_fetch'
import { parse_json } from '@/core/request/readReply'

const path = 'feed/v6/home_feeds'
const address = `https://open.kelto.example/api/${path}`

/**
 * The form road must stay last: the test of odd host answers cuts it off with slice(0, -1),
 * because it uses the script's fetch even where the host could send.
 */
const roads: (() => Promise<unknown>)[] = [
  () => kel_get(path),
  () => kt_get(path),
  () => ktGet(path),
  () => n_fetch(path),
  () => formPost.get(address).then(parse_json),
]

/** Callers show a failure in one of these ways. */
const askAll = (asked = roads) =>
  Promise.all([
    ...asked.map(ask => ask().catch(toast_error_handler)),
    ...asked.map(ask => ask().catch(error => toast(error.msg ?? error))),
  ])

test.each([
  ['expired', [], 'dialog'],
  ['expired', ['sendRequest'], 'dialog'],
  ['captcha', [], 'sheet'],
  ['captcha', ['sendRequest'], 'sheet'],
] as const)('%s, on a host without %j: one %s for many requests, and no text beneath', async (mood, without, kind) => {
  // With no logout on the host, the dialog's button does no more than close it, and the second
  // round can ask as the same member.
  const { overlays } = startHost({ mood, without: [...without, 'logout'] })
  for (let round = 0; round < 2; round++) {
    await askAll()
    await expect.poll(() => overlays.shown).toMatchObject([{ kind }])
    expect(overlays.toast).toBeUndefined()

    // Once it is answered, the next failure is told again.
    const [shown] = overlays.shown
    // The handler of the first button calls the onClose that openOnce handed out; until then
    // further failures open nothing new.
    if (shown?.kind === 'dialog') overlays.close(shown, shown.buttons[0]?.onPress)
    if (shown?.kind === 'sheet') overlays.close(shown, shown.options[0]?.onPress)
  }
})

// The codes are compared with numbers by strict equality, so without codeOf the text '20001' would
// match none of them and the failure would end as a plain toast.
test.each([
  ['20001', 'dialog'],
  ['30000', 'sheet'],
])('the code %s may come as text', async (error_code, kind) => {
  const { overlays } = startHost()
  // An empty block_info is enough for the captcha, since askCaptcha only asks whether there is
  // one, and `{}` is truthy.
  const reply = { result: 'error', error_code, error_msg: '请稍后再试', block_info: {} }
  NativeModules.KeltoNative.sendRequest = async () => ({ data: JSON.stringify(reply) })
  await kel_get(path).catch(toast_error_handler)
  await expect.poll(() => overlays.shown).toMatchObject([{ kind }])
  expect(overlays.toast).toBeUndefined()
})

// No sheet can take the place of the text here, so it must not be kept from the toast.
test('a host without a captcha: the text says what is wrong', async () => {
  const { overlays } = startHost({ mood: 'captcha', without: ['banCaptcha'] })
  await askAll()
  await expect.poll(() => overlays.toast).toEqual({ text: '操作太频繁，请完成验证' })
})

// A host that answers without data has failed to give a readable reply, whereas a rejection means
// a lost connection, hence the two texts. Chinese words of the host pass unchanged; other words,
// or none, become the standard text.
test.each<[string, () => unknown, string]>([
  ['without data', async () => ({}), '请求失败'],
  ['without anything', async () => undefined, '请求失败'],
  ['by the words of the phone', () => Promise.reject(new Error('Unable to resolve host')), '网络连接失败，请检查网络'],
  ['by nothing', () => Promise.reject(), '网络连接失败，请检查网络'],
  ['by words for members', () => Promise.reject(new Error('网络连接失败')), '网络连接失败'],
])('a host that answers %s', async (_, sendRequest, text) => {
  Object.assign(NativeModules.KeltoNative, { sendRequest })
  for (const ask of roads.slice(0, -1)) await expect(ask()).rejects.toMatchObject({ msg: text, message: text })
})

const Asking = rootWrapper(() => <Text>页面</Text>, 'Asking')

const lostText = '网络连接失败，请检查网络'
const sends = [
  () => kel_post(path, {}, undefined, { outlivesPage: true }),
  () => ktPost(path, {}, undefined, { outlivesPage: true }),
]

test.each<[string, boolean, typeof roads, string[]]>([
  ['open', false, roads, [lostText]],
  ['closed before its request fails', true, roads, []],
  ['closed before what the member wrote is refused', true, sends, [lostText]],
])('a page that is %s', async (_, closes, asks, toasts) => {
  // The first run goes through the host's sendRequest, the second through the script's fetch.
  for (const without of [[], ['sendRequest']]) {
    const host = startHost({ without })
    host.open('Below')
    host.open('Asking')
    render(<Asking auth_info={host.member} req={{ component: 'Asking' }} react_id={host.pages.front?.react_id ?? ''} />)

    // The requests share one promise that the test rejects by hand, so they are still pending when
    // the page closes.
    let fail = () => {}
    const lost = new Promise<never>((_, reject) => {
      fail = () => reject(new TypeError('Failed to fetch'))
    })
    // Replaced in both runs, as the form road needs it even beside a host that can send.
    globalThis.fetch = () => lost
    if (without.length === 0) NativeModules.KeltoNative.sendRequest = () => lost

    const shown = vi.spyOn(NativeModules.KeltoNative, 'toast')
    const asked = askAll(asks)
    // Closing has to follow the asking: forPageInFront notes the page when a request starts and
    // compares it when the request fails.
    if (closes) act(() => host.pages.close())
    fail()
    await asked
    // Several roads and two ways of showing may repeat a text, so only the distinct ones are
    // compared.
    expect([...new Set(shown.mock.calls.flat())]).toEqual(toasts)
  }
})
