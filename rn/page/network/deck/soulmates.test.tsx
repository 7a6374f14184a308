/*
 * Plays through the deck as a member would, against a host whose replies single tests can change.
 * The helpers find the person in front by heading and wait for the next one. The tests cover a
 * full day, double taps, failed loads and a match on the last card.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

/** Whose card is in front. The title of the page is the first heading. */
const personOn = (page: Page) => page.queryAllByRole('heading')[1]?.textContent

/** Waits for somebody else's card, and for the time that it takes to look at it. */
async function meet(page: Page, before?: string | null) {
  // While no card is shown there is no name, and `?? before` keeps the poll waiting instead of
  // taking the gap for a new person.
  await expect.poll(() => personOn(page) ?? before).not.toBe(before)
  passTime(1000)
  return personOn(page)
}

const tap = (page: Page, name: string) => fireEvent.click(page.getByRole('button', { name }))

test('five people are the day, and one of them likes the member back', async () => {
  const page = await openPage('SoulmatePage')
  let person = await meet(page)
  await page.findByText('最近动态')
  // Four actions lead from the first person to the fifth, who then gets the whisper.
  for (const name of ['跳过', '喜欢', '喜欢', '喜欢']) {
    tap(page, name)
    person = await meet(page, person)
  }
  await page.findByText('你们互相喜欢')
  fireEvent.click(page.getByText('继续看看'))

  tap(page, '悄悄话')
  const write = (words: string) => {
    fireEvent.change(page.getByRole('textbox'), { target: { value: words } })
    fireEvent.click(page.getByText('发送'))
  }
  // A refused whisper leaves the same person in front and the sheet open, so the second one can be
  // written straight away.
  write('违规的话')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('悄悄话不符合规范，请修改')
  expect(personOn(page)).toBe(person)
  write('你也喜欢观鸟吗')

  await page.findByText('今日已看完, 明天再来吧')
  await page.findByText('完善我的名片')
  expect(page.host.overlays.toast?.text).toBe('悄悄话已送达')
})

test('two quick taps like one person, however fast the server is', async () => {
  let likes = 0
  const page = await openPage('SoulmatePage', {
    answer: (path, reply) => {
      if (path.includes('soulmate/intention')) likes++
      return reply
    },
  })
  const person = await meet(page)
  // However slow the machine is.
  vi.useFakeTimers({ toFake: ['Date'] })
  // The clock stands still from here on. The second tap, and the third on a card that has only
  // just come, are both too early to count.
  tap(page, '喜欢')
  tap(page, '喜欢')
  await expect.poll(() => personOn(page) ?? person).not.toBe(person)
  tap(page, '喜欢')
  // Real timers still run, so a wrongly sent request gets its turn before the likes are counted.
  await new Promise(resolve => setTimeout(resolve))
  expect(likes).toBe(1)
})

test('a first load and a next card that failed can be asked for again', async () => {
  let fails = true
  const page = await openPage('SoulmatePage', {
    answer: (path, reply) =>
      fails && /soulmate\/(list|card)/.test(path) ? { result: 'error', error_code: 500, error_msg: '太忙了' } : reply,
  })
  const retry = async () => {
    await page.findByText('太忙了')
    // The server has to recover before the tap, or the retry would fail as well.
    fails = false
    fireEvent.click(page.getByText('点击重试'))
  }
  await retry()
  const person = await meet(page)
  fails = true
  // The like itself goes through, since only the list and card paths fail. What is asked for again
  // is the next card.
  tap(page, '喜欢')
  await retry()
  expect(await meet(page, person)).toBeTruthy()
})

test('a match on the last card of the day is all that the member is told', async () => {
  const exposed: string[] = []
  const page = await openPage('SoulmatePage?top_uid=1039', {
    answer(path, reply) {
      if (path.includes('soulmate/exposure')) exposed.push(path)
      // With this answer and a card that is number 5 of 5, a single like is both a match and the
      // end of the day.
      if (path.includes('soulmate/intention')) return { result: 'ok', status: 1, same_action: true }
      const { first_card } = reply as { first_card?: object }
      return path.includes('soulmate/list')
        ? { ...(reply as object), first_card: { ...first_card, today_total_card: 5, today_switch_number: 5 } }
        : reply
    },
  })
  expect(await meet(page)).toBe('Vivian 叶')
  // The member came for this person through `top_uid`, so no exposure is reported.
  expect(exposed, 'somebody who was looked for').toEqual([])

  tap(page, '喜欢')
  await page.findByText('你们互相喜欢')
  page.getByText('今日已看完, 明天再来吧')
  const told = page.host.log.entries
    .map(({ title }) => title)
    .filter(title => title.includes('view_all.show') || title.includes('share_more_view'))
  // Only the end of the day is logged. The invitation to improve one's own card would have added a
  // second entry.
  expect(told).toHaveLength(1)
  fireEvent.click(page.getByText('发消息'))
  await expect.poll(() => page.host.pages.front?.target).toContain('messagebox')
})

testDamagedReplies('soulmate/list', answer => openPage('SoulmatePage', { answer }))
