/*
 * Opens a short-lived post over a plain page and checks two ways in which its words go away: the
 * reader confirms leaving, or the time runs out behind another page. The number of open pages
 * tells whether the way back was taken: 2 with the post on top, 1 after it has closed.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

const question = { message: '退出限时可见帖后将自动隐藏主帖内容' }
const words = /^明天提离职/
const openPages = ({ host }: Page) => host.pages.pages.length

async function openLimited(below: Page) {
  below.host.open('GossipDetailPage?gid=51312&egid=e51312')
  const page = await below.openTop()
  await page.findByText(/^评论/)
  return page
}
/** By a double tap. */
const goBack = (page: Page) => {
  for (let tap = 0; tap < 2; tap++) fireEvent.click(page.getByLabelText('返回'))
}

test('who leaves a post that shows for a short time is asked first; nothing is left to lose the next time', async () => {
  const below = await openPage(<Text>上一页</Text>)
  const page = await openLimited(below)
  await page.findByText(words)
  goBack(page)
  expect(await answerHost(page.host, '再看看')).toMatchObject(question)
  // Two taps may raise only one question: with that one answered, no other is left on the screen.
  expect(page.host.overlays.shown).toEqual([])
  expect(openPages(page)).toBe(2)
  page.getByText(words)
  passTime(1000)
  goBack(page)
  await answerHost(page.host, '确定退出')
  await expect.poll(() => openPages(page)).toBe(1)

  const again = await openLimited(below)
  expect(again.queryByText(words)).toBeNull()
  // With the words gone there is nothing to confirm, so the page closes without an answer to the
  // host.
  goBack(again)
  await expect.poll(() => openPages(again)).toBe(1)
})

test('a post whose time has run out while the page was away is hidden when it returns', async () => {
  const below = await openPage(<Text>上一页</Text>)
  const page = await openLimited(below)
  page.host.open('FeedDetailPage?id=51301')
  await page.openTop()
  // One second more than the 60 that `readingTimeLeft` counts when the post names no time of its
  // own.
  passTime(61_000)
  act(() => page.host.pages.close())
  await expect.poll(() => page.queryByText(words)).toBeNull()
  goBack(page)
  await expect.poll(() => openPages(page)).toBe(1)
})
