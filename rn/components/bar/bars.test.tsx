import { inPage } from '@test/inPage'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { createRef } from 'react'
import { Animated } from 'react-native'
import { expect, test, vi } from 'vitest'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { DarkStatusBarSync } from '@/components/bar/DarkStatusBarSync'
import { Title6 } from '@/components/bar/Title6'
import { TitleBar, type TitleBarHandle } from '@/components/bar/TitleBar'
import { TitleBarRightAnimatedComponent } from '@/components/bar/TitleBarRightAnimatedComponent'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { PageStateContext } from '@/core/page/PageStateContext'

/**
 * Icon buttons are known by their label, text buttons by their content. The list keeps document
 * order, so the left button comes first.
 */
const buttons = () =>
  screen.queryAllByRole('button').map(button => button.getAttribute('aria-label') ?? button.textContent)
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

// A default applies to undefined only: that gives 保存, while the empty string is kept and hides the
// button.
test.each([
  [undefined, ['关闭', '保存']],
  ['完成', ['关闭', '完成']],
  ['', ['关闭']],
])('with the right text %j a guide page has the buttons %j', (rightText, expected) => {
  render(<Title6 title="资料" rightText={rightText} />)
  expect(buttons()).toEqual(expected)
})

/**
 * What the log should hold for a close outside a guide. `closeByDone` comes from the hook's
 * default, and `fr` from the fields given to the hook.
 */
const closed = { event_name: 'use_close_click', closeByDone: false, fr: 'home', ping_type: 'close' }

// A guide step is ended by one call to the host. In other scenes, or when told not to finish the
// step, the close is tracked first and the page left after it, which makes two entries.
test.each([
  ['', {}, ['use_close_click', 'close_self']],
  ['guide', {}, ['finishWithResult']],
  ['guide', { notFinishCurrentStep: true }, ['use_close_click', 'close_self']],
])('a page of the scene %j closes with %j by %j, however often it is told in haste', (scene, options, calls) => {
  const { log } = startHost()
  const page = inPage({ req: { component: 'Guide', query: { scene } } })
  const { result } = renderHook(() => useGuideStepClose({ fr: 'home' }), { wrapper: page })
  // Two calls in a row must leave the entries of one, as a second would end the next step too.
  result.current(options)
  result.current(options)
  expect(log.entries.map(({ title }) => title)).toEqual(calls)
  // The event name is the title of its entry, so it is compared apart from the other fields.
  // Ending a step tracks nothing, so there is no record to compare.
  const { event_name, ...fields } = closed
  if (calls[0] === event_name) expect(log.entries[0]?.detail).toMatchObject(fields)
})

test('a title bar shows the options that it is told to, its tabs, and a menu', async () => {
  const bar = createRef<TitleBarHandle>()
  const told = vi.fn()
  const options = ['collection', 'share'].map(code => ({
    code,
    label: code,
    imageUri: `https://files.example/${code}.png`,
    callback: () => told(code),
  }))
  render(
    <TitleBar
      ref={bar}
      menuOptions={options}
      titleTabs={['管理', '动态']}
      onTabChange={told}
      moreMenu={{ menuItemList: [{ name: '分享' }, { name: '投诉' }], allow_selected: 1, selected_index: 1 }}
      onMoreMenuSelected={index => told(`menu ${index}`)}
    />,
  )
  // No flag is set yet, so both options are filtered out. The tabs have a role of their own and
  // are not counted among the buttons.
  expect(buttons()).toEqual(['返回', '更多'])
  // `report` has a flag but no option with that code, so it adds nothing. The call sets state from
  // outside an event, hence `act`.
  act(() => bar.current?.initRightNodesList({ collection: false, share: true, report: true }))
  expect(buttons()).toEqual(['返回', 'share', '更多'])

  press('share')
  fireEvent.click(screen.getByRole('tab', { name: '动态' }))
  press('更多')
  const choice = await screen.findByRole('menuitem', { name: '投诉' })
  // `selected_index` counts from 0, so 1 is the second entry, 投诉.
  expect(choice.getAttribute('aria-selected')).toBe('true')
  fireEvent.click(choice)
  // In the order of the taps: the option by its code, the tab by its index, the menu entry by its
  // index.
  expect(told.mock.calls).toEqual([['share'], [1], ['menu 1']])
})

test('the title keeps off the buttons beside it, however many there are, and takes what they leave', () => {
  render(<TitleBar title="互联网产品经理线下交流活动" rightComponent={<button type="button">三个图标</button>} />)
  // The paddings that hold the title off the sides are on the element two levels above the
  // heading.
  const layer = screen.getByRole('heading').parentElement?.parentElement
  const rooms = () => {
    const { paddingLeft, paddingRight } = getComputedStyle(layer as Element)
    return [paddingLeft, paddingRight]
  }
  const side = screen.getByText('三个图标').parentElement?.parentElement
  layOut(side, { width: 120 })
  // A side 120 wide takes 130 on the right and leaves the title off centre, with only 50 on the
  // left. At 40 the paddings are equal, so the title is centred.
  expect(rooms()).toEqual(['50px', '130px'])
  layOut(side, { width: 40 })
  expect(rooms()).toEqual(['80px', '80px'])
})

test('a bar over a scrolling page: what is not seen yet takes no taps; its page may keep itself open', async () => {
  const scrollY = new Animated.Value(0)
  const back = vi.fn()
  const { host } = await openPage(
    <TitleBar.AnimatedTitleBar animateScrollY={scrollY} scrollTitle="职位" handleBackCb={back} controllGoBack />,
  )
  // While this is `none`, a tap on the still unseen title goes through to the page below.
  const taps = () => getComputedStyle(screen.getByText('职位').parentElement as Element).pointerEvents
  expect(taps()).toBe('none')
  act(() => scrollY.setValue(BAR_HEIGHT))
  expect(taps()).not.toBe('none')

  press('返回')
  expect(back).toHaveBeenCalledOnce()
  // With `controllGoBack` the callback stands in for closing, so the host must not hear of it.
  expect(host.log.entries.map(({ title }) => title)).not.toContain('closePage')
})

test('the info button changes in the last point before the tabs float', () => {
  // 199 and 200 are the ends of the fade, so one picture is fully seen and the other not at all.
  const scrollY = new Animated.Value(199)
  render(<TitleBarRightAnimatedComponent animateScrollY={scrollY} floatingTabThreshold={200} />)
  // Beneath the two pictures lies the area that takes taps beside them.
  const pictures = [...screen.getByLabelText('说明').children].slice(-2)
  const opacities = () => pictures.map(picture => getComputedStyle(picture).opacity)
  expect(opacities()).toEqual(['1', '0'])
  act(() => scrollY.setValue(200))
  expect(opacities()).toEqual(['0', '1'])
})

/**
 * Gives the hook a component to run in, so that its arguments can change between drawings.
 */
function StatusBarOf({ light, enabled }: { light: boolean; enabled: boolean }) {
  useStatusBarStyle({ barLightStyle: light, enabled })
  return null
}

// When enabled, the first drawing, the new `appearKey` and the new style each set the bar once.
// The fourth drawing changes nothing and adds no entry.
test.each([
  [true, [false, false, true]],
  [false, []],
])('a status bar of its own, enabled: %s, is set when the page returns and when it changes', (enabled, expected) => {
  const { log } = startHost()
  const draw = (appearKey: number, light: boolean) => (
    <PageStateContext value={{ appState: 'running', appearKey }}>
      <StatusBarOf light={light} enabled={enabled} />
    </PageStateContext>
  )
  const { rerender } = render(draw(0, false))
  rerender(draw(1, false))
  rerender(draw(1, true))
  rerender(draw(1, true))
  expect(log.entries.map(({ detail }) => (detail as unknown[])[1])).toEqual(expected)
})

// A dark header is logged as false and a light one as true. The repeated dark drawing adds no
// entry.
test('a header that turns dark takes the status bar along, once', () => {
  const { log } = startHost()
  const { rerender } = render(<DarkStatusBarSync dark />, { wrapper: inPage() })
  rerender(<DarkStatusBarSync dark />)
  rerender(<DarkStatusBarSync dark={false} />)
  expect(log.entries.map(({ detail }) => detail)).toEqual([
    ['1', false],
    ['1', true],
  ])
})
