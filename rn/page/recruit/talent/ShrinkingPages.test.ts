import { expect, test } from 'vitest'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'

test.each([0, 1, 3, 10])(
  'nobody is missed when %i leave after each page, or while one is on its way',
  async leaving => {
    const server = Array.from({ length: 45 }, (_, index) => index)
    const pages = new ShrinkingPages(10)
    const met = new Set<number>()
    const leave = () => {
      const gone = server.filter(row => met.has(row)).slice(0, leaving)
      for (const row of gone) server.splice(server.indexOf(row), 1)
      pages.leave(gone.length)
    }
    for (let cursor = 0, asked = 0; met.size < 45 && asked < 50; asked += 1) {
      const [rows, next] = await pages.ask(cursor, async page => {
        const answer = server.slice(page * 10, page * 10 + 10)
        if (asked % 2) leave()
        return answer
      })
      for (const row of rows) met.add(row)
      cursor = next
      leave()
    }
    expect(met.size).toBe(45)
  },
)
