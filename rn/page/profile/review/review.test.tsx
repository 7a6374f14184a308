/*
 * Runs the review pages against a simulated host: likes, deletion, and the way to writing a
 * review. Several tests keep two pages open, the profile below and the full list on top, because a
 * change on one has to reach the other by broadcast. Time is moved by hand between taps, so that a
 * deliberate tap is not taken for the second half of a double tap.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'

const profile = 'ContactDetail?uid=1005&dstu=1005'
const list = 'FriendCommentListPage?dstu=1005'

/** The row or module around a text that has this button. */
function near(page: OpenedPage, text: string, button: string) {
  // The name must begin with the button's word and then end or go on with a space, so 赞 does not
  // match 取消赞.
  const name = new RegExp(`^${button}( |$)`)
  let view: HTMLElement | null = page.getAllByText(text)[0] ?? null
  // Climbs from the first match of the text to the closest ancestor that holds such a button.
  while (view && !within(view).queryByRole('button', { name })) view = view.parentElement
  if (!view) throw new Error(`No ${button} near ${text}`)
  return within(view).getByRole('button', { name })
}

test('a like in the list of all reviews shows on the profile below it', async () => {
  const below = await openPage(profile)
  const words = '工位隔着两排，喊一声就到。'
  fireEvent.click(await below.findByText('查看全部'))
  const all = await below.openTop()
  await all.findAllByText(words)
  fireEvent.click(near(all, words, '赞'))
  await waitFor(() => expect(near(all, words, '取消赞').textContent).toBe('1'))
  // The profile sent no request of its own; the broadcast brings it the new count.
  await waitFor(() => expect(near(below, words, '取消赞').textContent).toBe('1'))
  // The second tap of a double tap.
  fireEvent.click(near(all, words, '取消赞'))
  await hostAnswers()
  passTime(500)
  fireEvent.click(near(below, words, '取消赞'))
  // One like less one is zero, and the button then shows its word in place of a number.
  await waitFor(() => expect(near(all, words, '赞').textContent).toBe('赞'))
})

test('likes in haste, and on two pages in turn, undo no other', async () => {
  const below = await openPage(profile)
  fireEvent.click(await below.findByText('查看全部'))
  const all = await below.openTop()
  // Takes the first two like buttons, in the order of the page, whether liked or not.
  const likes = (page: OpenedPage) => page.queryAllByRole('button', { name: /^(取消)?赞( |$)/ }).slice(0, 2)
  const show = (page: OpenedPage, ...names: string[]) =>
    waitFor(() => expect(likes(page).map(like => like.getAttribute('aria-label')?.split(' ')[0])).toEqual(names))

  await show(all, '取消赞', '赞')
  // Both are tapped before either answer is in. Each answer may replace its own review only, or
  // the later one would bring back the old state of the other.
  for (const like of likes(all)) fireEvent.click(like)
  await show(below, '赞', '取消赞')
  passTime(500)
  fireEvent.click(likes(below)[0] as HTMLElement)
  await show(all, '取消赞', '取消赞')
  passTime(500)
  fireEvent.click(likes(all)[1] as HTMLElement)
  await show(below, '取消赞', '赞')
})

test('a like that the server refuses changes nothing', async () => {
  const page = await openPage(list, {
    answer: (path, reply) => (path.includes('evaluation/like') ? { result: 'error', error_msg: '点评已删除' } : reply),
  })
  const words = '工位隔着两排，喊一声就到。'
  await page.findAllByText(words)
  fireEvent.click(near(page, words, '赞'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('点评已删除'))
  // The count changes only after a good answer, so there is nothing to roll back.
  expect(near(page, words, '赞').textContent).toBe('赞')
})

test('who wrote a review deletes it, after a question', async () => {
  const page = await openPage('FriendCommentByListPage?dstu=1001')
  await page.findAllByText('陈述白')
  fireEvent.click(near(page, '陈述白', '删除'))
  await answerHost(page.host)
  await waitFor(() => expect(page.queryByText('陈述白')).toBeNull())
  // Other rows keep their button: one review went, not the list.
  expect(page.getAllByText('删除').length).toBeGreaterThan(0)
})

test('a double tap asks once whether to delete, and opens one page of given reviews', async () => {
  const page = await openPage('FriendCommentListPage?dstu=1001')
  const [remove] = await page.findAllByRole('button', { name: '删除' })
  for (const button of [remove, remove, page.getByText('写过的'), page.getByText('写过的')])
    fireEvent.click(button as HTMLElement)
  await hostAnswers()
  // Two taps on delete leave one dialog.
  expect(page.host.overlays.shown).toHaveLength(1)
  expect(page.host.pages.pages.map(({ target }) => target)).toEqual([
    'FriendCommentListPage',
    'FriendCommentByListPage',
  ])
  expect(page.host.pages.front?.req).toMatchObject({ uid: '1001' })
})

test('friends write a review; others are told what is missing', async () => {
  const friend = await openPage(profile)
  fireEvent.click(await friend.findByText('我要点评'))
  await expect
    .poll(() => friend.host.pages.front)
    .toMatchObject({
      target: expect.stringMatching(/contact\/add_comment\/1005$/),
      title: '给陈述白点评',
    })
  const stranger = await openPage('ContactDetail?uid=1020&dstu=1020')
  fireEvent.click(await stranger.findByText('我要点评'))
  await waitFor(() => expect(stranger.host.overlays.toast?.text).toBe('请先添加她为好友'))
})

testDamagedReplies('/contact/comment_list', answer => openPage(list, { answer }))
