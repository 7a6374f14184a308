/*
 * Checks sharing a post as a picture from the request to the host's share overlay, with the native
 * capture replaced so that a test decides when and how it answers. The post's text appears inside
 * the picture, so finding it or not tells whether the panel is open. Covered are a failed capture,
 * a cancelled one, a comment sent straight to a channel, and a post that may not be shared.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { sendShareFeedImgEmitter } from '@/page/post/actions/scriptEvents'
import { FeedShotShare } from '@/page/post/share/FeedShotShare'
import type { ShotShareHandle } from '@/page/post/share/ShotShare'

const feed = { id: 51301, style1: { text: '怎么答才不扣分', header: { title: '林晚' } } }

/**
 * `show` opens the panel by its reference, as a button would. `takes` sets the path with which
 * every later capture answers at once, and can be called again to change it.
 */
async function openShare(switches?: TestSwitches) {
  const ref = createRef<ShotShareHandle>()
  const page = await openPage(<FeedShotShare ref={ref} feed={feed} />, switches)
  const takes = (path: string) =>
    Object.assign(NativeModules.KeltoNative as object, {
      captureView: (_node: number, _options: string, answer: (path: string) => void) => answer(path),
    })
  return { ...page, takes, show: () => ref.current?.show() }
}

test('the member sees the picture, and chooses again when it could not be taken', async () => {
  const { takes, show, host, ...page } = await openShare()
  show()
  await page.findByText('怎么答才不扣分')
  // An empty path is how the capture reports failure here: the toast appears and the panel stays,
  // so the same button can be pressed again below.
  takes('')
  fireEvent.click(page.getByText('微信好友'))
  await expect.poll(() => host.overlays.toast?.text).toBe('图片处理失败')

  passTime(1000)
  takes('/cache/shot.jpg')
  fireEvent.click(page.getByText('微信好友'))
  // The captured file itself must arrive as the card's icon.
  const share = { kind: 'share', channel: 'wechat', share: { card_icon: '/cache/shot.jpg' } }
  await expect.poll(() => host.overlays.shown).toMatchObject([share])
  await expect.poll(() => page.queryByText('怎么答才不扣分')).toBeNull()
})

test('whoever cancels while the picture is taken shares nothing', async () => {
  const { show, host, ...page } = await openShare()
  // The callbacks are kept instead of answered, so the capture stays open until the test ends it.
  const answers: ((path: string) => void)[] = []
  Object.assign(NativeModules.KeltoNative as object, {
    captureView: (_node: number, _options: string, answer: (path: string) => void) => answers.push(answer),
  })
  show()
  fireEvent.click(await page.findByText('微信好友'))
  // The capture must have begun before the cancel, or there would be no late answer to test.
  await expect.poll(() => answers).toHaveLength(1)
  fireEvent.click(page.getByText('取消'))
  await expect.poll(() => page.queryByText('怎么答才不扣分')).toBeNull()
  // The picture arrives after the panel has closed. The test then lets the host come to rest,
  // since an overlay that came later would otherwise be missed.
  answers[0]?.('/cache/shot.jpg')
  await hostRests()
  expect(host.overlays.shown).toEqual([])
})

test('a comment goes where its page sends it, without a question', async () => {
  const { takes, host, react_id, ...page } = await openShare()
  takes('/cache/shot.jpg')
  // Having a channel already, the request skips the panel's choice and goes right to the host.
  const comment = { type: 'cmt', info: { id: 7, t: '说完就停' }, toChannel: 1 } as const
  // This one names another page and has to be ignored. Exactly one share is expected below, so an
  // answer to both would fail.
  sendShareFeedImgEmitter({ ...comment, react_id: 'another' })
  sendShareFeedImgEmitter({ ...comment, react_id })
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share', channel: 'kelto_feed_v5' }])
  await expect.poll(() => page.queryByText('说完就停')).toBeNull()
})

test('a post that must not be shared says why', async () => {
  // Only the request for share info is changed; every other path keeps its usual reply.
  const answer = (path: string, reply: unknown) =>
    path.includes('get_share_info') ? { result: 'ok', can_share: 0, tip: '作者不允许分享' } : reply
  const { show, host, ...page } = await openShare({ answer })
  show()
  await expect.poll(() => host.overlays.toast?.text).toBe('作者不允许分享')
  // The panel's title is absent, so the refusal came instead of the panel and not on top of it.
  expect(page.queryByText('分享图片')).toBeNull()
})
