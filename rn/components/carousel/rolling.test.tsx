/*
 * Tests the components that move by themselves, and the slot arithmetic behind the avatars, on a
 * fake clock. `rolling` wraps the view in a page state with short times, `watch` advances the
 * clock turn by turn, and `shown` reads from the inline transforms which row is in view. Where a
 * test must decide how an animation ends, it replaces the `Animated` function and calls the end
 * callback itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type ComponentProps, createRef, type ReactNode } from 'react'
import { Alert, Animated, PixelRatio } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { AvatarSlotsView } from '@/components/carousel/AvatarSlotsView'
import { computeSlotPlan, type SlotPlan } from '@/components/carousel/computeSlotPlan'
import { SlideDownTip } from '@/components/carousel/SlideDownTip'
import { type RollingHandle, type RollingRecord, VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { PageStateContext } from '@/core/page/PageStateContext'

const records = ['甲', '乙', '丙'].map(content => ({ content }))
/**
 * Timers set React state, so the clock advances inside `act`, which applies the updates before the
 * next line reads the DOM.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds))

type Props = ComponentProps<typeof VerticalRollingView<RollingRecord>>
/**
 * `SlideDownTip` sets out only for exactly `running`; `paused` stands for a page that nobody sees.
 */
const onPage = (element: ReactNode, isHidden = false) => (
  <PageStateContext value={{ appState: isHidden ? 'paused' : 'running', appearKey: 0 }}>{element}</PageStateContext>
)
/**
 * `props` come last, so a test can override the times and the height.
 */
const rolling = (props: Props, isHidden?: boolean) =>
  onPage(<VerticalRollingView stayTime={1000} duration={100} viewHeight={30} {...props} />, isHidden)

/** The text in the row that stands at the top of the box. */
const shown = () => {
  const rows = screen.queryAllByText(/./).map(text => text.closest('[style*="translateY"]') as HTMLElement)
  // The waiting row stands one height lower, at 30px. In the middle of a roll no row matches, and
  // the result is undefined.
  return rows.find(row => row.style.transform === 'translateY(0px)')?.textContent
}
/**
 * Each wait is 10 ms longer than `stayTime`, so a turn takes in one roll and its end.
 */
const watch = (turns: number) =>
  Array.from({ length: turns }, () => {
    // A roll ends a moment after it began.
    wait(1010)
    return shown()
  })

beforeEach(() => void vi.useFakeTimers())

// 30 * 1.3 = 39. The view never goes below a scale of 1, so smaller letters would leave the box at
// 30.
test('larger letters have a higher box', () => {
  vi.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3)
  const { container } = render(rolling({ data: records }))
  expect(getComputedStyle(container.firstElementChild as Element).height).toBe('39px')
})

// A single item never starts, whatever `startNow` says. With three, the item after the last is the
// first again, hence 甲 at the end.
test.each([
  [1, ['甲', '甲', '甲']],
  [2, ['乙', '甲', '乙']],
  [3, ['乙', '丙', '甲']],
])('%i items roll in their order', (count, order) => {
  render(rolling({ data: records.slice(0, count), startNow: true }))
  expect(shown()).toBe('甲')
  expect(watch(3)).toEqual(order)
})

test('it waits for its start, has one timer, and none while nobody can see it', () => {
  const handle = createRef<RollingHandle>()
  const { rerender, unmount } = render(rolling({ ref: handle, data: records }))
  expect(watch(1)).toEqual(['甲'])
  act(() => handle.current?.startTimer())
  // The second call sets a flag that is already set; were it to start a timer of its own, the
  // count below would be 2.
  act(() => handle.current?.startTimer())
  expect(vi.getTimerCount()).toBe(1)
  expect(watch(1)).toEqual(['乙'])

  // A hidden page sets the interval to 0 and stops a roll under way. The turn reached is kept, so
  // after the return 乙 is followed by 丙 and not by 甲.
  rerender(rolling({ ref: handle, data: records }, true))
  wait(20)
  expect(vi.getTimerCount()).toBe(0)
  rerender(rolling({ ref: handle, data: records }))
  expect(watch(1)).toEqual(['丙'])

  // The one in view is gone: the first takes its place.
  rerender(rolling({ ref: handle, data: records.slice(0, 2) }))
  // The view had reached index 2, which a list of two no longer has, so it falls back to 0.
  expect(shown()).toBe('甲')
  expect(watch(3)).toEqual(['乙', '甲', '乙'])
  // Nothing rolls for a single one.
  rerender(rolling({ ref: handle, data: records.slice(2) }))
  // This list holds only the third record, now at index 0. Index 1, reached before, is out of
  // range again.
  expect(shown()).toBe('丙')
  unmount()
  wait(20)
  expect(vi.getTimerCount()).toBe(0)
})

test('who follows the roll hears nothing of one that was cut short with its view', () => {
  const endings: (() => void)[] = []
  const start = (end?: Animated.EndCallback) => endings.push(() => end?.({ finished: false }))
  const stop = () => endings.splice(0).map(end => end())
  vi.spyOn(Animated, 'parallel').mockReturnValue({ start, stop, reset() {} })
  const onRoll = vi.fn()
  const { unmount } = render(rolling({ data: records, startNow: true, onRoll }))
  wait(1010)
  // The view takes its turn even when `finished` is false, so this brings index 1 into view and is
  // told.
  act(() => void stop())
  wait(1010)
  expect(endings).toHaveLength(1)
  // Unmounting stops the second roll, and its callback runs as well, which the empty list proves.
  // Index 2 is still not told: `onRoll` hangs on an effect, and an unmounted view runs none.
  unmount()
  expect(endings).toEqual([])
  expect(onRoll.mock.calls).toEqual([[0], [1]])
})

test('an item without a handler says what is missing', () => {
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue()
  render(rolling({ data: records }))
  fireEvent.click(screen.getByText('甲'))
  expect(alert).toHaveBeenCalledWith('提示', '请传入onClick方法')
})

test('a tip is gone after its way down and back; without a text, or while its page is hidden, it never sets out', () => {
  // Tests have no time for animations.
  const start = vi.fn<Animated.CompositeAnimation['start']>()
  // `start` only records its callback, so the tip stays until the test reports the end.
  vi.spyOn(Animated, 'sequence').mockReturnValue({ start, stop() {}, reset() {} })
  const { rerender, container } = render(onPage(<SlideDownTip text="" />))
  expect(container.innerHTML).toBe('')
  rerender(onPage(<SlideDownTip text="今日还有 3 次" />, true))
  expect(start).not.toHaveBeenCalled()

  // Only the page state differs from the render before, so it is the effect's dependency on
  // `appState` that starts the motion.
  rerender(onPage(<SlideDownTip text="今日还有 3 次" />))
  screen.getByText('今日还有 3 次')
  // Only `finished: true` removes the tip; false would leave it standing.
  act(() => start.mock.calls[0]?.[0]?.({ finished: true }))
  expect(container.innerHTML).toBe('')
})

test('avatars without a slot wait for theirs', async () => {
  const path_points = [0, 1].map(x => ({ x, y: 0, width: 20 }))
  const slot = { left: 0, top: 0, width: 20, height: 20, input_range: [0, 1], path_points }
  const items = ['甲', '乙', '丙'].map(name => ({ name, icon: '' }))
  render(onPage(<AvatarSlotsView items={items} position_configs={[slot]} base_size={20} onPress={() => {}} />))
  const turns = Array.from({ length: 4 }, () => {
    // The avatar in the slot is the one button not disabled. It is picked before the clock moves
    // on, so the first turn gives 甲, and the fourth shows that the order begins again.
    const [front] = screen.getAllByRole('button').filter(avatar => !avatar.hasAttribute('disabled'))
    wait(2001)
    return front?.getAttribute('aria-label')
  })
  expect(turns).toEqual(['甲', '乙', '丙', '甲'])
})

/**
 * What a plan holds without items or without slots; `first_index` is then 0, even for a given
 * first of 4.
 */
const none = { visible_indices: [], queue_indices: [], leaving_index: -1, entering_index: -1 }

// The numbers are first, count and slots. In the first case 5 wraps to 2 among three items, the
// order is 2, 0, 1, and two slots leave 1 waiting. In the second, three slots hold both items:
// nobody waits, so `entering_index` is -1 although `leaving_index` is still 0.
test.each<[[number, number, number], SlotPlan]>([
  [[5, 3, 2], { first_index: 2, visible_indices: [2, 0], queue_indices: [1], leaving_index: 2, entering_index: 1 }],
  [[0, 2, 3], { first_index: 0, visible_indices: [0, 1], queue_indices: [], leaving_index: 0, entering_index: -1 }],
  [[4, 0, 3], { first_index: 0, ...none }],
  [[4, 3, 0], { first_index: 0, ...none }],
])('the slots for %j', (given, plan) => {
  expect(computeSlotPlan(...given)).toEqual(plan)
})
