/*
 * Checks the search popup through its visible roles and labels: confirming, resetting and
 * reopening, single mode, late answers, the limit of ten, and the height above a keyboard. Most
 * cases use small fetchers of their own, while the industry cases run the real fetchIndustry.
 */
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Dimensions, Keyboard, type KeyboardEventListener } from 'react-native'
import { expect, test, vi } from 'vitest'
import type { FetchOptions } from '@/components/picker/FetchOptions'
import { fetchIndustry } from '@/components/picker/fetchIndustry'
import { IndustrySelect } from '@/components/picker/IndustrySelect'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'

const [a, b, c] = ['甲', '乙', '丙'].map(label => ({ value: label, label })) as [Option, Option, Option]
type Option = { value: string; label: string }

/**
 * One page with nothing after it, whatever the keyword.
 */
const fetcher: FetchOptions = async () => [{ list: [a, b, c], remain: false }, 0]
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const pick = async (name: string) => fireEvent.click(await screen.findByRole('checkbox', { name }))

test('a choice is told when it is confirmed; one that was left does not come back', async () => {
  const onSubmit = vi.fn()
  const onCancel = vi.fn()
  const popup = (visible: boolean) => (
    <SearchSelectPopup visible={visible} value={[a]} fetcher={fetcher} onSubmit={onSubmit} onCancel={onCancel} />
  )
  const { rerender } = render(popup(true))
  await pick('乙')
  press('关闭')
  expect(onCancel).toHaveBeenCalledTimes(1)
  rerender(popup(false))
  // Hiding and showing again without unmounting is what makes the popup take value afresh; 乙 was
  // picked but not confirmed, so it must be gone.
  rerender(popup(true))

  await pick('丙')
  press('确定')
  // Resetting empties the choice but neither closes the popup nor tells onSubmit; the next press
  // on 确定 does.
  press('重置')
  press('确定')
  await pick('乙')
  press('取消选择乙')
  press('确定')
  // First 甲 from value plus 丙, then the reset choice, then 乙 picked and removed again.
  expect(onSubmit.mock.calls).toEqual([[[a, c]], [[]], [[]]])
})

test('where one is wanted, a tap is the answer', async () => {
  const onSubmit = vi.fn()
  render(<SearchSelectPopup single visible fetcher={fetcher} onSubmit={onSubmit} />)
  fireEvent.click(await screen.findByRole('radio', { name: '乙' }))
  expect(onSubmit.mock.calls).toEqual([[b]])
  // Single mode has no footer, hence no button to confirm with.
  expect(screen.queryByText('确定')).toBeNull()
})

test('only what was answered to the latest keyword is listed', async () => {
  // Holds the resolver of each request by keyword, so the test decides in which order they are
  // answered.
  const answers: Record<string, () => void> = {}
  const slow: FetchOptions = (_page, { keyword }) =>
    new Promise(resolve => {
      answers[keyword] = () => resolve([{ list: [{ value: 1, label: `找到 ${keyword}` }], remain: false }, 0])
    })
  render(<SearchSelectPopup visible fetcher={slow} searchPlaceholder="搜索" onSubmit={() => {}} />)
  for (const keyword of ['网', '网络']) {
    fireEvent.change(screen.getByLabelText('搜索'), { target: { value: keyword } })
    // Waits until this keyword was really asked for before typing the next, so that both requests
    // are open together.
    await expect.poll(() => answers[keyword]).toBeDefined()
  }
  // The newer request is answered first and the older one after it; the late answer must not
  // replace the list.
  await act(async () => answers.网络?.())
  await act(async () => answers.网?.())
  expect(screen.getByText(/找到/).textContent).toBe('找到 网络')
})

test('an eleventh industry is refused, and the member told why', async () => {
  const { overlays } = startHost()
  const [{ list }] = await fetchIndustry(0, { keyword: '' })
  // Leaves out the first industry, which is then the eleventh to be pressed.
  const ten = list.slice(1, 11)
  const onSubmit = vi.fn()
  render(<IndustrySelect visible value={ten} onSubmit={onSubmit} />)
  await pick(list[0]?.label ?? '')
  press('确定')
  // The refused press has left the ten as they were.
  expect(onSubmit).toHaveBeenCalledWith(ten)
  await expect.poll(() => overlays.toast?.text).toBe('最多可选10个')
})

test.each([
  ['金融', ['互联网金融']],
  ['网 金', ['互联网金融']],
  ['网金没有', []],
])('industries for %s', async (keyword, labels) => {
  // With its space, 网 金 is not literally part of 互联网金融, yet it has to find it.
  const [{ list, remain }] = await fetchIndustry(0, { keyword })
  expect([list.map(({ label }) => label), remain]).toEqual([labels, false])
})

test('above the keyboard there is room for what was found, and for nothing else', () => {
  // Listeners by event name. Removing one deletes its entry, so an empty object after unmounting
  // shows that both were removed.
  const tell: Record<string, KeyboardEventListener> = {}
  vi.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    tell[event] = listener
    return { remove: () => delete tell[event] } as never
  })
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 800, scale: 2, fontScale: 1 })
  const { unmount } = render(
    <SearchSelectPopup visible fetcher={fetcher} title="行业" placeholder="最多10个" onSubmit={() => {}} />,
  )
  // Relies on the title standing two elements below the one that carries the height.
  const sheet = () => screen.getByText('行业').parentElement?.parentElement as HTMLElement
  const height = getComputedStyle(sheet()).height

  act(() => tell.keyboardDidShow?.({ endCoordinates: { height: 300 } } as never))
  // 800 - 300 - 80 is 420; the expected 396 is that less a status bar of 24.
  expect([getComputedStyle(sheet()).height, screen.queryByText('最多10个')]).toEqual(['396px', null])
  act(() => tell.keyboardDidHide?.({} as never))
  expect(getComputedStyle(sheet()).height).toBe(height)
  screen.getByText('最多10个')
  unmount()
  expect(tell).toEqual({})
})
