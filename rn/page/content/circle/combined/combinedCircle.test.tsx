/*
 * Plays a member's visit to a combined circle on the whole page, against a host that answers like
 * the server. The tests cover the way from the guide to the posts, a publication that finishes
 * after the member has left, a circle that fails at first, and damaged replies. They all start in
 * openCombined, which opens the page and taps the combined circle.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

async function openCombined(switches: Parameters<typeof openPage>[1] = {}) {
  const page = await openPage('CompanyCircle', { account: 'recruiter', ...switches })
  fireEvent.click(await page.findByText('滨江上班圈'))
  const write = (value: string) => fireEvent.change(page.getByLabelText('帖子内容'), { target: { value } })
  // Counts publish requests in the host's log, so a double tap that sends twice would show.
  const sent = () => page.host.log.entries.filter(({ title }) => title.includes('gossip/v3/publish')).length
  const toast = () => page.host.overlays.toast?.text
  return { page, write, sent, toast }
}

test('a first post opens the circle; a further one from the card goes out once, and takes the card with it', async () => {
  const { page, write, sent, toast } = await openCombined()
  await page.findByLabelText('帖子内容')
  // While the guide stands, the posts of others must not be seen.
  expect(page.queryByText(/七点四十的轮渡/)).toBeNull()
  write('我在二号楼上班，大家好呀')
  fireEvent.click(page.getByText('发送'))
  await page.findByText(/七点四十的轮渡/)
  // Exactly once: the post put in by the guide must not appear a second time.
  expect(page.getAllByText('我在二号楼上班，大家好呀')).toHaveLength(1)

  await page.findByText('不知道说什么？挑一条改改就能发')
  // Nine characters and four spaces: the spaces do not count, so the post stays below the ten that
  // are needed.
  write('  九个字的帖子不能发  ')
  fireEvent.click(page.getByText('发送'))
  await waitFor(() => expect(toast()).toBe('字数太少了，再说得详细些吧'))
  expect(sent()).toBe(1)

  write('十个字的帖子就可以发')
  // Two taps in a row must give one request, which makes two with the first post.
  fireEvent.click(page.getByText('发送'))
  fireEvent.click(page.getByText('发送'))
  // The text box holds the same words, so only a match outside it proves that the post is in the
  // list.
  await page.findByText('十个字的帖子就可以发', { ignore: 'textarea' })
  await waitFor(() => expect(page.queryByText('不知道说什么？挑一条改改就能发')).toBeNull())
  expect([sent(), toast()]).toEqual([2, '发布成功!\n点击右下 + 可继续发帖'])
})

test.each([
  ['first post', 1],
  ['post from the card', 2],
])('a %s that is online only after the member has gone to another circle changes nothing there', async (_, late) => {
  const asked: string[] = []
  let goOnline = () => {}
  const online = new Promise<void>(resolve => (goOnline = resolve))
  let sent = 0
  const { page, write, toast } = await openCombined({
    async answer(path, reply) {
      if (path.includes('combo_circle_feeds')) asked.push(path)
      // Holds back just the publication under test; with late at 2 the first post goes through at
      // once.
      if (path.includes('gossip/v3/publish') && ++sent === late) await online
      return reply
    },
  })
  for (let post = 1; post <= late; post++) {
    if (post === 2) await page.findByText('不知道说什么？挑一条改改就能发')
    await page.findByLabelText('帖子内容')
    write(`这是我在这里写的第${post}条帖子`)
    fireEvent.click(page.getByText('发送'))
  }
  await waitFor(() => expect(sent).toBe(late))
  fireEvent.click(page.getByText('鹿栈数据'))
  await page.findByText('同事都在聊')
  goOnline()
  await waitFor(() => expect(toast()).toMatch(/^发布成功/))
  expect(page.queryByText(/这是我在这里写的/)).toBeNull()
  // For the first post only the opening asked for the circle's posts. For the second there was
  // also the refresh after the first. The late post adds none.
  expect(asked).toHaveLength(late)
})

test('a circle that fails says why, and is the same one when the member tries again', async () => {
  let isDown = true
  const { page } = await openCombined({
    // Read at each request, so clearing isDown lets the next try succeed.
    answer: (path, reply) =>
      isDown && path.includes('combo_circle_feeds') ? { result: 'error', error_msg: '圈子正在搬家' } : reply,
  })
  const again = await page.findByText('圈子正在搬家')
  isDown = false
  fireEvent.click(again)
  await page.findByText('先和滨江的邻居打个招呼')
})

testDamagedReplies('combo_circle_feeds', async answer => (await openCombined({ answer })).page)
