/*
 * Counts what the kit's components draw for small changes such as a scroll, a swipe or a press,
 * each against a plain figure for the same work. Where the plain side is drawn too, openState
 * mounts an element that depends on a single number and hands back a function that sets it, and
 * take turns such a function into 100 steps in a row. countDrawn adds up the renders of the whole
 * change. Its pages are opened beforehand, so that mounting them is left out.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { createRef, type ReactElement, type Ref, useImperativeHandle, useState } from 'react'
import { NativeModules } from 'react-native'
import { expect, vi } from 'vitest'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle, FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import { Button } from '@/components/button/Button'
import { KTFlatList } from '@/components/list/KTFlatList'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { MarkedText } from '@/components/richText/MarkedText'
import { PulseSkeleton } from '@/components/skeleton/PulseSkeleton'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { loadSemanticColors } from '@/components/theme/loadSemanticColors'
import { Text } from '@/core/theme/Text'
import { row } from './row'

/** How many components the change draws. The platform's own do not count. */
async function countDrawn(change: () => unknown) {
  const counts = await countRenders(change)
  return Object.values(counts).reduce((sum, count) => sum + count, 0)
}

interface StateProps {
  ref: Ref<(value: number) => void>
  draw: (value: number) => ReactElement
}

function State({ ref, draw }: StateProps) {
  const [value, setValue] = useState(0)
  // The ref holds the state's setter itself, which React keeps the same for the life of the
  // component, so the empty list never leaves an old one behind.
  useImperativeHandle(ref, () => setValue, [])
  return draw(value)
}

/** Opens what is drawn from a state, and answers how to change that. */
async function openState(draw: StateProps['draw']) {
  const set = createRef<(value: number) => void>()
  await openPage(<State ref={set} draw={draw} />)
  // Each act flushes its own render before it returns; without it a run of steps could be batched
  // into fewer draws.
  return (value: number) => act(() => set.current?.(value))
}

/** From 1 to 100. */
const steps = Array.from({ length: 100 }, (_, index) => index + 1)
/**
 * The state starts at 0 and the steps climb from 1, so each one is a change; React would not need
 * to draw for an equal value.
 */
const take = (step: (value: number) => void) => () => {
  for (const value of steps) step(value)
}

row('components drawn by 100 scroll events on a title bar', async () => {
  const props: FadingTitleBarProps = { fullMode: true, title: '校友' }
  const bar = createRef<FadingTitleBarHandle>()
  await openPage(<FadingTitleBar {...props} ref={bar} useSetNativeProps />)
  const scroll = await openState(y => <FadingTitleBar {...props} scrollY={y} />)
  return {
    app: await countDrawn(take(y => act(() => bar.current?.updateByScrollY(y)))),
    bare: await countDrawn(take(scroll)),
  }
})

const Page = ({ tabLabel }: { tabLabel: string }) => <Text>{`${tabLabel}页`}</Text>

row('components drawn by a swipe between tabs', async () => {
  const pages = ['综合', '动态', '职位'].map(tab => <Page key={tab} tabLabel={tab} />)
  await openPage(<ScrollableTabView>{pages}</ScrollableTabView>)
  let view = screen.getByText('综合页') as HTMLElement
  // Climbs from the text to the nearest ancestor that scrolls sideways. If there were none, the
  // climb would end at null and throw.
  while (!/auto|scroll/.test(getComputedStyle(view).overflowX)) view = view.parentElement as HTMLElement
  layOut(view.parentElement?.parentElement, { width: 110 })
  const swipe = (x: number) => {
    // Events that follow too soon are left out.
    passTime(20)
    view.scrollLeft = x
    fireEvent.scroll(view)
  }
  // The next page comes into sight.
  swipe(5)
  // Throws unless the second page is mounted by now, which keeps its first draw out of the count.
  screen.getByText('动态页')
  const follow = await openState(x => (
    <>
      <Text style={{ left: x }}>—</Text>
      {pages}
    </>
  ))
  return { app: await countDrawn(take(swipe)), bare: await countDrawn(take(follow)) }
})

row('components drawn in a second of a spinner and a skeleton', async () => {
  await openPage(
    <>
      <LoadingIcon />
      <PulseSkeleton />
    </>,
  )
  const looks = new Set<string>()
  const app = await countDrawn(async () => {
    const end = performance.now() + 1000
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame)
      // A frame that looks like an earlier one adds nothing to the set, so the plain side needs
      // one draw for each different look.
      looks.add(document.body.innerHTML)
    }
  })
  return { app, bare: looks.size }
})

row('texts parsed for a card with three, drawn 100 times', async () => {
  // Parsing begins with a search for the tags.
  const search = vi.spyOn(String.prototype, 'matchAll')
  const texts = ['甲', '乙', '丙'].map(name => `<dref t=1 v=1>${name}</dref>说`)
  // The number is ignored: each draw passes the same three texts, so a second parse of one would
  // be wasted work.
  const draw = await openState(() => (
    <>
      {texts.map(text => (
        <MarkedText key={text} text={text} />
      ))}
    </>
  ))
  await screen.findByText('丙')
  take(draw)()
  // The spy's contexts are the strings searched, so other uses of matchAll drop out. The first
  // draw is in this number, as the spy was set before it.
  return { app: search.mock.contexts.filter(text => texts.includes(String(text))).length, bare: 3 * steps.length }
})

row('buttons drawn by a press on one of 100', async () => {
  const buttons = steps.map(step => (
    <Button key={step} onPress={() => {}}>
      {step}
    </Button>
  ))
  await openPage(buttons)
  const button = screen.getByRole('button', { name: '7' })
  const { Button: app = 0 } = await countRenders(async () => {
    fireEvent.mouseDown(button)
    // Both waits lie inside the count, so what is drawn late for the press or its release is in it
    // too.
    await new Promise(resolve => setTimeout(resolve, 100))
    fireEvent.mouseUp(button)
    await new Promise(resolve => setTimeout(resolve, 200))
  })
  // Without this, a press that drew nothing would count as 0 and pass for the best result.
  expect(app, 'the press shows').toBeGreaterThan(0)
  return { app, bare: steps.length }
})

row('rows that a list draws first, of 2000', async () => {
  const data = Array.from({ length: 2000 }, (_, index) => `row ${index}`)
  await openPage(<KTFlatList data={data} keyExtractor={String} renderItem={({ item }) => <Text>{item}</Text>} />)
  return { app: screen.getAllByText(/^row/).length, bare: data.length }
})

row('calls of the host for ten who ask for its colours', async () => {
  const ask = vi.spyOn(NativeModules.KeltoNative, 'getSemanticColors')
  const hear = vi.fn()
  for (let asked = 0; asked < 10; asked++) loadSemanticColors(hear)
  await expect.poll(() => hear.mock.calls.length).toBe(10)
  return { app: ask.mock.calls.length, bare: 10 }
})
