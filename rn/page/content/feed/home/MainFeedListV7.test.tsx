import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'

const likeButtons = () => screen.findAllByRole('button', { name: '点赞' })

test('a like redraws its own card, with the count that the server has', async () => {
  await openPage('MainFeedListV7')
  const [, second] = await likeButtons()
  const before = Number(second?.textContent)

  const renders = await countRenders(async () => {
    fireEvent.click(second as HTMLElement)
    await expect.poll(() => second?.textContent).toBe(String(before + 1))
  })
  expect(renders.FeedPostCard).toBe(1)
  expect(renders.FeedList).toBeUndefined()
})

test('a refused like says why and leaves the card as it was', async () => {
  const { host } = await openPage('MainFeedListV7')
  const [first] = await likeButtons()
  const before = first?.textContent

  host.switches.mood = 'failing'
  fireEvent.click(first as HTMLElement)
  await expect.poll(() => host.overlays.toast?.text).toContain('服务')
  expect(first?.textContent).toBe(before)
})

test('a failed first page shows the reason, and a tap tries again', async () => {
  const { host } = await openPage('MainFeedListV7', { mood: 'failing' })
  const reason = await screen.findByText(/服务/)

  host.switches.mood = 'normal'
  fireEvent.click(reason)
  await likeButtons()
})
