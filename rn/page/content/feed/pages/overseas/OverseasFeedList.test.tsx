/*
 * Drives the whole page against the test host: a switch of country, a double tap on the close
 * button, a member without a country and a first load that fails. Requests are counted in the
 * host's log, and pulls come from `host.refresh`.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'

test('another country closes the choice, and is kept for the next time', async () => {
  const page = await openPage('OverseasFeedList')
  fireEvent.click(await page.findByText('切换国家'))
  fireEvent.click(await screen.findByText('日本'))
  // This country stands in the choice, so its absence shows that the choice has closed.
  await expect.poll(() => screen.queryByText('德国')).toBeNull()
  await page.findByText('日本')
  await page.findByText(/在大阪的工厂驻场/)
  const saved = page.host.log.entries.filter(({ title }) => title.includes('update_overseas_country'))
  expect(saved).toHaveLength(1)
})

test('a double tap closes the choice, and does not open it again', async () => {
  const page = await openPage('OverseasFeedList')
  fireEvent.click(await page.findByText('切换国家'))
  const close = await screen.findByLabelText('关闭')
  fireEvent.click(close)
  fireEvent.click(close)
  await expect.poll(() => screen.queryByText('德国')).toBeNull()
})

test('who has not chosen a country yet sees posts of all, no switch, and nothing anew when they pull', async () => {
  const page = await openPage('OverseasFeedList', { account: 'newcomer' })
  await page.findAllByRole('button', { name: /点赞/ })
  page.getByText('未选择')
  expect(page.queryByText('切换国家')).toBeNull()
  const asked = () => page.host.log.entries.filter(({ title }) => title.includes('overseas/feeds')).length
  // The first load has already asked for posts. Only an equal count after the pull proves that it
  // sent nothing.
  const before = asked()
  await act(async () => page.host.refresh.ask())
  // Although nothing is loaded, the pull has to end, or the host's spinner would go on.
  await expect.poll(() => page.host.refresh.running).toBeUndefined()
  expect(asked()).toBe(before)
})

test('a pull tries a first load again that has failed', async () => {
  const page = await openPage('OverseasFeedList', { mood: 'failing' })
  await page.findByText('点击重试')
  // Changed only once the error is on screen, so what appears next must come from the pull.
  page.host.switches.mood = 'normal'
  await act(async () => page.host.refresh.ask())
  await page.findByText('巴西')
})

testDamagedReplies('overseas/feeds', answer => openPage('OverseasFeedList', { answer }))
