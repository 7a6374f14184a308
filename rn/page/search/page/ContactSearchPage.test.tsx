/*
 * Opens the search for people with different routes and checks which words reach the server, what
 * the field holds and what the bar records. The answers pass through a function that collects the
 * words and can switch the experiment with the button on.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

/** What the page searches for, word by word, and its records of the bar. */
async function openSearch(query: string, hasButton = false) {
  const words: (string | null)[] = []
  const page = await openPage(`SearchContactList${query}`, {
    answer(path, reply) {
      // Words are kept in the order of the requests, so a search sent twice would show up twice.
      if (path.includes('contact_v2')) words.push(new URLSearchParams(path.slice(path.indexOf('?'))).get('w'))
      return hasButton && path.includes('get_variables')
        ? { ...Object(reply), variables: { KT_50562_contact_tab_search_box_btn_ab: '1' } }
        : reply
    },
  })
  const records = () =>
    page.host.log.entries.filter(({ title }) => title === 'contact_search_btn_click').map(({ detail }) => detail)
  return { page, words, records }
}

// A `searchValue` alone searches for nothing; it needs `show_result`. With both words asked for,
// both are requested and the hint comes last.
test.each([
  ['', []],
  ['?searchValue=产品', []],
  ['?searchValue=产品&show_result=1', ['产品']],
  ['?placeholder=运营&is_search_with_query=1', ['运营']],
  ['?searchValue=产品&show_result=1&placeholder=运营&is_search_with_query=1', ['产品', '运营']],
])('opened with "%s" it searches for %j', async (query, expected) => {
  const { page, words } = await openSearch(query)
  // The list of words is empty from the start, so the check below would pass at once; waiting for
  // the home view lets the page open first.
  if (expected.length === 0) await page.findByText('搜索历史')
  await waitFor(() => expect(words).toEqual(expected))
  expect(page.getByRole('textbox').getAttribute('value')).toBe(expected.at(-1) ?? '')
})

test('the button of the experiment searches for the hint; the arrow leaves what is typed, then the results', async () => {
  const { page, words, records } = await openSearch('?placeholder=产品&word_source=trending', true)
  fireEvent.click(await page.findByText('搜索'))
  await waitFor(() => expect(words).toEqual(['产品']))
  // One tap leaves two records, and the hint counts as recommended because nobody typed it.
  expect(records()).toEqual([
    { action: 0, query: '产品' },
    { action: 1, query: '产品', word_source: 'trending', type: 'search', is_rec: 1 },
  ])
  fireEvent.change(page.getByRole('textbox'), { target: { value: '运营' } })
  expect(page.queryByText('取消')).toBeNull()
  // The first tap gives up the typed "运营" and returns to the results of "产品"; the second, below,
  // leaves those for the home view.
  fireEvent.click(page.getByLabelText('返回'))
  expect(page.getByRole('textbox').getAttribute('value')).toBe('产品')
  expect(records()).toContainEqual({ action: 1, type: 'cancel' })
  fireEvent.click(page.getByLabelText('返回'))
  await page.findByText('搜索历史')
})

testDamagedReplies(answer => openPage('SearchContactList', { answer }))
