/*
 * Follows two paths across pages: a post whose like and comment must show on its card in the list,
 * and a follow that is turned down until the member has a nickname. The first compares the open
 * page with the list behind it; the second changes the host's answers midway through a flag.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

const text = /^A：大厂边缘业务/
/**
 * The anchor at the start keeps 点赞 from also matching 取消点赞. Of several matches the first is taken.
 */
const first = (page: Page, name: string) => page.getAllByLabelText(new RegExp(`^${name}`))[0] as HTMLElement

async function write(page: Page, words: string) {
  const board = await page.findByLabelText('评论', { selector: 'textarea' })
  fireEvent.change(board, { target: { value: words } })
  fireEvent.click(page.getByText('发送'))
}

test('a post is liked, voted on and explained in a comment, and its card tells the same', async () => {
  await import('@/page/content/comment/input/KeyboardBoard')
  const list = await openPage('GossipMainListPage')
  fireEvent.click(await list.findByText(text))
  const page = await list.openTop()
  await page.findByText('评论 873')
  // Neither number may be in the list yet, or the last check would pass without any change.
  expect(list.container.textContent).not.toMatch(/437|874/)

  fireEvent.click(first(page, '点赞'))
  await expect.poll(() => first(page, '取消点赞').textContent).toBe('437')
  fireEvent.click(page.getByText('A，钱不会叹气'))
  fireEvent.click((await page.findAllByText('说说理由')).at(-1) as HTMLElement)
  await page.findByText('展示选择：')
  await write(page, '叹气也要算进总包')
  await page.findByText(/^投给了.A，钱不会叹气.$/)
  await page.findByText('评论 874')
  // The 873 comments and the new one make 874, and the list has to follow without being opened
  // again.
  for (const text of ['437', '874']) await expect.poll(() => list.container.textContent).toContain(text)
})

test('who follows an author without a nickname chooses one first', async () => {
  let hasName = false
  const shown = { hidden_follow_gossip: 1, show_follow_btn: 1 }
  const page = await openPage('GossipDetailPage?gid=51302&egid=e51302', {
    answer(path, reply) {
      if (path.includes('detail_header')) Object.assign((reply as { gossip: object }).gossip, shown)
      if (!path.includes('follow_one') || hasName) return reply
      // The refusal comes as an ordinary answer with result ok: follow_status 0 and a tip, which
      // the page shows as a toast while it opens the nickname page.
      return { result: 'ok', follow_status: 0, tips: '先设置一个社区昵称吧' }
    },
  })
  fireEvent.click(await page.findByText('关注'))
  await expect.poll(() => page.host.pages.front?.target).toBe('GossipUniqNameEdit')
  expect(page.host.overlays.toast?.text).toBe('先设置一个社区昵称吧')
  page.host.pages.close()
  // From here on the host's own reply to the follow passes through unchanged.
  hasName = true
  passTime(1000)
  fireEvent.click(await page.findByText('关注'))
  await page.findByText('已关注')
})
