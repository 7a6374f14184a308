/*
 * Runs the page of comments on an anonymous post against a test host, from opening it by its query
 * to sending, answering and deleting. The helpers open the page, tap the input and send a text;
 * the tests then look at the screen, the host's log and its overlays. Single tests change the
 * host's answers or switches to bring about failures. Nearly every step waits by findBy or poll,
 * because loading, broadcasts and the keyboard delay finish later.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

const board = (page: Page) => page.queryByLabelText('评论', { selector: 'textarea' }) as HTMLTextAreaElement | null
const failure = { result: 'error', error_code: 500, error_msg: '服务开小差了' }

async function openComments(query: string, switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  return openPage(`GossipCommentLevel1Page?${query}`, switches)
}

const openInput = async (page: Page) =>
  fireEvent.click(await page.findByText(/友善发言|栖友一场|发言更安全|仅限实名讨论/))

/**
 * Waits for the textarea first, since the board appears some time after the tap or the answer that
 * opens it.
 */
async function send(page: Page, text: string) {
  await expect.poll(() => board(page)).toBeTruthy()
  fireEvent.change(board(page) as HTMLTextAreaElement, { target: { value: text } })
  fireEvent.click(page.getByText('发送'))
}

test('what is written and deleted here is on other pages of the same comments, and every card learns the number', async () => {
  // The exact counts below have to hold under this switch as well. The second page is opened on
  // top of the first with the same id, so each step can be checked on both.
  const below = await openComments('id=71002', { broadcasts: 'twice' })
  await below.findByText('18条评论')
  below.host.open('GossipCommentLevel1Page?id=71002')
  const page = await below.openTop()

  await openInput(page)
  await send(page, '投了第二个')
  for (const each of [page, below]) await each.findByText('投了第二个')
  fireEvent.click((await page.findAllByLabelText('回复'))[0] as HTMLElement)
  await send(page, '改投第四个')
  // Both the comment and the answer to it count: 18 + 2 = 20, on the page that sent them and on
  // the one below.
  for (const each of [page, below]) {
    await each.findByText(/改投第四个/)
    await each.findByText('20条评论')
  }
  // Takes the first digits after cmts from each logged change, so a detail with "cmts":20 yields
  // '20'. Earlier totals are logged too, which is why the list only has to contain the last one.
  const numbers = () =>
    page.host.log.entries.flatMap(({ title, detail }) =>
      title === 'gossip_action_changed' ? [JSON.stringify(detail).match(/cmts\D+(\d+)/)?.[1]] : [],
    )
  await expect.poll(numbers).toContain('20')

  fireEvent.mouseDown(page.getByText('投了第二个'), { button: 0 })
  fireEvent.click(await page.findByText('删除'))
  await answerHost(page.host, '确定')
  // Deleting the comment takes its answer along, so the count falls by two, from 20 to 18.
  for (const each of [page, below]) {
    await expect.poll(() => each.queryByText('投了第二个')).toBeNull()
    await each.findByText('18条评论')
  }

  fireEvent.click(page.getByLabelText('返回'))
  const closed = () => page.host.log.entries.find(({ title }) => title === 'gossip_comment_lv1_exit')
  await expect.poll(closed).toMatchObject({ detail: { data: { gid: '71002' } } })
})

test('a comment that was not sent stays written; sent, it may bring the member a new nickname', async () => {
  // The answer function reads this variable at each request, so setting it to false later lets the
  // same open page succeed.
  let fails = true
  const page = await openComments('id=51301', {
    answer(path, reply) {
      // Only the request that adds a comment is changed; the others get the host's usual reply.
      if (!path.includes('addcmt')) return reply
      return fails ? failure : { ...(reply as object), make_rand_nickname: 1 }
    },
  })
  await page.findByText('612条评论')
  await openInput(page)
  await send(page, '先看余额')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('服务开小差了')
  expect(board(page)?.value).toBe('先看余额')
  // It would tell who wrote the comment.
  expect(page.queryByText('同时转发')).toBeNull()

  // Nothing is typed again before the second tap. The count of 613, one more than 612, shows that
  // the kept text was sent.
  fails = false
  fireEvent.click(page.getByText('发送'))
  await page.findByText('613条评论')
  expect(page.host.overlays.shown).toMatchObject([{ kind: 'dialog', message: /爱喝美式的鲸鱼/ }])
})

test.each([
  ['a circle of another company', 'id=71201', '同事圈是个私密社区'],
  ['a post for which the member has to prove where they work', 'id=71102', '同事圈是个私密社区'],
])('%s can only be read', async (_post, query, title) => {
  const page = await openComments(query)
  await page.findByText(/^\d+条评论$/)
  // useLevel1Page calls takeRules only after getDetailHeader is done, so the tap waits until the
  // header request is in the log.
  const header = () => page.host.log.entries.some(entry => entry.title.includes('gossip/v3/detail_header'))
  await expect.poll(header).toBe(true)
  await openInput(page)
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title }])
  expect(board(page)).toBeNull()
})

test('a frozen post takes real names alone', async () => {
  const page = await openComments('id=72203')
  fireEvent.click(await page.findByLabelText('评论身份：林晚'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('仅限实名讨论')
  // Nobody has to hide their network.
  expect(page.queryByText(/发言更安全/)).toBeNull()
  await openInput(page)
  await send(page, '辛苦了')
  await page.findByText('辛苦了')
})

test('without comments the input opens by itself', async () => {
  const page = await openComments('id=51304')
  await page.findByText('发布首条评论，沙发就是你的了')
  // No tap comes before this: with an empty list useLevel1Page opens the keyboard itself after its
  // delay of 250 ms.
  await expect.poll(() => board(page)).toBeTruthy()
})

for (const path of ['detail_comment', 'detail_header'])
  testDamagedReplies(path, answer => openComments('id=51301', { answer }))
