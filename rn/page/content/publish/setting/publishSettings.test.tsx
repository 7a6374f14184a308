/*
 * Runs the two settings pages over a simulated editor and reads from the host's log what they
 * broadcast to it. A page test opens the editor, lays a page over it with `openOver`, taps, leaves
 * or confirms, and then compares what `told` returns. Leaving comes before that comparison because
 * `PubSettingPage` reports then. The last two tests call the plain functions directly.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { NativeModules, Text } from 'react-native'
import { expect, test } from 'vitest'
import { getInitialPubDeclaration, shouldShowPubDeclaration } from '@/page/content/publish/setting/pubDeclaration'
import { buildPubSettingPayload, parseInfoToPubSetting } from '@/page/content/publish/setting/pubSetting'

type Opened = Awaited<ReturnType<typeof openPage>>

const openEditor = () => openPage(<Text>写点什么</Text>)

/** As the editor opens a page over itself, with what it knows of the post. */
async function openOver(editor: Opened, screen: string, info?: object, rest = '') {
  // `info` travels as JSON text inside a URL, so it is encoded; `rest` is appended raw and has to
  // bring its own `&`.
  editor.host.open(`${screen}?transparent=1&info=${encodeURIComponent(JSON.stringify(info ?? {}))}${rest}`)
  const page = await editor.openTop()
  await page.findByLabelText('关闭')
  return page
}

/** What the editor was told, by the broadcast's name. */
const told = ({ host }: Opened, name = 'pub_setting_changed') =>
  host.log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)

/**
 * In the order of the switches on the page, then the declaration: `settings(0, 1, 1, 2)` is
 * identity off, real names only, watermark on, made with AI.
 */
const settings = (
  cmty_identity: number,
  comment_support_type: number,
  user_watermark: number,
  declaration: number,
) => ({
  ...{ cmty_identity, comment_support_type, user_watermark },
  pub_declaration: declaration,
})

const press = (page: Opened, name: string) => fireEvent.click(page.getByLabelText(name))
const isOn = (page: Opened, name: string) => page.getByLabelText(name).getAttribute('aria-checked') === 'true'
/**
 * A list rather than one label, so that `[]` stands for nothing chosen and two lit chips would
 * show up.
 */
const chosen = (page: Opened) =>
  page
    .getAllByRole('radio')
    .flatMap(radio => (radio.getAttribute('aria-checked') === 'true' ? [radio.textContent] : []))
const switches = ['展示社区身份', '仅限实名评论', '图片加水印']

test('the editor learns the settings when the back button closes them, and the next post keeps the lasting ones', async () => {
  const editor = await openEditor()
  const page = await openOver(editor, 'PubSettingPage')
  for (const name of switches) press(page, name)
  fireEvent.click(page.getByText('含AI辅助创作'))
  editor.host.back()
  await waitFor(() => expect(told(editor)).toEqual([settings(0, 1, 1, 2)]))

  const again = await openOver(editor, 'PubSettingPage', settings(0, 1, 1, 2))
  await waitFor(() => expect(switches.map(name => isOn(again, name))).toEqual([false, true, true]))
  expect(chosen(again)).toEqual(['含AI辅助创作'])
  press(again, '关闭')
  await waitFor(() => expect(told(editor)).toHaveLength(2))
  expect(editor.host.pages.pages).toHaveLength(1)

  const nextPost = await openOver(editor, 'PubSettingPage')
  // Identity off and watermark on were kept. Real names only was stored as 0, and so was the
  // declaration, which becomes 5 for a post that is no video.
  await waitFor(() => expect(switches.map(name => isOn(nextPost, name))).toEqual([false, false, true]))
  expect(chosen(nextPost)).toEqual(['无需创作声明'])
  editor.host.pages.close()
  await waitFor(() => expect(told(editor).at(-1)).toEqual(settings(0, 0, 1, 5)))
})

test('whoever leaves before the stored settings came has not changed them, and a touched switch stays', async () => {
  const editor = await openEditor()
  const { KeltoNative } = NativeModules
  const waiting: (() => void)[] = []
  // Holds each answer back until the test gives it, so the page can close while its stored
  // settings are still awaited.
  KeltoNative.getCacheData = (key: string, answer: (text: string) => void) =>
    waiting.push(() => answer(key.startsWith('pub_setting_key_') ? JSON.stringify(settings(0, 0, 0, 0)) : ''))

  const page = await openOver(editor, 'PubSettingPage')
  press(page, '图片加水印')
  editor.host.pages.close()
  // Leaves time for a premature broadcast to appear; an immediate check could miss it.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(told(editor)).toEqual([])
  for (const answer of waiting) answer()
  // The stored identity 0 replaces the default 1, the touched watermark stays 1 over the stored 0,
  // and declaration 0 becomes 5.
  await waitFor(() => expect(told(editor)).toEqual([settings(0, 0, 1, 5)]))
})

// Only a number under `show` counts: the text '0' is none, so the identity stays on.
test.each<[string, unknown, boolean]>([
  ['nothing', undefined, true],
  ['a text', { show: '0' }, true],
  ['the number 0', { show: 0 }, false],
])('without whole settings the switch of the identity counts alone: %s', async (_name, stored, on) => {
  const editor = await openEditor()
  const { KeltoNative } = NativeModules
  if (stored) KeltoNative.setCacheData(`cmtyIdentity_${editor.host.member.u}`, JSON.stringify(stored))
  const page = await openOver(editor, 'PubSettingPage')
  await expect.poll(() => isOn(page, '展示社区身份')).toBe(on)
  editor.host.pages.close()
  await waitFor(() => expect(told(editor)).toEqual([settings(on ? 1 : 0, 0, 0, 5)]))
})

test('a video begins without a declaration, and a setting of the post comes before that of the route', async () => {
  const editor = await openEditor()
  const page = await openOver(editor, 'PubSettingPage', {}, '&is_video=1&comment_support_type=1')
  // Real names only comes from the route, as `info` is empty here; `is_video=1` keeps the
  // declaration at 0, so no chip is lit.
  expect([isOn(page, '仅限实名评论'), chosen(page)]).toEqual([true, []])
  editor.host.pages.close()
  await waitFor(() => expect(told(editor)).toEqual([settings(1, 1, 0, 0)]))
})

test('publishing goes on with the declaration that it was held back for', async () => {
  const editor = await openEditor()
  const page = await openOver(editor, 'PubDeclarationPage', { user_watermark: '1', pub_declaration: 0 })
  // Without effect, as the button is disabled while the declaration is 0: the one settings
  // broadcast expected below carries 3.
  fireEvent.click(page.getByText('继续发布'))
  fireEvent.click(page.getByText('无需创作声明'))
  expect(page.queryByText(/读者会看到/)).toBeNull()
  fireEvent.click(page.getByText('转载非原创'))
  page.getByText('读者会看到「转载非原创」')
  const publish = page.getByText('继续发布')
  for (const _tapInHaste of [1, 2]) fireEvent.click(publish)
  await waitFor(() => expect(told(editor, 'pub_continue')).toEqual([{ action: 'continue' }]))
  expect(told(editor)).toEqual([settings(1, 0, 1, 3)])
})

// `'yes'` can't be read as a number and falls back to 0. An override of 0 wins over the known 3,
// while `null` gives way to it.
test.each<[object, object, ReturnType<typeof settings>]>([
  [{}, {}, settings(1, 0, 0, 0)],
  [{ cmty_identity: '0', user_watermark: 'yes' }, {}, settings(0, 0, 0, 0)],
  [{ pub_declaration: 3 }, {}, settings(1, 0, 0, 3)],
  [{ pub_declaration: 3 }, { pub_declaration: 0 }, settings(1, 0, 0, 0)],
  [{ pub_declaration: 3 }, { pub_declaration: '' }, settings(1, 0, 0, 0)],
  [{ pub_declaration: 3 }, { pub_declaration: null }, settings(1, 0, 0, 3)],
])('%o with %o', (known, overrides, payload) => {
  // Compared as text, so the order of the fields counts too.
  expect(JSON.stringify(buildPubSettingPayload(known, overrides))).toBe(JSON.stringify(payload))
})

test('what says nothing is not shown, and what cannot be read is empty', () => {
  const shown = [undefined, {}, { desc: ' ' }, { desc: '无需声明' }, { desc: ' 无需创作声明 ' }, { desc: '转载非原创' }]
  expect(shown.map(shouldShowPubDeclaration)).toEqual([false, false, false, false, false, true])
  expect([undefined, '', '{', 'null'].map(parseInfoToPubSetting)).toEqual([{}, {}, {}, {}])
  // Unreadable text counts as 0, which becomes 5 outside a video; in a video even -1 passes
  // through unchanged.
  expect([getInitialPubDeclaration('x', false), getInitialPubDeclaration(-1, true)]).toEqual([5, -1])
})
