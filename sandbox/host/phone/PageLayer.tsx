/*
 * Draws the page stack from host.pages and decides for each page whether it is covered and which
 * way it moves. A page on its way in or out does not cover those below, so they stay visible until
 * its animation ends. That end is reported back: a leaving page is dropped by the store, an
 * entering one raises the arrived mark.
 */
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { HomeView } from './HomeView'
import { host } from './host'
import { PageView } from './PageView'
import { SearchPage } from './SearchPage'
import { SwipeEdge } from './SwipeEdge'

/** The stack of open pages. All stay as they are; only those in sight are drawn. */
export const PageLayer = observer(function PageLayer() {
  const { pages, leaving } = host.pages
  // The first page stands there at once.
  const [arrived, setArrived] = useState(() => host.pages.lastId)
  const [swiping, setSwiping] = useState(false)
  const layer = useRef<HTMLDivElement>(null)

  const shown = leaving ? [...pages, leaving] : pages
  // Relies on react_id being a number that grows with each opened page. With arrived at 3, page 4
  // is moving until its animation raises the mark to 4; a page with animated false never counts as
  // entering.
  const moving = (page: (typeof pages)[number]) =>
    page === leaving || (page.animated !== false && Number(page.react_id) > arrived)
  const hides = (page: (typeof pages)[number]) =>
    !page.transparent && !moving(page) && !(swiping && page === pages.at(-1))

  return (
    <div ref={layer} className="pages">
      {shown.map((page, index) => {
        // One hiding page anywhere above is enough. In a resting stack of opaque A, opaque B and
        // transparent C, A is covered by B, but B stays in sight through C.
        const covered = shown.slice(index + 1).some(hides)
        const { tab, react_id } = page
        if (tab) return <HomeView key="home" front={page} tab={tab} covered={covered} />
        return (
          <PageView
            key={react_id}
            page={page}
            covered={covered}
            motion={page === leaving ? 'out' : moving(page) ? 'in' : undefined}
            onMoved={() =>
              page === leaving ? host.pages.left() : setArrived(before => Math.max(before, Number(react_id)))
            }
          >
            {page.target.startsWith('vornkelto://search?') && <SearchPage page={page} covered={covered} />}
          </PageView>
        )
      })}
      {/* The rest of a double tap does not reach the page beneath. */}
      {leaving && <div className="shield" />}
      {pages.length > 1 && pages.at(-1)?.swipeBack && !leaving && (
        <SwipeEdge
          onSwiping={setSwiping}
          getPage={() => layer.current?.querySelector(`:scope > [data-id='${pages.at(-1)?.react_id}']`)}
        />
      )}
    </div>
  )
})
