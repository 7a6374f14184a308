/*
 * Checks ratings from both ends: whole pages opened against a simulated host, and the two stores
 * driven directly. Page tests tap, publish and delete as a member would, then poll until the page
 * has followed. Where the order of replies matters, `answer` holds one reply back behind a promise
 * that the test resolves itself. The last lines run the shared checks for damaged replies on both
 * pages.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompanyReviewListStore } from '@/page/company/review/CompanyReviewListStore'
import { MyRatingsStore } from '@/page/company/review/MyRatingsStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const words = '食堂比想象中好，加班比想象中少'
/**
 * `queryByRole` gives null where there is no such button, so the same helper serves for its
 * presence and its absence.
 */
const rateButton = (page: OpenedPage) => page.queryByRole('button', { name: '写点评' })

/**
 * Gives 5 stars for the whole, writes the words and taps the publish button. The first wait is
 * needed because the editor's content is not there at once.
 */
async function publish(editor: OpenedPage) {
  await editor.findByText(/^以/)
  fireEvent.click(within(editor.getByLabelText('整体体验')).getByLabelText('5 星'))
  fireEvent.change(editor.getByLabelText('写下你的感受'), { target: { value: words } })
  fireEvent.click(editor.getByText(/^以.*发布$/))
}

test('a rating is published once, stands on top with its stars, and can be taken back', async () => {
  // The server's own list comes late.
  let letCome = () => {}
  // Stays pending until `letCome` is called. Until then a held reply cannot bring the server's
  // copy, so what the list shows of the new rating can only be the member's own.
  const signal = new Promise<void>(resolve => {
    letCome = resolve
  })
  // Off at first, since the list has to load before its button can be tapped; switched on just
  // before publishing.
  let isSlow = false
  const page = await openPage('CompanyRatingList?webcid=301', {
    answer: (path, reply) => (isSlow && path.includes('get_company_reviews') ? signal.then(() => reply) : reply),
  })
  fireEvent.click(await page.findByRole('button', { name: '写点评' }))
  const editor = await page.openTop()
  isSlow = true
  await publish(editor)
  // Keeps the element itself and not just its words. The server's row has the same words, so only
  // the disappearance of this element tells that one has replaced the other.
  const pending = await page.findByText(words)
  await expect.poll(() => rateButton(page)).toBeNull()
  // A function, because the row is replaced in between: each call looks up the topmost rating line
  // afresh, and its parent holds the stars.
  const firstRating = () => page.getAllByText(/打分$/)[0]?.parentElement as HTMLElement
  within(firstRating()).getByLabelText('5 星')
  page.getByText('爱喝美式的鲸鱼')

  // Now the server's list may arrive. The words and the 5 stars have to be found again after the
  // exchange.
  letCome()
  await expect.poll(() => pending.isConnected).toBe(false)
  await page.findByText(words)
  within(firstRating()).getByLabelText('5 星')

  passTime(1000)
  fireEvent.click(page.getByText('我的评分'))
  const mine = await page.openTop()
  await mine.findByText(words)
  // The company is rated, so the member's own page must not offer it; after the deletion below the
  // same button has to come back.
  expect(mine.queryByRole('button', { name: '去点评鹿栈数据' })).toBeNull()
  const [remove] = mine.getAllByText('删除')
  fireEvent.click(remove as HTMLElement)
  await answerHost(page.host, '删除')
  await mine.findByRole('button', { name: '去点评鹿栈数据' })
  // Both open pages have to drop the rating, not only the one on which it was deleted.
  await expect.poll(() => [page.queryByText(words), mine.queryByText(words)]).toEqual([null, null])
  await expect.poll(() => rateButton(page)).toBeTruthy()
})

test('the way back to an editor is not offered; a rating of another company changes nothing', async () => {
  const hidden = await openPage('CompanyRatingList?webcid=301&fr=company_rating_page')
  await hidden.findByText('公司评分')
  expect(rateButton(hidden)).toBeNull()

  // The second half uses the home of company 301 and raises the host's messages by hand, without
  // an editor.
  const page = await openPage('CompanyIndex?webcid=301&tab=6')
  await page.findByRole('button', { name: '写点评' })
  // The same data goes out twice, first under company 302 and then under 301. Only the second may
  // show, so the `webcid` around it decides, not the `review_webcid` within.
  const publishData = { text: words, extra_infomation: { nickname: '鲸鱼', total: 45, review_webcid: '302' } }
  page.host.raise('action.to.webview', { action: 'review_company_publish', data: { webcid: '302', publishData } })
  page.host.raise('action.to.webview', { action: 'review_company_success', data: { webcid: '302' } })
  page.host.raise('action.to.webview', { action: 'review_company_publish', data: { webcid: '301', publishData } })
  await page.findByText(words)
  expect(page.getAllByText(words)).toHaveLength(1)
  // Success was reported for company 302 alone, so 301 can still be rated.
  expect(rateButton(page)).toBeTruthy()
})

test('the folded ones come after all others; another subject begins anew, whatever was on its way', async () => {
  // Counts only requests for tag 2, as the right side of `&&` runs for no others. The first of
  // them waits for the signal; a later one would pass.
  let asked = 0
  let letCome = () => {}
  const signal = new Promise<void>(resolve => {
    letCome = resolve
  })
  await openPage(null, {
    answer: (path, reply) => (path.includes('content_tag_id=2') && asked++ === 0 ? signal.then(() => reply) : reply),
  })
  const store = new CompanyReviewListStore()
  await store.init({ webcid: '301' })
  // The first page brings 10 reviews and the number of folded ones, 12, but none of the folded
  // ones themselves.
  expect([store.inited, store.feeds.length, store.foldCount]).toEqual([true, 10, 12])
  // Runs through the remaining pages up to 33 reviews. `foldFeeds` is still empty then, since
  // nobody has asked for the folded ones.
  while (store.loadMoreStatus === 'success') await store.loadData()
  expect([store.feeds.length, store.foldFeeds.length]).toEqual([33, 0])
  await store.onPressExpand()
  await store.loadData()
  expect([store.feeds.length, store.foldFeeds.length, store.loadMoreStatus]).toEqual([33, 12, 'empty'])

  // Not awaited on purpose: tag 2 is asked first, but its reply comes only after tag 1 has been
  // chosen and loaded.
  const late = store.chooseTag(2)
  await store.chooseTag(1)
  const about = store.list
  letCome()
  await late
  // The late reply must leave the list of tag 1 as it was. Choosing a tag also folds the list that
  // was expanded above.
  expect([store.list, store.expanded]).toEqual([about, false])
})

const review = { webcid: '301', company_name: '鹿栈数据', total: 45 }
const tag = { icon: 'https://img.example/301.png' }
/**
 * What the store has to make of `review` and `tag`: the names change, the icon becomes the logo,
 * and 45 tenths become a score of 4.5.
 */
const again = { webcid: '301', cname: '鹿栈数据', logo: tag.icon, scores: { total: 4.5 } }
// Each row gives a title, the post, and the companies offered afterwards. In the second the post
// has an `egid` besides its `id`, so the number 7 alone must not match it.
test.each<[string, FeedItem, object[]]>([
  ['a post', { id: 7, style1: { company_review_detail: review, tag } }, [again]],
  ['an anonymous post with its number', { id: 7, egid: 'e7', company_review_detail: review, tag } as FeedItem, []],
])('deleting post 7 offers its company again where that was %s', async (_name, item, offered) => {
  await openPage(null)
  const store = new MyRatingsStore()
  store.setRatings({ reviewedList: [item], needReviewList: [], needJudgeExp: false, WorkExpEmpty: false })
  // The number comes as text here, while the post holds it as a number; the two still have to
  // match.
  store.deleteFeed({ fid: '7' })
  expect(store.needReviewList).toEqual(offered)
  expect(store.reviewedList).toHaveLength(offered.length ? 0 : 1)
})

test('a deletion that fails says why and changes nothing', async () => {
  const page = await openPage('MyRatingsPage')
  await page.findByText('写过的点评')
  const count = page.getAllByText('删除').length
  // Set only after the page has loaded, so that the deletion fails and not the opening.
  page.host.switches.mood = 'failing'
  fireEvent.click(page.getAllByText('删除')[0] as HTMLElement)
  await answerHost(page.host, '删除')
  await expect.poll(() => page.host.overlays.toast?.text).toBeTruthy()
  await expect.poll(() => page.getAllByText('删除')).toHaveLength(count)
})

test('who has no work experience is led to its editor', async () => {
  const page = await openPage('MyRatingsPage', { account: 'newcomer' })
  fireEvent.click(await page.findByText('添加工作经历'))
  await expect.poll(() => page.host.pages.front?.req.component).toBe('EditWorkExp')
})

// The helper supplies the `answer` function, so each page is opened with the replies that it
// chooses.
testDamagedReplies('cooperation', answer => openPage('CompanyRatingList?webcid=301', { answer }))
testDamagedReplies(answer => openPage('MyRatingsPage', { answer }))
