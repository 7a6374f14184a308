/*
 * Leaves a scrolled tab for two others and comes back, to see that the bar stays pinned and the
 * list is exactly where it was. Requests for the list are collected along the way, so that a
 * second loading would show as a longer array.
 */
import { expect, test } from 'vitest'
import { openPhone, scroll, scrollTo, takeScreenshot } from './openApp'

test('tabs under a bar that pins: each is where it was left, and none is asked for twice', async () => {
  const phone = await openPhone('SubscribeTrack')
  const asked: string[] = []
  phone.on('request', request => {
    if (request.url().includes('job_list')) asked.push(request.url())
  })
  const tab = (name: string) => phone.getByRole('tab', { name })
  const top = async () => (await tab('推荐职位').boundingBox())?.y ?? 0
  const isPinned = () => expect.poll(top).toBeLessThan(100)
  const days = phone.getByText('推送时间：4天前')

  await scrollTo(phone, days)
  await isPinned()
  await scroll(phone, 0, 40)
  const before = await days.boundingBox()

  await tab('已查看职位').click()
  await phone.getByText('没有更多职位了').waitFor()
  await isPinned()
  await takeScreenshot(phone, 'subscription')
  await tab('已投递职位').click()
  await phone.getByText('还没有投递过推送的职位').waitFor()

  // Counted after both other tabs have shown their texts, so that what they asked for is not
  // blamed on the return.
  const count = asked.length
  await tab('推荐职位').click()
  await expect.poll(() => days.boundingBox()).toEqual(before)
  expect(asked).toHaveLength(count)
})
