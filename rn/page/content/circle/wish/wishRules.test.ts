/*
 * Checks the pure rules of the ranking with tables of input and expected output: prizes, number
 * and date formats, and the status shown to the member.
 */
import { expect, test } from 'vitest'
import { calculateBonus, formatDateFromTimestamp } from '@/page/content/circle/wish/rankRules'
import { getWishStatus } from '@/page/content/circle/wish/wishStatus'
import { formatBlessValue } from '@/page/content/gossip/wish/formatBlessValue'

test('the prize of a place', () => {
  // Both sides of the borders at 8, 15 and 25 are here, along with values that are no place at
  // all.
  const places = [0, 1, 2, 3, 4, 8, 9, 15, 16, 25, 26, Number.NaN, undefined]
  const prizes = ['', '888元', '666元', '500元', '200元', '200元', '120元', '120元', '88元', '88元', '', '', '']
  expect(places.map(calculateBonus)).toEqual(prizes)
})

test('scores and days', () => {
  // A score of 0 is shown as '0', while a value that is no number gives an empty text. Numbers are
  // shortened from 10000 on.
  const values = [undefined, 'many', 0, 9999, '10000', 12_345, 15_000]
  expect(values.map(formatBlessValue)).toEqual(['', '', '0', '9999', '1万', '1.23万', '1.5万'])
  expect(['2025-03-07 09:05', '', undefined].map(formatDateFromTimestamp)).toEqual(['2025.03.07', '', ''])
})

/**
 * The scores are 1300, 1200, 1100, 1000 and 800. The fifth breaks the even steps, so its gap of
 * 200 cannot be mistaken for the usual 100.
 */
const ranking = [1, 2, 3, 4, 5].map(rank => ({
  gid: `w${rank}`,
  rank,
  assist_value: rank < 5 ? 1400 - rank * 100 : 800,
}))
/**
 * Without assist_value the member's score counts as 0, so the gap for w5 becomes the full 1000 of
 * w4.
 */
const own = (gid: string, assist_value?: number) => ({ has_published: true, user_top_wish: { gid, assist_value } })

test.each([
  [undefined, ranking, '未发布', '888', 'wish'],
  [{ has_published: false, user_top_wish: { gid: 'w1' } }, ranking, '未发布', '888', 'wish'],
  [own('other'), ranking, '未上榜', undefined, 'share'],
  [own('other'), [], undefined, undefined, 'wish'],
  [own('w1', 1300), ranking, '1', '1', 'share'],
  [own('w5', 800), ranking, '5', '200', 'share'],
  [own('w5'), ranking, '5', '1000', 'share'],
])('how %j does', (myRank, entries, rank, number, leadsTo) => {
  const status = getWishStatus(myRank, entries)
  expect([status.rank, status.description[1], status.leadsTo]).toEqual([rank, number, leadsTo])
})
