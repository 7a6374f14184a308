/*
 * Opens the share picture on a test page and checks what is drawn, when sharing is refused, and
 * where the code leads. A picture is asked for in two ways: by the handle in the ref, for the post
 * itself, and by an event, for a comment under it. The switches replace the answers of the server,
 * which decides whether there is a link.
 */
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'
import type { ShotShareHandle } from '@/page/post/share/ShotShare'
import type { Gossip } from '@/page/record/gossip/Gossip'

const post = { id: 51304, title: '怎么开口提意见？', text: '他经验比我多。', author_info: { name: '路过的产品狗' } }

/**
 * The ref is filled once the page has rendered, so show reads it at the time of the call. It runs
 * inside act to let the state changes that follow settle.
 */
async function openShare(gossip: Gossip, switches?: TestSwitches) {
  const ref = createRef<ShotShareHandle>()
  const page = await openPage(<GossipShareImage ref={ref} gossip={gossip} />, switches)
  return { ...page, show: () => act(async () => ref.current?.show()) }
}

test.each([
  ['a job question by its title', { is_job_qa: 1 }, '怎么开口提意见？', '他经验比我多。'],
  ['any other post by its text', {}, '他经验比我多。', '怎么开口提意见？'],
])('a comment stands below %s', async (_post, fields, shown, left) => {
  // The event carries the react_id of the page that was opened, so it is taken out of the page
  // here.
  const { react_id, ...page } = await openShare({ ...post, ...fields })
  const info = { id: 7, rt: '', t: '先请教，再商量。', pics: [{ url: 'https://a.example/desk.png' }] }
  act(() => GossipActions.sendShareGossipImgEmitter({ type: 'cmt', info, react_id }))
  await page.findByText('先请教，再商量。')
  // An element matches the empty object, while a text that is not found gives null. So the first
  // text must be there and the second must not.
  expect([page.queryByText(shown), page.queryByText(left)]).toMatchObject([{}, null])
  expect(document.querySelector('img[src*="desk.png"]')).toBeTruthy()
})

test('a post that a company has answered to is not shared', async () => {
  const { host, show, ...page } = await openShare({ ...post, is_company_clar: 1 })
  await show()
  await expect.poll(() => host.overlays.toast?.text).toBe('岗谈已被实名声明，暂时无法分享')
  expect(page.queryByText('分享图片')).toBeNull()
})

test.each([
  ['the post itself', {}, '/gossip-detail/51304?', '55px'],
  ['the network, without a link to the post', { answer: () => ({ result: 'ok' }) }, AppConfig.node, '80px'],
])('the code in the picture leads to %s', async (_where, switches, address, side) => {
  // An answer without a url makes askShortLink return an empty string, which gives the larger code
  // of 80 instead of 55.
  const { show, host, container, ...page } = await openShare(post, switches)
  await show()
  const code = () => container.querySelector<HTMLImageElement>('img[src^="data:image/png"]')
  await expect.poll(code).toBeTruthy()
  // The image of the test host is no real drawing: its base64 decodes to something that contains
  // the address, so it can be read back here.
  expect(atob(code()?.src.split(',')[1] ?? '')).toContain(address)
  expect(getComputedStyle(code()?.parentElement as Element).width).toBe(side)

  fireEvent.click(page.getByText('微信好友'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share', channel: 'wechat' }])
})
