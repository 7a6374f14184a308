/*
 * Tests the posts of a profile from several sides: publishing and deleting on the open page, the
 * choice that useFeedData makes, list items built from records and from stores, and which changed
 * props draw a card again. The page tests go through openPage and look at the text shown or at the
 * simulated host, while the hook is run by itself.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook, waitForElementToBeRemoved } from '@testing-library/react'
import { type ComponentProps, createRef, type Ref, useImperativeHandle, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { ProfileFeedSection } from '@/page/content/feed/ProfileFeedSection'
import { ProfileFeedCard } from '@/page/content/feed/pages/profile/ProfileFeedCard'
import { ProfileFeedListItem } from '@/page/content/feed/pages/profile/ProfileFeedListItem'
import { useFeedData } from '@/page/content/feed/pages/profile/useFeedData'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

test('what owners post from their profile is shown on its way, and gone once it is deleted elsewhere', async () => {
  const page = await openPage(<ProfileFeedSection isMe feeds={[]} />)
  await page.findByText('还没有发布动态')
  fireEvent.click(page.getByText('发动态'))
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [editor] = page.host.overlays.shown
  // Narrows the type of the overlay, so that onSend can be called below, and stops the test early
  // if something else was opened.
  if (editor?.kind !== 'editor') throw new Error('No editor')
  // Closes the editor and sends the text in the callback, as an owner would who finishes writing.
  page.host.overlays.close(editor, () => editor.onSend('今天把首页交给了一只猫'))

  await page.findByText(/正在发布/)
  const post = await page.findByText('今天把首页交给了一只猫')
  await page.findByText('发布成功')
  fireEvent.click(post)
  // The id is not known beforehand, so it is read from the detail page that the tap opened.
  // waitUntil tries again until there is one.
  const target = await vi.waitUntil(() => page.host.pages.front?.req.query?.id)
  // Plays the part of another page that has deleted the post; the id travels as a string.
  act(() => feedDeleted.send({ fid: String(target) }))
  await waitForElementToBeRemoved(() => page.queryByText('今天把首页交给了一只猫'))
})

/**
 * Jobs carry their mark in style46 and the plain post sits in style1, so both places that
 * useFeedData looks at are filled.
 */
const job = (id: number): FeedItem => ({ id, style46: { is_job_card: true } })
const plain: FeedItem = { id: 9, style1: { text: '甲' } }

// Each row holds the posts, the id expected on show and whether several jobs are shown. With job 1
// loaded and post 9 on its way, 9 wins. Three jobs give true, but one job is too few, one plain
// post among them spoils it, and owners get false even for jobs alone.
test.each<[string, Parameters<typeof useFeedData>[0], shown: number | undefined, jobs: boolean]>([
  ['nothing', { feeds: [], publishingFeeds: [] }, undefined, false],
  ['one on its way', { feeds: [job(1)], publishingFeeds: [plain] }, 9, false],
  ['a single job', { feeds: [job(1)], publishingFeeds: [] }, 1, false],
  ['jobs alone', { feeds: [job(1), job(2), job(3)], publishingFeeds: [] }, 1, true],
  ['a post among jobs', { feeds: [job(1), plain, job(3)], publishingFeeds: [] }, 1, false],
  ['own jobs', { feeds: [job(1), job(2)], publishingFeeds: [], isMe: true }, 1, false],
])('of %s a profile shows the right posts', (_case, posts, shown, jobs) => {
  const { displayFeed, showMultipleJobFeed } = renderHook(() => useFeedData(posts)).result.current
  // displayFeed is null when there are no posts, and the optional chain makes that the undefined
  // of the first row.
  expect([displayFeed?.id, showMultipleJobFeed]).toEqual([shown, jobs])
})

test('an item of the list is drawn from its record too, and takes no room without a card', async () => {
  const store = createStyleStore({ id: 10, style1: { text: '乙' } })
  const page = await openPage(
    <>
      <ProfileFeedListItem feed={plain} index={0} />
      <ProfileFeedListItem feed={store} index={1} />
      <ProfileFeedListItem feed={{ id: 11 }} index={2} />
    </>,
  )
  await page.findByText('甲')
  // Compares the whole text, so the third item, which has an id but no post block, must add
  // nothing.
  expect(page.container.textContent).toBe('甲乙')
})

type Card = ComponentProps<typeof ProfileFeedCard>

/**
 * Keeps the props of one mounted card in state, so that a test can change a few of them without
 * mounting the card anew.
 */
function ChangingCard({ given, change }: { given: Card; change: Ref<(more: Partial<Card>) => void> }) {
  const [card, setCard] = useState(given)
  // The ref holds the function itself. The empty dependency list is enough, because setCard stays
  // the same and its updater receives the latest props.
  useImperativeHandle(change, () => more => setCard(card => ({ ...card, ...more })), [])
  return <ProfileFeedCard {...card} />
}

// The changes add up, since each is merged into the props left by the one before; the order of the
// steps therefore matters.
test('a post is drawn again for another look or tab, not for a new place or the same words', async () => {
  const change = createRef<(more: Partial<Card>) => void>()
  const given = { feedData: plain, position: 0, extraFeedInfo: { category: 'a', profileFeedTab: 'all' } }
  await openPage(<ChangingCard given={given} change={change} />)
  // A component that was not drawn is missing from the counts, which is read as 0.
  const drawnFor = async (more: Partial<Card>) =>
    (await countRenders(() => act(() => change.current?.(more)))).ProfileFeedBody ?? 0
  expect(await drawnFor({ position: 3 })).toBe(0)
  expect(await drawnFor({ extraFeedInfo: { category: 'b', profileFeedTab: 'all' } })).toBe(0)
  // A clone is a new object with equal content, so this fails if cards are compared by reference
  // alone.
  expect(await drawnFor({ feedData: structuredClone(plain) })).toBe(0)
  // The category stays "b" from the earlier step, which leaves the tab as the only difference.
  expect(await drawnFor({ extraFeedInfo: { category: 'b', profileFeedTab: 'job' } })).toBe(1)
  expect(await drawnFor({ isMe: true })).toBe(1)
  expect(await drawnFor({ feedData: { ...plain, style1: { text: '乙' } } })).toBe(1)
})

testDamagedReplies('feed/v5/user', answer => openPage('ProfileFeedList?uid=1005', { answer }))
