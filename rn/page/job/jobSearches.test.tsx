/*
 * Mounts the search history and changes the stored searches from outside it, to check that the
 * list follows without a remount. Taps on a word, on its delete button and on the clear button
 * then check what is reported and what disappears.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { JobSearchHistory } from '@/page/job/JobSearchHistory'
import { addJobSearch, type JobSearch } from '@/page/job/jobSearches'

test('a search made elsewhere stands first, is made again by a tap, and goes when it is taken out', async () => {
  const searches: [JobSearch, string][] = []
  const page = await openPage(
    <JobSearchHistory onSearchConditionChange={(search, kind) => searches.push([search, kind])} />,
  )
  // 产品经理 is added twice but must show once: the second time moves it ahead of 算法.
  for (const query of ['产品经理', '算法', '产品经理']) await act(() => addJobSearch({ query, city: '北京' }))
  const shown = () => page.queryAllByText(/产品经理|算法/).map(({ textContent }) => textContent)
  await expect.poll(shown).toEqual(['产品经理', '算法'])

  fireEvent.click(page.getByText('算法'))
  expect(searches).toEqual([[{ query: '算法', city: '北京' }, 'history']])
  fireEvent.click(page.getByLabelText('删除算法'))
  await expect.poll(() => page.queryByText('算法')).toBeNull()
  fireEvent.click(page.getByLabelText('清空搜索历史'))
  await expect.poll(() => page.queryByText('搜索历史')).toBeNull()
})
