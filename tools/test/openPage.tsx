import { type BoundFunctions, cleanup, type queries, render, waitFor, within } from '@testing-library/react'
import { when } from 'mobx'
import { type PropsWithChildren, type ReactNode, useState } from 'react'
import { AppRegistry } from 'react-native-web'
import { vi } from 'vitest'
import type { OpenedWith } from '@/core/page/PageContext'
import { rootWrapper } from '@/core/page/rootWrapper'
import type { OpenPage } from '../../sandbox/host/native/PageStack'
import { PageFrame } from '../../sandbox/host/platform/pageFrame'
import { passTime } from './clock'
import { noteFault } from './faults'
import { startHost, type TestSwitches } from './startHost'

export type OpenedPage = BoundFunctions<typeof queries> & {
  container: Element
  host: ReturnType<typeof startHost>
  react_id: string
  /** Draws the page that was opened last, as soon as the host has it in front. */
  openTop: () => Promise<OpenedPage>
}

/** Pages begin beyond the numbers of members and posts: tests look for those in routes. */
let lastId = 1_000_000

/**
 * Opens a registered screen with its query, or any element inside a page of its own. Answers the page's `react_id`, the
 * host, which knows what the page asked of it (`host.pages`, `host.overlays`, `host.log`), and queries that look at this
 * page alone.
 *
 * Pages that it opens are drawn on demand: `const post = await feed.openTop()`. Both stay, until the host closes one.
 */
export async function openPage(target: ReactNode, switches?: TestSwitches): Promise<OpenedPage> {
  // Pages of an earlier host are gone, and what they listened to.
  cleanup()
  const host = startHost(switches)
  // No number stands for two pages: one that an earlier test was about to close by its number is not this one.
  lastId += 100
  host.pages.lastId = lastId
  host.open(typeof target === 'string' ? target : 'Test')
  const { front } = host.pages
  if (!front) throw new Error(`${target} opens no page`)

  const drawn = new Set<string>()
  const draw = ({ react_id, req }: OpenPage, drawScreen: (opened: OpenedWith) => ReactNode): OpenedPage => {
    drawn.add(react_id)
    const screen = drawScreen({ auth_info: host.member, req, react_id, webviewUserAgent: host.webviewUserAgent })
    const { container, unmount } = render(<Frame>{screen}</Frame>, { onCaughtError: noteFault })
    when(() => host.pages.pages.every(page => page.react_id !== react_id), unmount)
    return { ...within(container), container, host, react_id, openTop }
  }
  const drawRegistered = async (page: OpenPage) => {
    await loadScreens()
    const opened = draw(page, initialProps => AppRegistry.getApplication(page.target, { initialProps }).element)
    await vi.dynamicImportSettled()
    return opened
  }
  const openTop = async () => {
    const page = await waitFor(() => {
      const { front } = host.pages
      if (!front || drawn.has(front.react_id)) throw new Error('No page was opened on top')
      return front
    })
    const opened = await drawRegistered(page)
    // Nobody taps on a page as fast as a test: it would be a double tap, which opens one page.
    passTime(1000)
    return opened
  }

  if (typeof target === 'string') return drawRegistered(front)
  const Root = rootWrapper(() => target, 'Test')
  return draw(front, opened => <Root {...opened} />)
}

/** Holds the page's dialogs too. */
function Frame({ children }: PropsWithChildren) {
  const [frame, setFrame] = useState<HTMLElement | null>(null)
  return (
    <>
      <PageFrame value={frame}>{frame && children}</PageFrame>
      <div ref={setFrame} />
    </>
  )
}

const registrations = import.meta.glob(['../../rn/*Module.ts', '../../sandbox/host/ownScreens.ts'])
const loadScreens = () => Promise.all(Object.values(registrations).map(load => load()))
