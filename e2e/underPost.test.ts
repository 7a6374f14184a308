/*
 * Looks at what stands under one post: every text shows, one offer leads to its page and back, and
 * the ad can be closed alone. Events sent to the ad tracking address are collected in `told` along
 * the way, and their order is part of the check.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf } from './openApp'

test('offers and ads under a post: each kind shows, an offer opens its page, and an ad that is closed takes nothing along', async () => {
  const phone = await openPhone('FeedDetailPage?id=51405')
  const told: (string | null)[] = []
  phone.on('request', request => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.endsWith('/ads/track')) told.push(searchParams.get('event'))
  })
  const offers = [
    '每天来热榜，看职场人都在关心的事',
    '鹿栈数据同事圈',
    '客服人互助圈',
    '视频剪辑产品经理',
    '周末两小时，帮别人看一份简历',
    '作者正在招',
    '让更多同行看到这条动态',
    '这条动态提到的公司',
    '去公司主页看看',
    '前端工程师（报表方向）',
    '立即沟通',
  ]
  for (const offer of offers) await phone.getByText(offer).waitFor()

  await phone.getByText('鹿栈数据同事圈').click()
  await pageOf(phone, 'FeedDetailPage').getByText('鹿栈数据招后端工程师 2 名，把话说在前面').waitFor()
  await phone.evaluate(() => window.phone?.back())
  await expect.poll(() => phone.locator('.page').count()).toBe(1)
  // Opening the post and an offer tells nothing: the ad has not been in view yet.
  expect(told).toEqual([])

  const close = phone.getByLabel('关闭广告')
  await close.scrollIntoViewIfNeeded()
  await expect.poll(() => told).toEqual(['show'])
  // Leaves the ad and returns to it, so that a second "show" would turn up in the next check.
  await phone.getByText(offers[0] as string).scrollIntoViewIfNeeded()
  await close.scrollIntoViewIfNeeded()
  await close.click()
  await expect.poll(() => told).toEqual(['show', 'close'])
  expect(await close.count()).toBe(0)
  for (const offer of offers) expect(await phone.getByText(offer).count()).toBe(1)
})
