/*
 * Drives the search hook and the search bar together through the field and its buttons. One page
 * prints the current view and word as a string to compare; the other draws a pane for each view,
 * so that the focus can be followed between them.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { TabPane } from '@/components/tab/TabPane'
import { Text } from '@/core/theme/Text'

/**
 * Without a hint, submitting an empty field is not to search for the placeholder.
 */
function SearchPage({ first, hint }: { first?: string; hint?: string }) {
  const { bar, currentView, searchValue, word } = useSearchSteps({ first, focusAfter: 0 })
  return (
    <>
      <SearchBar {...bar} placeholder={hint} noValueSubmitPlaceholder={!!hint} />
      <main>{`${currentView}:${currentView === 'result' ? word : searchValue}`}</main>
    </>
  )
}

function Steps() {
  const { bar, currentView, arrival } = useSearchSteps({ focusAfter: 0 })
  return (
    <>
      <SearchBar {...bar} />
      {(['home', 'sug', 'result'] as const).map(view => (
        <TabPane key={view} isActive={currentView === view} arrival={arrival}>
          <Text>{view}</Text>
        </TabPane>
      ))}
    </>
  )
}

const shown = () => screen.getByRole('main').textContent
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })
const submit = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' })
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

test('typing leads to suggestions, a word to its results, and back again', async () => {
  const { host } = await openPage(<SearchPage />)
  // The focus comes after the first drawing even with `focusAfter` at 0, so it is polled for.
  await expect.poll(() => document.activeElement).toBe(screen.getByRole('textbox'))
  type('鹿')
  expect(shown()).toBe('sug:鹿')
  // The space at the end is dropped from the word that is searched.
  type('鹿栈 ')
  submit()
  expect(shown()).toBe('result:鹿栈')

  // Typed but not submitted, so cancelling brings back the last searched word, in the view and in
  // the field.
  type('盐')
  press('取消')
  expect([shown(), screen.getByRole('textbox').getAttribute('value')]).toEqual(['result:鹿栈', '鹿栈'])
  press('返回')
  expect(shown()).toBe('home:')
  // The first tap went from the results to the home view; from there the next one closes the page.
  press('返回')
  expect(host.log.entries.map(({ title }) => title)).toContain('closePage')
})

test('an empty field is searched for its hint, where the page has one', async () => {
  await openPage(<SearchPage />)
  submit()
  expect(shown()).toBe('home:')
  await openPage(<SearchPage hint="产品经理" />)
  submit()
  expect(shown()).toBe('result:产品经理')
})

test('who has the page read aloud goes on with what a choice has brought, and types undisturbed', async () => {
  await openPage(<Steps />)
  const field = screen.getByRole('textbox')
  await expect.poll(() => document.activeElement).toBe(field)
  // A choice may have moved the focus to a pane, so the field takes it back first. Typing then
  // changes the view, but must leave the focus where it is.
  const typeOn = (value: string) => {
    field.focus()
    type(value)
    expect(document.activeElement).toBe(field)
  }
  // A focused pane holds only the name of its view, so its text tells which one has the focus.
  const read = () => document.activeElement?.textContent
  typeOn('鹿')
  submit()
  expect(read()).toBe('result')
  press('返回')
  expect(read()).toBe('home')
  typeOn('盐')
  // Emptying the field must not take the focus away either.
  typeOn('')
})
