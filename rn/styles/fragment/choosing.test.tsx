/*
 * Checks how one of several things is chosen: a child by its condition, a page by the type in its
 * request, and a style by its caller. Hidden children count as present here, so the tests ask for
 * what is shown by way of isShown and not by whether an element is found.
 */
import { inPage } from '@test/inPage'
import { fireEvent, render, renderHook, screen } from '@testing-library/react'
import { TextInput } from 'react-native'
import { expect, test } from 'vitest'
import { Text } from '@/core/theme/Text'
import { MatchSwitch } from '@/styles/fragment/MatchSwitch'
import { RouteTypeSwitch } from '@/styles/fragment/RouteTypeSwitch'
import { useMergeStyles } from '@/styles/fragment/useMergeStyles'

const shownOf = (texts: string[]) => texts.filter(text => isShown(screen.getByText(text)))
/**
 * Climbs through the parents, because a child's own computed display does not tell that an element
 * around it has none. Above the root the parent is null, which ends the climb as shown.
 */
const isShown = (element: Element | null): boolean =>
  !element || (getComputedStyle(element).display !== 'none' && isShown(element.parentElement))

// Only the first true condition counts: with [false, true, true] c stays hidden. A single value
// chooses between the first two children. The array among the children is flattened, so b has
// place 1.
test.each([
  [[false, true, true], ['b']],
  [[false, 0, ''], []],
  [[], []],
  [1, ['a']],
  [undefined, ['b']],
])('with the conditions %j, %j is shown of three children, and all are there', (match, shown) => {
  render(
    <MatchSwitch match={match}>
      <Text>a</Text>
      {[<Text key="b">b</Text>, <Text key="c">c</Text>]}
    </MatchSwitch>,
  )
  expect(shownOf(['a', 'b', 'c'])).toEqual(shown)
})

// The false child still takes place 0, so the input has place 1 both before and after the text
// appears. If it were mounted anew, the draft would be lost.
test('a missing child keeps its place, and what was written in a hidden one stays', () => {
  const form = (place: number, before: boolean) => (
    <MatchSwitch match={[0, 1, 2].map(at => at === place)}>
      {before && <Text>before</Text>}
      <TextInput placeholder="draft" />
      <Text>after</Text>
    </MatchSwitch>
  )
  const { rerender } = render(form(1, false))
  fireEvent.change(screen.getByPlaceholderText('draft'), { target: { value: '你好' } })
  rerender(form(2, false))
  expect(isShown(screen.getByPlaceholderText('draft'))).toBe(false)
  rerender(form(1, true))
  expect(isShown(screen.getByDisplayValue('你好'))).toBe(true)
})

const First = () => <Text>first</Text>
const Second = () => <Text>second</Text>

// A missing type means the first page, but an empty or null one means the second.
test.each([
  [{}, 'first'],
  [{ type: 1 }, 'first'],
  [{ query: { type: '1' } }, 'first'],
  [{ query: { type: '2' } }, 'second'],
  [{ query: { type: '' } }, 'second'],
  [{ type: null }, 'second'],
])('a page opened with %j is the %s one', (fields, page) => {
  render(<RouteTypeSwitch First={First} Second={Second} />, { wrapper: inPage({ req: { component: '', ...fields } }) })
  expect(screen.getByText(/./).textContent).toBe(page)
})

test("a caller's style changes what it names, and nothing is made anew without a change", () => {
  // Both objects are made outside the hook's callback, since the result is remembered by their
  // references.
  const own = { title: { fontSize: 16, color: 'red' }, row: { height: 20 } }
  const given = { title: { color: 'blue' } }
  const { result, rerender } = renderHook(({ over }) => useMergeStyles(own, over), { initialProps: { over: given } })
  const first = result.current
  expect(first).toEqual({ title: { fontSize: 16, color: 'blue' }, row: { height: 20 } })
  rerender({ over: given })
  expect(result.current).toBe(first)
  rerender({ over: { title: { color: 'green' } } })
  expect(result.current.title.color).toBe('green')
  expect(renderHook(() => useMergeStyles()).result.current).toEqual({})
  // Values that are not plain objects are replaced whole, which lets one flat style be merged too.
  const flat = renderHook(() => useMergeStyles({ color: 'red', height: 20 }, { color: 'blue' }))
  expect(flat.result.current).toEqual({ color: 'blue', height: 20 })
})
