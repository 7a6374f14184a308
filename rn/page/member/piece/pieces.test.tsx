/*
 * Checks the member pieces from two sides. Plain functions such as `workLine` and `durationOf` are
 * called directly, while components are opened with `openPage` and judged by their text or by
 * where a press leads.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { workLine } from '@/page/member/piece/ContactChip'
import { durationOf } from '@/page/member/piece/ContactChipMarquee'
import { HideOnGooglePlay } from '@/page/member/piece/HideOnGooglePlay'
import { MemberIntroLine } from '@/page/member/piece/MemberIntroLine'
import { MemberStatusSwitch } from '@/page/member/piece/MemberStatusSwitch'
import { richDesc } from '@/page/member/piece/RichDesc'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'

// In these rows a company of six characters keeps its first four and a job of six its last four,
// and a dot marks the cut. Short ones are joined without a dot, and missing ones give an empty
// line.
test.each([
  ['六个字的公司', '架构师', '六个字的.架构师'],
  ['鹿数', '架构师', '鹿数架构师'],
  ['鹿数', '高级产品总监', '鹿数.产品总监'],
  [undefined, undefined, ''],
])('a chip for %s, %s reads %s', (company, job, line) => {
  expect(workLine({ company, job })).toBe(line)
})

// The last row mixes shapes: null and the empty record add nothing, the number 5 becomes text, and
// the blanks at the edges of the runs survive.
test.each([
  [null, ''],
  ['送 5 次', '送 5 次'],
  [{ text: '送 5 次', is_highlight: 1 }, '送 5 次'],
  [[null, '送 ', { text: 5, is_highlight: 1 }, {}, { text: ' 次' }], '送 5 次'],
])('a description that came as %j reads "%s"', async (desc, words) => {
  const page = await openPage(<Text testID="desc">{renderRichDesc(richDesc(desc))}</Text>)
  expect(page.getByTestId('desc').textContent).toBe(words)
})

test('rows of chips move at paces of their own', () => {
  // Only the lengths matter. `map` also passes the place, which is why a row of 6 takes 60 at
  // place 0 but 42 at place 1.
  const rows = [6, 6, 1, 6].map(length => Array.from({ length }))
  expect(rows.map(durationOf)).toEqual([60, 42, 11, 60])
})

test.each([
  [{ mem_st: 1, mem_id: 10 }, '找线索', 'SaleLeadPage'],
  [{ mem_st: 0, mem_id: 8 }, '会员', 'uh_memlist'],
])('a member with %j is led to what is theirs', async (member_status, word, target) => {
  const page = await openPage(<MemberStatusSwitch member_status={member_status} />)
  fireEvent.click(await page.findByText(word))
  // Polled, because the new page need not be in front right after the click.
  await expect.poll(() => page.host.pages.front?.target).toContain(target)
})

test.each([
  [{ mem_st: 1, one_sentence: '  ' }, false],
  [{ mem_st: 0, one_sentence: '欢迎聊聊' }, false],
  [{ mem_st: '1', one_sentence: ' 欢迎聊聊 ' }, true],
])('a sentence about oneself, of %j, shows: %s', async (contact, isShown) => {
  const page = await openPage(<MemberIntroLine contact={contact} />)
  // `queryByText` gives null where `getByText` would throw, so absence can be compared too.
  expect(page.queryByText('欢迎聊聊') !== null).toBe(isShown)
})

test('what another shop may not sell stays away until it is known where the app is from', async () => {
  const page = await openPage(<HideOnGooglePlay>充值</HideOnGooglePlay>)
  // Must come before the wait below, since it checks the first state, in which the answer is not
  // there yet.
  expect(page.queryByText('充值')).toBeNull()
  await page.findByText('充值')
})
