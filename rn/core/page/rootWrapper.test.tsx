/*
 * Runs pages inside the real root wrapper against a host that the tests drive, and checks what a
 * page can count on: its state, the current page outside components, tracking, and recovery from
 * failure. Most tests open a page, let the host cover, close or resume something, and then read
 * what the page told through a spy or a list. What the host does may reach the page later, so such
 * tests wait or poll before they expect anything.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { use, useLayoutEffect, useState } from 'react'
import { Text } from 'react-native'
import { AppRegistry } from 'react-native-web'
import { expect, test, vi } from 'vitest'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { currentPage, setCurrentPage } from '@/core/page/currentPage'
import { lazyPage } from '@/core/page/lazyPage'
import { type OpenedWith, PageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { registerComponent } from '@/core/page/registerComponent'
import { rootWrapper } from '@/core/page/rootWrapper'
import { useAppState } from '@/core/page/useAppState'
import { preTrack } from '@/core/tracking/preTrack'

interface Listener {
  tell: (what: string) => void
}

/**
 * Reads the state twice over, from the context for the drawing and through the hook for the calls,
 * so that one test can compare the two.
 */
function StateReader({ tell }: Listener) {
  const { appState, appearKey } = use(PageStateContext)
  useAppState({
    onAppStateChange: tell,
    onForeground: () => tell('foreground'),
    onBackground: () => tell('background'),
  })
  return <Text>{`${appState} ${appearKey}`}</Text>
}
const StatePage = ({ tell }: Listener) => <StateReader tell={tell} />

test('a page hears when it is covered and when it returns; only who asks is drawn again', async () => {
  const heard: string[] = []
  const { host, react_id } = await openPage(<StatePage tell={what => heard.push(what)} />)
  screen.getByText('running 0')

  // Counts only what is drawn from here on; the first drawing is left out.
  const renders = await countRenders(async () => {
    host.open('Other')
    await screen.findByText('paused 0')
    // Stands for the root of the other page, which sets itself as current when it opens. Without
    // it the last expectation would hold even if the first page never took its place back.
    setCurrentPage({ auth_info: host.member, req: { component: 'Other' }, react_id: '2' })
    host.pages.close()
    // The key grows on the return, not on being covered: it was still 0 while paused.
    await screen.findByText('running 1')
  })
  // Once for the pause and once for the return. The page around the reader takes nothing from that
  // context, so it is not drawn.
  expect(renders).toMatchObject({ StateReader: 2 })
  expect(renders).not.toHaveProperty('StatePage')
  // For each state the general handler comes first, then the one for front or back; the first pair
  // comes from opening.
  expect(heard).toEqual(['running', 'foreground', 'paused', 'background', 'running', 'foreground'])
  expect(currentPage).toMatchObject({ react_id, req: { component: 'Test' } })
})

function FirstDrawing({ tell }: Listener) {
  const { react_id, req, auth_info } = use(PageContext)
  // Compared by identity: the root hands the very same objects to the context and to the current
  // page.
  const same = currentPage.react_id === react_id && currentPage.req === req && currentPage.auth_info === auth_info
  tell(same ? 'the same page' : 'another page')
  return null
}

// The root sets the current page while it makes its first state, before anything below it is
// drawn. In an effect it would come too late for this.
test('helpers outside components act for the page from its first drawing on', async () => {
  const tell = vi.fn()
  await openPage(<FirstDrawing tell={tell} />)
  expect(tell.mock.calls).toEqual([['the same page']])
})

/**
 * Draws nothing, as only what the root makes of its properties matters here.
 */
const Empty = rootWrapper(() => null, 'Me')

// With nothing given, the member's id and the page's id become empty texts and the name fills in
// the component. In the second case `uid` 7 serves as `u`, and both numbers become text.
test.each([
  [{}, { auth_info: { u: '' }, req: { component: 'Me' }, react_id: '' }],
  [
    { auth_info: { uid: 7 }, req: {}, react_id: 3 },
    { auth_info: { u: '7' }, req: { component: 'Me' }, react_id: '3' },
  ],
])('started with %j, a page finds %j', (opened, found) => {
  render(<Empty {...(opened as unknown as OpenedWith)} />)
  expect(currentPage).toMatchObject(found)
})

function Reloading({ tell }: Listener) {
  const { react_id } = use(PageContext)
  useLayoutEffect(() => {
    // Tells which page is current at the moment the listener runs, not afterwards.
    const listener = addLifeCycleListener({ react_id, onHostResume: () => tell(currentPage.react_id) })
    return () => listener.remove()
  }, [react_id, tell])
  return null
}

test('what a page does when it returns acts for that page already', async () => {
  const tell = vi.fn()
  const { host, react_id } = await openPage(<Reloading tell={tell} />)
  host.open('Other')
  setCurrentPage({ auth_info: host.member, req: { component: 'Other' }, react_id: '2' })
  // Forgets what was told up to here, so the one call expected below can only come from the
  // return. It must carry this page's id; '2' would mean that the listener ran before the page was
  // current again.
  tell.mockClear()
  host.pages.close()
  await expect.poll(() => tell.mock.calls).toEqual([[react_id]])
})

const Preloaded = rootWrapper(() => {
  const page = use(PageContext)
  // The page object stays the same for the root's life, so this tracks once for each opened page.
  useLayoutEffect(() => preTrack(page, 'circle_show'), [page])
  return null
}, 'GossipCircle')

test('what a page tracks that was opened ahead goes out when the host shows it', async () => {
  const host = startHost()
  const records = () => host.log.entries.filter(({ title }) => title === 'circle_show')
  const open = (react_id: string) =>
    render(
      <Preloaded auth_info={host.member} req={{ component: 'GossipCircle', is_preload: true }} react_id={react_id} />,
    )
  const discarded = open('6')
  // Unmounting runs the root's cleanup, which drops what this page still held back.
  discarded.unmount()
  open('7')
  await hostRests()
  // Neither page has been shown yet, so nothing may have gone out.
  expect(records()).toEqual([])

  const data = { tag: 'onHostResume', react_id: '7', background: false }
  host.raise('action.to.rn.lifecircle', { action: 'broadcast_to_content', data })
  await hostRests()
  // One record for two pages opened ahead: that of page 7.
  expect(records()).toHaveLength(1)
})

function Counter() {
  const [taps, setTaps] = useState(0)
  return <Text onPress={() => setTaps(taps + 1)}>{`${taps}次`}</Text>
}

test('an open page keeps its state when the host updates it', () => {
  registerComponent('Counter', Counter)
  const initialProps = { auth_info: startHost().member, req: { component: 'Counter' }, react_id: '1' }
  // Asks the platform anew for the element, as a host's update does. A provider that made another
  // root each time would have React mount the page afresh, and the count would fall back to 0.
  const ask = () => AppRegistry.getApplication('Counter', { initialProps }).element
  const { rerender } = render(ask())
  fireEvent.click(screen.getByText('0次'))
  rerender(ask())
  screen.getByText('1次')
})

test.each(['is not loaded', 'throws while it draws'])(
  'a page that %s says so, reports it once, and can be tried again',
  async how => {
    vi.spyOn(console, 'error').mockImplementation(() => {})
    // Read at each attempt, so the same page fails first and succeeds after the retry.
    let broken = true
    const draw = () => {
      if (broken) throw new Error('broken script')
      return <Text>内容</Text>
    }
    const Page = lazyPage(async () => {
      // Here the loading itself is rejected; in the other case loading succeeds and only the
      // drawing throws.
      if (how === 'is not loaded') draw()
      return { default: draw }
    })
    const { host } = await openPage(<Page />)
    const retry = await screen.findByRole('button', { name: '点击重试' })

    broken = false
    // For a failed load this needs a new lazy component, since React keeps the rejected one.
    fireEvent.click(retry)
    await screen.findByText('内容')
    const reports = () => host.log.entries.filter(({ title }) => title === 'catch_error')
    // The list must match in length too, so a second report of the same failure would not pass.
    await expect.poll(reports).toMatchObject([{ detail: { error: { message: 'broken script' }, component: 'Test' } }])
  },
)
