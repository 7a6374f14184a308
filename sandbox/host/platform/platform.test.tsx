/*
 * Checks the browser's versions of lists, touchables, dialogs, modals and styles by what a user or
 * a calling module would notice. Components are rendered and driven with touch, mouse and click
 * events, while alerts and the back button go through a host from `startHost`, whose overlays and
 * pages are then read. Several tests send the same gesture more than once and compare running
 * totals, so the order of their steps matters.
 */
import { layOut } from '@test/layOut'
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { createRef, useState } from 'react'
import {
  Alert,
  BackHandler,
  findNodeHandle,
  Modal,
  PanResponder,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { FlatList } from './lists'
import { PageFrame } from './pageFrame'
import { RefreshControl } from './RefreshControl'

/**
 * Nothing sets `refreshing` back to false, so after the first refresh the list stays busy and a
 * further pull can show that it is not asked again.
 */
function List({ onRefresh }: { onRefresh: () => void }) {
  const [refreshing, setRefreshing] = useState(false)
  const refresh = () => {
    setRefreshing(true)
    onRefresh()
  }
  return (
    <FlatList
      data={['行']}
      renderItem={({ item }) => <Text>{item}</Text>}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  )
}

test('a list draws its next rows while a finger is down', async () => {
  const { panHandlers } = PanResponder.create({ onStartShouldSetPanResponder: () => true })
  const rows = ['第一行', '第二行', '第三行']
  render(
    <View {...panHandlers}>
      <FlatList testID="list" data={rows} initialNumToRender={1} renderItem={({ item }) => <Text>{item}</Text>} />
    </View>,
  )
  fireEvent.mouseDown(screen.getByText('第一行'), { button: 0, buttons: 1 })
  // A list 700 high with content of only 100 has room left, which makes it want the rows beyond
  // the one it began with.
  layOut(screen.getByTestId('list'), { width: 375, height: 700 })
  layOut(screen.getByTestId('list').firstElementChild, { width: 375, height: 100 })
  // The argument is awaited before the event is fired, so the finger is lifted only once the third
  // row is there.
  fireEvent.mouseUp(await screen.findByText('第三行'))
})

test('a list that is pulled far enough at its top refreshes once', () => {
  const refresh = vi.fn()
  render(<List onRefresh={refresh} />)

  // The end of a touch carries no place of its own: the release counts the distance of the last
  // move, here 60 or 240.
  const pull = (distance: number) => {
    const row = screen.getByText('行')
    fireEvent.touchStart(row, { touches: [{ clientY: 100 }] })
    fireEvent.touchMove(row, { touches: [{ clientY: 100 + distance }] })
    fireEvent.touchEnd(row)
  }
  pull(60)
  expect(refresh).not.toHaveBeenCalled()
  pull(240)
  expect(screen.getByLabelText('刷新').dataset.refreshing).toBe('true')
  pull(240)
  expect(refresh).toHaveBeenCalledOnce()
})

test('a pull belongs to the innermost view that refreshes, and only while all within stand at their top', () => {
  const [refreshAround, refreshList] = [vi.fn(), vi.fn()]
  render(
    <div>
      <RefreshControl refreshing={false} onRefresh={refreshAround} />
      <div data-testid="plain">没有自己的</div>
      <List onRefresh={refreshList} />
    </div>,
  )
  // Gives the totals so far, not those of this pull: [1, 1] twice in a row means that the last
  // pull refreshed nothing.
  const pull = (view: HTMLElement) => {
    fireEvent.touchStart(view, { touches: [{ clientY: 100 }] })
    fireEvent.touchMove(view, { touches: [{ clientY: 400 }] })
    fireEvent.touchEnd(view)
    return [refreshAround.mock.calls.length, refreshList.mock.calls.length]
  }
  expect(pull(screen.getByText('行'))).toEqual([0, 1])
  const plain = screen.getByTestId('plain')
  expect(pull(plain)).toEqual([1, 1])
  // The way from the pressed view up to the pulled one is searched for anything scrolled, the
  // pressed view included, so 50 here is enough to refuse the pull.
  plain.scrollTop = 50
  expect(pull(plain)).toEqual([1, 1])
})

test('a list that is pulled lets go of what was pressed in it', () => {
  vi.useFakeTimers()
  // Registered before anything can fail, so that real timers come back for the next test in any
  // case.
  onTestFinished(() => void vi.useRealTimers())
  const hold = vi.fn()
  render(
    <div>
      <RefreshControl refreshing={false} />
      <TouchableOpacity onLongPress={hold}>
        <Text>行</Text>
      </TouchableOpacity>
    </div>,
  )
  // Past 8 points a pull sends the list a `scroll` event, which ends the press. So 60 loses the
  // long press, while 2 keeps it through the second that is waited.
  const holdAfter = (distance: number) => {
    fireEvent.mouseDown(screen.getByText('行'), { button: 0, buttons: 1, clientY: 100 })
    fireEvent.mouseMove(screen.getByText('行'), { buttons: 1, clientY: 100 + distance })
    vi.advanceTimersByTime(1000)
    fireEvent.mouseUp(screen.getByText('行'))
  }
  holdAfter(60)
  expect(hold).not.toHaveBeenCalled()
  holdAfter(2)
  expect(hold).toHaveBeenCalledOnce()
})

/**
 * Throws unless a dialog is in front, which both narrows the type for the caller and proves that
 * the alert is still open.
 */
const shownDialog = ({ shown }: ReturnType<typeof startHost>['overlays']) => {
  const dialog = shown[0]
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  return dialog
}

test.each([
  [undefined, ['确定']],
  [[], []],
])('an alert with the buttons %j has %j, and nothing else closes it', (buttons, shown) => {
  const { overlays } = startHost()
  Alert.alert('标题', '内容', buttons)
  // Comes before the dialog is read: had it closed the alert, `shownDialog` would throw.
  overlays.cancel()
  expect(shownDialog(overlays).buttons.map(({ text }) => text)).toEqual(shown)
})

test('an alert keeps the order of its buttons, and answers for the one pressed', () => {
  const { overlays } = startHost()
  const pressed: string[] = []
  const button = (text: string) => ({ text, onPress: () => pressed.push(text) })
  Alert.alert('标题', '内容', [button('稍后'), button('取消'), button('好')], {
    cancelable: true,
    onDismiss: () => pressed.push('没有选'),
  })

  const dialog = shownDialog(overlays)
  expect(dialog.buttons.map(({ text }) => text)).toEqual(['稍后', '取消', '好'])
  // Calling `onPress` directly leaves the dialog open, so the `cancel` that follows still reaches
  // it and `onDismiss` is told as well.
  dialog.buttons[1]?.onPress?.()
  overlays.cancel()
  expect(pressed).toEqual(['取消', '没有选'])
})

test('the back button asks the newest layer first, and the page only when nobody wants it', () => {
  const host = startHost()
  host.open('First')
  host.open('Second')
  const asked: string[] = []
  const view = render(
    <Modal visible onRequestClose={() => asked.push('modal')}>
      <Text>弹层</Text>
    </Modal>,
  )
  // As a page does that comes to the front again.
  const page = BackHandler.addEventListener('hardwareBackPress', () => Boolean(asked.push('page')))
  // Set last, so it is the newest layer: the first press takes it away and asks neither the modal
  // nor the page.
  host.overlays.set({ progress: { text: '请求中...' } })
  host.back()
  expect([asked, host.overlays.progress]).toEqual([[], undefined])
  host.back()
  view.rerender(<Modal visible={false} />)
  expect(screen.queryByText('弹层')).toBeNull()
  // `push` returns the new length, 2, so the page's handler answers true and `Second` stays in
  // front. Only after `remove` does the next press close it.
  host.back()
  page.remove()
  expect([asked, host.pages.front?.target]).toEqual([['modal', 'page'], 'Second'])
  host.back()
  expect(host.pages.front?.target).toBe('First')
})

test('the modal of a page that lies under another one leaves the back button to that', () => {
  const host = startHost()
  host.open('First')
  host.open('Second')
  const covered = document.createElement('div')
  // `inert` on the frame is what marks its page as covered. The modal then passes the press on,
  // and `Second` is closed instead.
  covered.toggleAttribute('inert')
  const close = vi.fn()
  render(
    <PageFrame value={covered}>
      <Modal visible onRequestClose={close} />
    </PageFrame>,
  )
  host.back()
  expect(close).not.toHaveBeenCalled()
  expect(host.pages.front?.target).toBe('First')
})

// React hands events up the tree of components, wherever their elements are drawn, so a tap in the
// modal would otherwise press the text around it. The second click shows that the card itself
// still answers.
test('a tap in a modal does not reach the card that opened it', () => {
  const press = vi.fn()
  render(
    <Text onPress={press}>
      卡片
      <Modal visible>
        <Text>弹层</Text>
      </Modal>
    </Text>,
  )
  fireEvent.click(screen.getByText('弹层'))
  expect(press).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('卡片'))
  expect(press).toHaveBeenCalledOnce()
})

test('a drawn view has one handle, anything else none', () => {
  const { container } = render(<Text>字</Text>)
  const view = container.firstChild as never
  // Handles count from 1, so none is mistaken for a missing one. Asking twice must give the same
  // number, since it is kept for each node.
  expect(findNodeHandle(view)).toBeGreaterThan(0)
  expect(findNodeHandle(view)).toBe(findNodeHandle(view))
  expect([null, {}].map(nothing => findNodeHandle(nothing as never))).toEqual([null, null])
})

test('a view takes styles past its component', () => {
  const view = createRef<View>()
  render(<View ref={view} />)
  // The nested list is flattened first, and numbers become CSS lengths where the property needs
  // them: 5 turns into `translateX(5px)`, while the opacity stays bare.
  view.current?.setNativeProps({ style: [{ width: 20 }, { opacity: 0.5, transform: [{ translateX: 5 }] }] })
  const { style } = view.current as unknown as HTMLElement
  expect(style).toMatchObject({ width: '20px', opacity: '0.5', transform: 'translateX(5px)' })
})

test('a line thinner than the screen can draw is as thick as that', () => {
  // Only a thickness above zero is raised: 0.5 becomes 1, but 0 stays 0, or an empty gap would
  // begin to take room.
  const { line, gap } = StyleSheet.create({ line: { width: 20, height: 0.5 }, gap: { height: 0 } })
  expect([line, gap]).toEqual([{ width: 20, height: 1 }, { height: 0 }])
})
