/*
 * Plays a server list that shrinks while it is read, and follows the returned cursors through it.
 * Rows may leave between requests and during them, and `pages` is told of it through `leave`.
 * Answers that nobody uses must not shift later pages.
 */
import { expect, test } from 'vitest'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'

test.each([
  [0, 'after'],
  [1, 'after'],
  [10, 'after'],
  [1, 'before'],
  [3, 'before'],
])('nobody is missed when %i leave with each page, %s the server has answered', async (leaving, moment) => {
  const server = Array.from({ length: 45 }, (_, index) => index)
  const pages = new ShrinkingPages(10)
  const met = new Set<number>()
  const leave = () => {
    // Only rows already met may go, or `met` could not reach 45.
    const gone = server.filter(row => met.has(row)).slice(0, leaving)
    for (const row of gone) server.splice(server.indexOf(row), 1)
    pages.leave(gone.length)
  }
  for (let cursor = 0, asked = 0; met.size < 45 && asked < 50; asked += 1) {
    // Every second request is disturbed, and only on its first try, so the retry settles.
    let isFirst = asked % 2 === 1
    const [rows, next] = await pages.ask(cursor, async page => {
      if (isFirst && moment === 'before') leave()
      const answer = server.slice(page * 10, page * 10 + 10)
      if (isFirst && moment === 'after') leave()
      isFirst = false
      return answer
    })
    for (const row of rows) met.add(row)
    cursor = next
    leave()
  }
  expect(met.size).toBe(45)
})

test('a page that nobody takes any more moves no other', async () => {
  const pages = new ShrinkingPages(10)
  const askPage = async (cursor: number) => pages.ask(cursor, async page => page)
  const [, second] = await askPage(0)
  pages.leave(1)
  await Promise.all([askPage(second), askPage(second)])
  // One row has left: page floor((10 - 1) / 10) = 0, next cursor 10 + 1 = 11.
  expect(await askPage(second)).toEqual([0, 11])
})
