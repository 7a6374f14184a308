/*
 * Opens the home feed in a simulated host, clicks in it and checks texts, toasts, render counts
 * and log entries. The tests switch the host's mood while the page stands open, so one request can
 * fail and the next succeed. A like is judged by the text of its button, which must grow by one or
 * stay as it was.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import MainFeedListV7 from '@/page/content/feed/home/MainFeedListV7'

/**
 * The anchor keeps out posts that are liked already, since their label starts with 取消点赞.
 */
const likeButtons = () => screen.findAllByRole('button', { name: /^点赞/ })

test('a like draws the action bar of its card alone, with the count that the server has', async () => {
  await openPage('MainFeedListV7')
  const [first] = await likeButtons()
  const before = Number(first?.textContent)

  const renders = await countRenders(async () => {
    fireEvent.click(first as HTMLElement)
    await expect.poll(() => first?.textContent).toBe(String(before + 1))
  })
  expect(renders.ActionBarCore).toBeGreaterThan(0)
  // A component that was not drawn has no entry in the counts, so undefined means no render.
  expect([renders.FeedList, renders.FeedPostCard, renders.PostView]).toEqual([undefined, undefined, undefined])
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

test('records of what stands in the list name the page', async () => {
  const drawRow = () => (
    <ExposureTracker event="list.row">
      <Text onPress={() => {}}>动态</Text>
    </ExposureTracker>
  )
  const { host, findAllByText } = await openPage(<MainFeedListV7 renderItem={drawRow} />)
  const [row] = await findAllByText('动态')
  fireEvent.click(row as HTMLElement)
  // The title joins the page name from TrackScope, the event list.row and the click.
  expect(host.log.entries.map(({ title }) => title)).toContain('main_feed_list.list.row.click')
})
