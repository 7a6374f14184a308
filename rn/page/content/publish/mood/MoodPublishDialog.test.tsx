/*
 * Drives the mood page as a member would: choosing, writing, publishing and leaving. The page is
 * opened on top of another one, so that its closing can be seen in the host's stack. Published
 * moods are collected from the shared event and the tracking records from the host's log. Together
 * they show that haste posts once, that unsent work is not lost unasked, and that a refusal can be
 * followed by a new try.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, onTestFinished, test } from 'vitest'
import { moodPublished } from '@/page/content/publish/mood/moodApi'

const screen = 'MoodPublishDialog?from=friend_list'

async function openMoods(switches?: Parameters<typeof openPage>[1]) {
  const friends = await openPage(<Text>好友</Text>, switches)
  friends.host.open(screen)
  const page = await friends.openTop()
  const feeds: unknown[] = []
  onTestFinished(moodPublished.hear(({ feed }) => feeds.push(feed)))
  const logged = (event: string) =>
    page.host.log.entries.filter(({ title }) => title === event).map(({ detail }) => detail)
  // The page of friends stays at the bottom, so more than one page means that the mood page is
  // still open.
  return { page, feeds, logged, isOpen: () => page.host.pages.pages.length > 1 }
}

const choose = async (page: OpenedPage, name: string) => fireEvent.click(await page.findByRole('radio', { name }))
const write = (page: OpenedPage, label: string, value: string) =>
  fireEvent.change(page.getByLabelText(label), { target: { value } })

test('a mood that is sent twice in haste is posted once, shown to friends, and closes the page', async () => {
  const { page, feeds, logged, isOpen } = await openMoods()
  await choose(page, '没电了')
  // Twelve moods fall into rows of five, with two in the last.
  expect(page.getAllByRole('radiogroup').map(row => row.children.length)).toEqual([5, 5, 2])
  // Only the chosen mood shows its name as text; the others can be found by their label.
  expect(page.queryByText('没电了')).toBeTruthy()
  expect(page.queryByText('开心')).toBeNull()

  write(page, '心情', '开了一天会')
  write(page, '标题', '电量 3%')
  // Another mood chosen after writing must leave the title and text alone, as the record below
  // confirms.
  await choose(page, '纠结')
  const publish = page.getByText('发布')
  // The page is still there when others hear of the mood.
  onTestFinished(moodPublished.hear(() => fireEvent.click(publish)))
  // With the press from the listener above, three presses arrive: two in haste, and one between
  // the news of the post and the closing of the page. One feed and one record may result.
  fireEvent.click(publish)
  fireEvent.click(publish)
  await waitFor(() => expect(isOpen()).toBe(false))
  expect(feeds).toMatchObject([{ style53: { title: '电量 3%', text: '开了一天会' } }])
  expect(logged('friend_pup_confirm_click')).toMatchObject([
    { type: 'mood', moodId: 5, text: '开了一天会', title: '电量 3%', mood_version: '2.0', from: 'friend_list' },
  ])
  expect(logged('network_friend_pub_mood_success')).toHaveLength(1)
})

test.each<[string, (page: OpenedPage) => unknown]>([
  ['a mood', page => choose(page, '开心')],
  ['a text', page => write(page, '心情', '今天')],
])('whoever has only %s is asked before it is lost', async (_name, begin) => {
  const { page, logged, isOpen } = await openMoods()
  await page.findByText('选择你的心情')
  await begin(page)
  // The host's way back and the page's own button further down must both lead to the question.
  page.host.back()
  fireEvent.click(await page.findByText('我手滑了'))
  await waitFor(() => expect(page.queryByText('我手滑了')).toBeNull())
  expect(isOpen()).toBe(true)

  fireEvent.click(page.getByLabelText('返回'))
  fireEvent.click(await page.findByText('退出编辑'))
  await waitFor(() => expect(isOpen()).toBe(false))
  const actions = logged('network_pub_mood_feed_page_dialog_show').map(detail => (detail as { action?: string }).action)
  // Showing the question is recorded without an action and the answer with one, so two rounds
  // leave four records.
  expect(actions).toEqual([undefined, 'stay', undefined, 'exit'])
})

test('an empty page closes without a question', async () => {
  const { page, isOpen } = await openMoods()
  await page.findByText('选择你的心情')
  page.host.back()
  await waitFor(() => expect(isOpen()).toBe(false))
})

test('a mood that is refused says why and stays, to be sent again', async () => {
  // Read anew at each reply, so switching it off later lets the same page succeed. Only the
  // request that adds the post is refused; the moods still load.
  let fails = true
  const refusal = { result: 'error', error_code: 1, error_msg: '今天发得太多了，明天再来吧' }
  const { page, feeds, isOpen } = await openMoods({
    answer: (path, reply) => (fails && path.includes('/v5/add') ? refusal : reply),
  })
  await choose(page, '开心')
  write(page, '心情', '周五了')
  const publish = page.getByRole('button', { name: '发布' })
  const isWaiting = () => publish.getAttribute('aria-disabled') === 'true'
  fireEvent.click(publish)
  // Checked without waiting: the button has to be disabled as soon as the press is handled.
  expect(isWaiting()).toBe(true)
  await waitFor(() => expect(isWaiting()).toBe(false))
  // A refused mood must not be announced to others.
  expect([isOpen(), feeds]).toEqual([true, []])
  await expect.poll(() => page.host.overlays.toast?.text).toBe(refusal.error_msg)
  expect(page.getByDisplayValue('周五了')).toBeTruthy()

  fails = false
  // Nothing is filled in again: the kept mood and text are enough for the second try.
  fireEvent.click(publish)
  await waitFor(() => expect(feeds).toHaveLength(1))
})

testDamagedReplies('mood_config', answer => openPage(screen, { answer }))
