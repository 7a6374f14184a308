/*
 * Tests what the form fields show and report: the colours of a row, its guard against double taps,
 * the wording of a two-part answer and the clearing of a nickname. The last test drives
 * `useKeyword` alone, without a field, on fake timers. The components are controlled, so a test
 * that needs a new value renders again with it.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { InputRow } from '@/components/input/InputRow'
import { NicknameInput } from '@/components/input/NicknameInput'
import { TwoPartText } from '@/components/input/TwoPartText'
import { useKeyword } from '@/components/input/useKeyword'

/**
 * Finds the element by its exact text, so each text may stand only once on the screen.
 */
const colorOf = (text: string) => getComputedStyle(screen.getByText(text)).color

test('a row says by its colour what is missing and what is wrong', () => {
  render(
    <>
      <InputRow title="姓名" value="欧阳若琳" redCheck />
      <InputRow title="学校" redCheck />
      <InputRow title="毕业时间" value="2032 年" redForce />
      <InputRow title="公司" valueHint="请选择" />
    </>,
  )
  // The second row has no `valueHint` and shows the default 请输入; the fourth has a hint of its own,
  // which keeps the two apart.
  const [filled, missing, wrong, hint] = ['欧阳若琳', '请输入', '2032 年', '请选择'].map(colorOf)
  expect(filled).toBe('rgba(56, 58, 76, 1.00)')
  expect(missing).toBe('rgba(0, 82, 255, 1.00)')
  expect(wrong).toBe('rgba(255, 77, 60, 1.00)')
  expect(hint).toBe('rgba(102, 106, 115, 1.00)')
})

test('a double tap on a row opens one page', () => {
  const open = vi.fn()
  render(<InputRow title="学校" onPress={open} />)
  fireEvent.click(screen.getByText('学校'))
  fireEvent.click(screen.getByText('学校'))
  expect(open).toHaveBeenCalledOnce()
})

// The third case has a second part but does not ask for it, so it is left out. In the fourth the
// first part is missing, and the second stands without a separator. In the last both are missing:
// the row's own hint appears, not `secondHint`.
test.each([
  [{ firstText: '临江大学', secondText: '本科', hasSecondText: true }, '临江大学 · 本科'],
  [{ firstText: '临江大学', hasSecondText: true, secondHint: '选择学历' }, '临江大学 · 选择学历'],
  [{ firstText: '临江大学', secondText: '本科' }, '临江大学'],
  [{ secondText: '本科', hasSecondText: true }, '本科'],
  [{ hasSecondText: true, secondHint: '选择学历' }, '请输入'],
])('an answer of two parts %j reads "%s"', (parts, text) => {
  // An empty title and no arrow leave the answer as the only text in the container.
  const { container } = render(<TwoPartText title="" noArrow {...parts} />)
  expect(container.textContent).toBe(text)
})

test('a nickname is cleared by its button, which is there when there is something to clear', () => {
  const change = vi.fn()
  const { rerender } = render(<NicknameInput value="" onChangeText={change} />)
  expect(screen.queryByRole('button')).toBeNull()
  // The change is reported, but `value` is still empty, so the button comes only with the next
  // render.
  fireEvent.change(screen.getByPlaceholderText('输入昵称'), { target: { value: '鸟' } })
  expect(change).toHaveBeenLastCalledWith('鸟')

  rerender(<NicknameInput value="鸟" onChangeText={change} />)
  fireEvent.click(screen.getByRole('button', { name: '清除' }))
  expect(change).toHaveBeenLastCalledWith('')
})

test('a list is asked once the typing pauses, and for everything as soon as the field is cleared', () => {
  vi.useFakeTimers()
  const { result } = renderHook(() => useKeyword())
  const type = (text: string) => act(() => result.current.type(text))
  for (const text of ['产', '产品', '产品 ']) type(text)
  // The text follows each letter at once, while the keyword waits. After the pause it is trimmed:
  // "产品 " becomes "产品".
  expect([result.current.text, result.current.keyword]).toEqual(['产品 ', ''])
  act(() => vi.runAllTimers())
  expect(result.current.keyword).toBe('产品')

  type('产')
  type('')
  expect(result.current.keyword).toBe('')
  // Clearing must also cancel the search that 产 had started. Otherwise its timer would run here
  // and bring 产 back as the keyword of an empty field.
  act(() => vi.runAllTimers())
  expect(result.current.keyword).toBe('')
})
