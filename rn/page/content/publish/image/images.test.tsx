/*
 * Covers the way of a picture through the host: picking, uploading, taking it from the screen and
 * sharing it from the panel. Single host methods are replaced by ones with a prepared answer,
 * which also record their arguments. The first tests call the helpers directly, while the later
 * ones open the panel and press its channels. Expected values therefore show both what the member
 * sees and what exactly the host is handed.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, renderHook, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { pickImage } from '@/components/image/pickImage'
import { isSupportUploadV2, uploadImage } from '@/components/image/uploadImage'
import { ImageSharePanel } from '@/page/content/publish/image/ImageSharePanel'
import { previewSizeOf } from '@/page/content/publish/image/previewSizeOf'
import { outcomeOf } from '@/page/content/publish/image/shareLocalImage'
import { useLocalImage } from '@/page/content/publish/image/useLocalImage'

/** The host answers with the text, and tells what it was asked. */
function lend(name: string, text?: string) {
  // The host's methods take their callback as the last argument. It is called at once here, and
  // left out again when the recorded arguments are read.
  const method = vi.fn((...args: unknown[]) => (args.at(-1) as (text?: string) => void)(text))
  Object.assign(NativeModules.KeltoNative as object, { [name]: method })
  return () => method.mock.calls.map(args => args.slice(0, -1))
}

test('pictures are picked and uploaded by the newest method that the host has', async () => {
  startHost()
  const picked = lend('pickImage2', '[{"pic":"/a.jpg","w":3}]')
  const uploaded = lend('uploadImage2', '{"pic_id":"7"}')
  expect(await pickImage('1')).toEqual([{ pic: '/a.jpg', w: 3 }])
  // Without options one picture is asked for.
  expect(picked()).toEqual([['1', '{"select_count":1}']])
  expect(await uploadImage('file:///a.jpg', { o: 1, wm: 1 })).toEqual({ pic_id: '7' })
  expect(uploaded()).toEqual([['{"o":1,"wm":1,"fpath":"file:///a.jpg"}']])

  // On a host without the newer methods the older ones are used. They take no settings: the count
  // of 3 and the `o` below do not reach them.
  startHost({ without: ['pickImage2', 'uploadImage2'] })
  expect(isSupportUploadV2()).toBe(false)
  const pickedBefore = lend('pickImage', '[{"pic":"/b.jpg"}]')
  const uploadedBefore = lend('uploadImage', '{"error_msg":"太大了"}')
  expect(await pickImage('1', { select_count: 3 })).toEqual([{ pic: '/b.jpg' }])
  expect(pickedBefore()).toEqual([['1']])
  // A refusal by the host arrives as an ordinary answer with `error_msg`, not as a rejection.
  expect(await uploadImage('/b.jpg', { o: 1 })).toEqual({ error_msg: '太大了' })
  expect(uploadedBefore()).toEqual([['/b.jpg']])
})

test('iOS knows files by their paths, pages by their addresses', async () => {
  startHost({ platform: 'ios' })
  lend('pickImage2', '[{"pic":"/a.jpg"},{"pic":"FILE:///b.jpg"}]')
  const uploaded = lend('uploadImage2', '{}')
  // A bare path gains the scheme, while an address that has one, in capitals too, stays as it is.
  // Uploading goes the other way and strips it.
  expect(await pickImage('1')).toEqual([{ pic: 'file:///a.jpg' }, { pic: 'FILE:///b.jpg' }])
  await uploadImage('FILE:///b.jpg')
  expect(uploaded()).toEqual([['{"fpath":"/b.jpg"}']])

  // Entries that are null or lack a `pic` are dropped without failing the rest.
  lend('pickImage2', '[null,{"w":3},{"pic":"/a.jpg"}]')
  expect(await pickImage('1')).toEqual([{ pic: 'file:///a.jpg' }])
})

test('a choice that was given up has no reason, a failure has one', async () => {
  startHost()
  // An empty answer rejects with undefined, which lets callers stay silent; broken JSON rejects
  // with a real error.
  lend('pickImage2', '')
  await expect(pickImage('1')).rejects.toBeUndefined()
  lend('pickImage2', '[{')
  await expect(pickImage('1')).rejects.toBeInstanceOf(SyntaxError)
  // Uploading has no such silent end: an empty answer is a failure to parse.
  lend('uploadImage2', '')
  await expect(uploadImage('/a.jpg')).rejects.toBeInstanceOf(SyntaxError)

  startHost({ without: ['pickImage', 'pickImage2'] })
  await expect(pickImage('1')).rejects.toBeUndefined()
  startHost({ without: ['uploadImage', 'uploadImage2'] })
  // Without a way to upload, picking is refused too, again without a reason.
  await expect(pickImage('1')).rejects.toBeUndefined()
  await expect(uploadImage('/a.jpg')).rejects.toEqual({ error_msg: '客户端不支持文件上传' })
})

// Channel 1 and "kelto_feed_v5" both mean the member's own post, whose state then counts; any
// other channel has simply ended. Text that is not JSON yields no channel and so ends as well.
// State 4 lies outside 0 to 3 and leaves the panel open.
test.each<[unknown, string]>([
  [{ channel: 'wechat', state: 1 }, 'ended'],
  ['not JSON', 'ended'],
  ['{"channel":1,"state":0}', 'posted'],
  [{ channel: 'kelto_feed_v5', state: 3 }, 'posted'],
  [{ channel: 'kelto_feed_v5', state: 1 }, 'ended'],
  [{ channel: 1, state: 2 }, 'ended'],
  [{ channel: 1, state: 4 }, 'open'],
])('a share that ended with %o: %s', (shared, outcome) => {
  expect(outcomeOf(shared)).toBe(outcome)
})

test('iOS says by another state that a post is online', () => {
  startHost({ platform: 'ios' })
  // The place in the list is the state: here 1 means posted, while 0 and 3, which mean it
  // elsewhere, only end the share.
  const outcomes = [0, 1, 2, 3, 4].map(state => outcomeOf({ channel: 1, state }))
  expect(outcomes).toEqual(['ended', 'posted', 'ended', 'ended', 'open'])
})

test('a picture is taken at its own size, and at most 750 wide', () => {
  // The width is cut to 750 and the height follows: 750 × 1000 / 1500 = 500. Without any size the
  // fallback is 375 by 667.
  expect(previewSizeOf({ width: 1500, height: 1000 })).toEqual({ width: 750, height: 500 })
  expect(previewSizeOf({ width: 300, height: 200 })).toEqual({ width: 300, height: 200 })
  expect(previewSizeOf()).toEqual({ width: 375, height: 667 })
})

test('taps in haste wait for one file, and a failure can be tried again', async () => {
  const { overlays } = startHost()
  // The first three captures fail, answer nothing and succeed, in that order. A fourth would
  // answer "/again.jpg" and so give itself away.
  const capture = vi
    .fn(async () => '/again.jpg')
    .mockRejectedValueOnce(new Error('存储空间不足'))
    .mockResolvedValueOnce('')
    .mockResolvedValueOnce('/taken.jpg')
  const frame = { current: { capture } }
  const { result, rerender } = renderHook(
    ({ isLoaded }) => useLocalImage({ address: 'https://files.kelto.example/a.png', frame, isLoaded }),
    { initialProps: { isLoaded: false } },
  )
  // Both calls start before either has an answer, as two quick taps would.
  const taps = () => Promise.all([result.current(true), result.current(true)])
  const toasts = () => expect.poll(() => overlays.toast?.text)

  // Nothing is captured before the picture has loaded, so this round uses up none of the prepared
  // answers.
  expect(await taps()).toEqual(['', ''])
  await toasts().toBe('图片加载中，请稍后再试')
  rerender({ isLoaded: true })
  expect(await taps()).toEqual(['', ''])
  await toasts().toBe('存储空间不足')
  // A failure clears the remembered promise, which is why this round captures anew. An empty path
  // counts as a failure too.
  expect(await taps()).toEqual(['', ''])
  await toasts().toBe('图片处理失败')
  expect(await taps()).toEqual(['/taken.jpg', '/taken.jpg'])
  // A success is kept, and later calls get the same file.
  expect(await result.current()).toBe('/taken.jpg')
  // Three rounds of two taps and one more call after loading make three captures.
  expect(capture).toHaveBeenCalledTimes(3)
  await expect.poll(() => overlays.progress).toBeUndefined()
})

async function openPanel(address: object, answer?: string) {
  const onClose = vi.fn()
  const page = await openPage(
    <ImageSharePanel {...address} fr="activity" pub_extra={{ a: 1 }} trackParams={{ id: 9 }} onClose={onClose} />,
  )
  // Lent after the page is open, and before a channel is pressed.
  const shared = lend('shareImageToChannel', answer)
  const toast = () => page.host.overlays.toast?.text
  const posted = () => page.host.log.entries.filter(({ title }) => title === 'activity_post_publish_success')
  return { page, shared, toast, posted, onClose }
}

test('a picture of this phone is shared at once, and its post is recorded', async () => {
  // The encoded address decodes to "/files/a.jpg". The preview shows it with the scheme, but the
  // host is handed the bare path.
  const { page, shared, posted, onClose } = await openPanel({ url: '%2Ffiles%2Fa.jpg' }, '{"channel":1,"state":0}')
  // Lent only to prove, at the end, that a file of the phone is not captured again.
  const captured = lend('captureView', '/taken.jpg')
  expect(page.getByLabelText('要分享的图片').querySelector('img')?.getAttribute('src')).toBe('file:///files/a.jpg')
  fireEvent.click(await page.findByText('栖栖动态'))
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce())
  const [[none, path, word, post] = []] = shared()
  expect([none, path, word]).toEqual(['', '/files/a.jpg', 'kelto_feed_v5'])
  // The extra information is JSON text inside the JSON of the post, so it is compared as a string.
  expect(JSON.parse(String(post))).toEqual({
    ...{ fr: 'activity', need_toast: 1, imgs: ['/files/a.jpg'], content_text: '', pub_extra: { a: 1 } },
    extra_infomation: '{"link_card_src":"share","pub_extra":""}',
  })
  expect(posted()).toMatchObject([{ detail: { id: 9 } }])
  expect(captured()).toEqual([])
})

test('without an address the panel says so and closes', async () => {
  const { page, toast, onClose } = await openPanel({})
  fireEvent.click(await page.findByText('保存图片'))
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce())
  expect(toast()).toBe('图片地址为空')
})

test.each(['保存图片', '栖栖动态', '微信好友'])(
  'a host that lacks the way says so, and the panel stays for another: %s',
  async channel => {
    const onClose = vi.fn()
    // Saving needs one of these methods, and the other two channels need the other.
    const without = ['shareImageToChannel', 'save_image']
    const page = await openPage(<ImageSharePanel url="/files/a.jpg" onClose={onClose} />, { without })
    fireEvent.click(await page.findByText(channel))
    await expect.poll(() => page.host.overlays.toast?.text).toBe('请升级至最新版本！')
    await hostRests()
    expect(onClose).not.toHaveBeenCalled()
  },
)

test('whoever cancels while the picture is taken shares nothing', async () => {
  const { page, shared, onClose } = await openPanel({ url: 'https://files.kelto.example/a.png' })
  // The callbacks are held back, so the test decides when the capture ends.
  const answers: ((path: string) => void)[] = []
  Object.assign(NativeModules.KeltoNative as object, {
    captureView: (_node: number, _options: string, answer: (path: string) => void) => answers.push(answer),
  })
  fireEvent.click(await page.findByText('微信好友'))
  await waitFor(() => expect(answers).toHaveLength(1))
  fireEvent.click(page.getByText('取消'))
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce())
  // The capture succeeds only after the panel has closed. The path is good, yet it must not reach
  // the host's share.
  answers[0]?.('/taken.jpg')
  await hostRests()
  expect(shared()).toEqual([])
})
