/*
 * Checks turning, swiping and looping of the carousel against a scroll view whose layout and
 * scrolling are simulated. Each slide prints the page state it is given, so the slide in front can
 * be found by the word "running". With a loop, pages 0 to 4 hold the copy of 丙, then 甲, 乙, 丙, then
 * the copy of 甲, each 300 wide.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type ComponentProps, use } from 'react'
import { expect, test, vi } from 'vitest'
import { Carousel } from '@/components/carousel/Carousel'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'
import { Text } from '@/core/theme/Text'

const Slide = ({ name }: { name: string }) => <Text>{`${name} ${use(PageStateContext).appState}`}</Text>
const slides = ['甲', '乙', '丙'].map(name => <Slide key={name} name={name} />)
const width = 300

const carousel = (props: ComponentProps<typeof Carousel>, appState: PageState['appState'] = 'running') => (
  <PageStateContext value={{ appState, appearKey: 0 }}>
    <Carousel {...props}>{slides}</Carousel>
  </PageStateContext>
)

/** The scroll view jumps where it is sent, and tells as the platform does. */
function show(props: ComponentProps<typeof Carousel>) {
  const view = render(carousel(props))
  let list = screen.getByText(/running/) as HTMLElement
  // Climbs from the slide's text to the first element that scrolls sideways.
  while (!/auto|scroll/.test(getComputedStyle(list).overflowX)) list = list.parentElement as HTMLElement
  layOut(list.parentElement?.parentElement, { width })
  const swipeTo = (page: number) => {
    // Events that follow too soon are left out.
    passTime(20)
    list.scrollLeft = page * width
    fireEvent.scroll(list)
  }
  // The event is sent only after the call has returned, as a real scroll would do.
  list.scroll = ((to: ScrollToOptions) => {
    list.scrollLeft = to.left ?? 0
    queueMicrotask(() => fireEvent.scroll(list))
  }) as typeof list.scroll
  return { ...view, list, swipeTo }
}
/** In steps: what a step leads to is drawn before the next one. */
async function wait(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => vi.advanceTimersByTimeAsync(50))
}
/**
 * Fails unless exactly one slide is running, so each use also checks that a copy does not count as
 * active.
 */
const shown = () => screen.getByText(/running/).textContent?.split(' ')[0]

test('it turns by itself, from the last slide on to the first, and not while it is hidden', async () => {
  vi.useFakeTimers()
  const onIndexChanged = vi.fn()
  const props = { autoplay: true, autoplayTimeout: 2, onIndexChanged }
  const { list, rerender, unmount } = show(props)
  const seen = [shown()]
  for (let turn = 0; turn < 4; turn++) {
    await wait(2000)
    seen.push(shown())
  }
  expect(seen).toEqual(['甲', '乙', '丙', '甲', '乙'])
  // The silent move from the copy of 甲 to 甲 itself is not reported, since the slide stays the
  // same.
  expect(onIndexChanged.mock.calls).toEqual([[1], [2], [0], [1]])
  // The third turn ended on the copy at page 4, and the jump back to page 1 lets the fourth reach
  // page 2. Without the jump it would have aimed at page 5.
  expect(list.scrollLeft).toBe(2 * width)

  rerender(carousel(props, 'paused'))
  // Gives short timers time to run out, so that any left over would be a repeating one.
  await wait(200)
  expect(vi.getTimerCount()).toBe(0)
  rerender(carousel(props))
  await wait(2000)
  expect(shown()).toBe('丙')
  unmount()
  await wait(200)
  expect(vi.getTimerCount()).toBe(0)
})

test('a swipe backwards leads from the first slide to the last; on its way nothing is drawn', async () => {
  const { list, swipeTo } = show({})
  // What lies beside the first slide has been drawn once.
  swipeTo(0.9)
  const renders = await countRenders(() => {
    // Stops short of page 0, so no slide has been reached yet and no state may change.
    for (let place = 0.9; place > 0.1; place -= 0.01) swipeTo(place)
  })
  expect(renders).toEqual({})
  // This is the copy of 丙. The real 丙 becomes the running one at once, and the scroll view moves
  // to its page 3 shortly after.
  swipeTo(0)
  expect(shown()).toBe('丙')
  await expect.poll(() => list.scrollLeft).toBe(3 * width)
  expect(shown()).toBe('丙')
})

test('without a loop the last slide is followed by the first, all the way back', async () => {
  vi.useFakeTimers()
  const { list, swipeTo } = show({ loop: false, autoplay: true, autoplayTimeout: 1 })
  // Three entries and not five: without a loop there are no copies, so page and slide have the
  // same number.
  expect(list.textContent).toBe('甲 running乙 paused丙 paused')
  swipeTo(2)
  // The turn from page 2 leads to slide (2 + 1) % 3 = 0, which lies at scroll position 0.
  await wait(1000)
  expect([shown(), list.scrollLeft]).toEqual(['甲', 0])
})
