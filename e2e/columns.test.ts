/*
 * Scrolls one column far down, visits an empty one and comes back, then compares the place of a
 * post and the number of page requests with those from before.
 */
import { expect, test } from 'vitest'
import { openPhone, scrollTo, settle, takeScreenshot } from './openApp'

test('columns under the header of a circle: each loads once, and is where it was left', async () => {
  const phone = await openPhone('KitPage?word=GossipColumnPanel')
  const asked: string[] = []
  phone.on('request', request => {
    // Other requests do not match and leave `page` undefined.
    const [, page] = /gossip\/v3\/get\?.*page=(\d+)/.exec(request.url()) ?? []
    if (page) asked.push(page)
  })
  const tab = (name: string) => phone.getByRole('tab', { name })
  await tab('全部').scrollIntoViewIfNeeded()
  const far = phone.getByText(/^仓库大促第三天/)
  await scrollTo(phone, far)
  await settle(phone)
  const before = await far.boundingBox()
  const count = asked.length
  // More than one request shows that the column had really loaded further pages.
  expect(count).toBeGreaterThan(1)

  await tab('还没有帖子').click()
  await phone.getByText('空空如也，快来发布首条内容~').waitFor()
  await takeScreenshot(phone, 'columns')
  await tab('全部').click()
  await expect.poll(() => far.boundingBox()).toEqual(before)
  expect(asked).toHaveLength(count)
})
