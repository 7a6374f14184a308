/*
 * Opens whole pages of circles, on their own and in the host's tab, and works them as a member
 * would. Requests can be watched or changed through `answer`, and the host's side is read from
 * `page.host`: its overlays, its refresh sign and its mood. Much of it happens after a promise
 * settles, so expectations that depend on a reply are polled or awaited. The cases follow columns,
 * the right to write, own and deleted posts, pulls, and replies that are damaged.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { broadcastExpChange } from '@/page/person/editExperience'
import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

const circle = (id: number) => `GossipCircle?general_circle_id=${id}&ecid=${id}`
const inTab = 'vornkelto://home?hosttype=717'
const firstPost = /第一次带需求评审/

/** What the page has asked of the circle, by one field. */
function watch() {
  // Filled in the order of the requests, and kept per call of `watch`, so that cases do not see
  // each other's.
  const asked: URLSearchParams[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('general_circle_feeds')) asked.push(new URL(path, 'http://a').searchParams)
    return reply
  }
  // A field that was not sent is null and joins as nothing: `tab` 'gossips' without `tab_order`
  // reads 'gossips,'.
  return { answer, asked: (...names: string[]) => asked.map(query => names.map(name => query.get(name)).join()) }
}

// The first request goes out before the columns are known, so circle 9001 sends neither `tab_id`
// nor `tab_order` with it. Its later ones name both, while 9002 goes on with `tab` alone.
test.each([
  [9001, ['tab_id', 'tab_order'], ['', 'help,gossips', 'help,hot_gossips']],
  [9002, ['tab', 'tab_order'], ['gossips,', 'help,']],
])('the columns of circle %i are asked for in their own way', async (id, names, expected) => {
  const { answer, asked } = watch()
  const page = await openPage(circle(id), { answer })
  fireEvent.click(await page.findByRole('tab', { name: '求助' }))
  await expect.poll(() => asked(...names).length).toBe(2)
  // Circle 9002 offers no orders, so there is nothing to press and its two requests are the whole
  // list.
  const order = page.queryByLabelText('排序：新回复')
  if (order) fireEvent.click(order)
  if (order) fireEvent.click(page.getByText('最热'))
  // With both fields missing the pair is a lone comma, which is made '' to match the first
  // expected entry of 9001.
  await expect.poll(() => asked(...names).map(query => query.replace(/^,$/, ''))).toEqual(expected)
})

test.each([
  [9001, ['editor']],
  [9003, ['dialog']],
])('who wants to write in circle %i gets what their place there allows', async (id, kinds) => {
  const page = await openPage(circle(id))
  fireEvent.click(await page.findByLabelText('发布'))
  await expect.poll(() => page.host.overlays.shown.map(({ kind }) => kind)).toEqual(kinds)
})

test.each([circle(9003), 'MajorFeedList?major_id=9003'])(
  'who may only look is told so, whatever their profile: %s',
  async route => {
    const page = await openPage(route, {
      // A profile level of 0 could bring up a question of its own; the dialog about the circle
      // must be the one that shows.
      answer: (path, reply) => (path.includes('get_profile_level') ? { result: 'ok', profile_level: 0 } : reply),
    })
    fireEvent.click(await page.findByLabelText('发布'))
    await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '同事圈是个私密社区' }])
  },
)

test('a post that was written in the tab of the host stands above all others', async () => {
  const page = await openPage(inTab)
  await page.findByText(firstPost)
  page.host.publish()
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [editor] = page.host.overlays.shown
  // Narrows the type as well, so that `onSend` can be called below.
  if (editor?.kind !== 'editor') throw new Error('No editor')
  page.host.overlays.close(editor, () => editor.onSend('需求又改回第一版了'))
  const own = await page.findByText('需求又改回第一版了')
  const older = page.getByText(firstPost)
  // The constant says that `older` comes after `own` in the document, so the new post is on top.
  expect(own.compareDocumentPosition(older)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
})

test('a pull that fails, or is left in the middle, ends the sign of the host all the same', async () => {
  const page = await openPage(inTab)
  await page.findByText(firstPost)
  page.host.switches.mood = 'failing'
  page.host.refresh.ask()
  await expect.poll(() => page.host.refresh.tips).toBe('服务开小差了，请稍后再试')
  // `getByText` throws when nothing matches, so this line checks that the old posts outlive a
  // failed pull.
  page.getByText(firstPost)

  page.host.switches.mood = 'normal'
  page.host.refresh.ask()
  // Moves to another tab while the pull is under way; its sign must still end, and with success.
  page.host.open('vornkelto://home?hosttype=701')
  await expect.poll(() => page.host.refresh.tips).toBe('刷新成功')
  expect(page.host.refresh.running).toBeUndefined()
})

test('what is written or deleted while a pull is on its way does not change back with the answer', async () => {
  // While this is unset, replies pass at once. Once it is set, those of the circle wait for it.
  let hold: Promise<unknown> | undefined
  const page = await openPage(inTab, {
    answer: (path, reply) => (path.includes('general_circle_feeds') && hold ? hold.then(() => reply) : reply),
  })
  await page.findByText(firstPost)
  let release = () => {}
  // The executor runs at once, so `release` is the real one before the pull is asked for.
  hold = new Promise<void>(resolve => (release = resolve))
  page.host.refresh.ask()
  await act(async () => gossipDeleted.send({ id: 79006 }))
  await waitFor(() => expect(page.queryByText(firstPost)).toBeNull())
  // Carries the `react_id` of the opened page, as a message about a post written from there would.
  const own = { target: 'company_add_gossip2', extra_infomation: { react_id: page.react_id } }
  const gossip = { id: 7, egid: 'e7', text: '需求又改回第一版了' }
  await act(async () => publishSucceeded.send({ ...own, publish_return_data: { gossip } }))
  await page.findByText(gossip.text)
  // Now the answer to the pull arrives, after the deletion and the new post. The deleted one must
  // stay away and the new one must stay.
  release()
  await expect.poll(() => page.host.refresh.tips).toBe('刷新成功')
  expect(page.queryByText(firstPost)).toBeNull()
  page.getByText(gossip.text)
})

test('a circle that has failed is loaded by a pull, and anew after the member has changed their experience', async () => {
  const { answer, asked } = watch()
  const page = await openPage(inTab, { answer, mood: 'failing' })
  await page.findByText('服务开小差了，请稍后再试')
  page.host.switches.mood = 'normal'
  page.host.refresh.ask()
  await page.findByText(firstPost)
  await expect.poll(() => page.host.refresh.tips).toBe('刷新成功')
  // One request is the failed opening, the other the pull.
  expect(asked('page')).toHaveLength(2)

  page.host.open('FeedDetailPage?id=51301')
  // Sent while another page is in front; by the time the member is back, a third request is to
  // have gone out.
  broadcastExpChange({ id: 7, isWork: true })
  await hostAnswers()
  page.host.back()
  await expect.poll(() => asked('page')).toHaveLength(3)
})

// Run for both forms of the page, since each has its own way to show loading and errors.
testDamagedReplies('general_circle_feeds', answer => openPage(circle(9001), { answer }))
testDamagedReplies('general_circle_feeds', answer => openPage(inTab, { answer }))
