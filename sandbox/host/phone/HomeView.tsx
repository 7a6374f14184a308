import { sortBy } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { getStatusBarHeight } from '@/core/device/screen'
import { type HomeTab, type MainTab, mainTabs, refreshTypeOf, tabRoute } from '../native/homeTabs'
import type { OpenPage } from '../native/PageStack'
import { RefreshControl } from '../platform/RefreshControl'
import { host } from './host'
import { JobTabGuide, JobTabMenu } from './JobTabMenu'
import { isRegistered, PageView } from './PageView'
import { TabMenu } from './TabMenu'

interface Props {
  /** The tab in front, and its page. */
  tab: HomeTab
  front: OpenPage
  covered: boolean
}

const mainOf = (tab?: HomeTab) => mainTabs.find(({ tabs }) => tabs.some(other => other === tab)) as MainTab
/** Others stand beside it. */
const hasTop = (tab?: HomeTab) => mainOf(tab).tabs.length > 1

/** The bar has its width once its letters are here. */
const bringIntoView = (button: HTMLElement | null) => {
  requestAnimationFrame(async () => {
    await document.fonts.ready
    button?.scrollIntoView({ inline: 'center', block: 'nearest' })
  })
}

/** The native application's first page. It holds pages of the app in its tabs, and all of them stay as they are. */
export const HomeView = observer(function HomeView({ tab: current, front, covered }: Props) {
  const { pages, refresh, search } = host
  const main = mainOf(current)
  // Below a page that was opened by its link it loads when it is first seen.
  const [wasSeen, setWasSeen] = useState(!covered)
  if (!covered && !wasSeen) setWasSeen(true)

  /** Where a main tab has several, it goes back to the one seen last. A second tap refreshes. */
  const open = (tabs: readonly [HomeTab, ...HomeTab[]]) => {
    const last = pages.tabs.find(({ tab }) => tab && tabs.includes(tab))?.tab ?? tabs[0]
    host.open(`${tabRoute(last)}${last === current ? '&refresh=1' : ''}`)
  }

  if (!wasSeen) return null

  return (
    <div className="home" data-covered={covered} inert={covered}>
      {hasTop(current) && (
        <nav
          className="home-top"
          data-searches={current.searches || current.hasMenu || Boolean(current.menu)}
          aria-label={main.title}
        >
          {main.tabs.map(tab => (
            <button
              key={tab.title}
              type="button"
              className="home-top-tab"
              aria-current={tab === current ? 'page' : undefined}
              onClick={() => open([tab])}
              ref={tab === current ? bringIntoView : undefined}
            >
              {tab.title}
            </button>
          ))}
        </nav>
      )}
      {current.searches && search.alpha > 0 && (
        <button
          type="button"
          className="home-search"
          aria-label="搜索"
          style={{ opacity: search.alpha }}
          onClick={() => host.open('SearchContactList')}
        >
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d="M10.5 17a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13M15.5 15.5 20 20" />
          </svg>
        </button>
      )}
      {current.hasMenu && <JobTabMenu />}
      {current.menu && <TabMenu entries={current.menu} />}
      {current.hasMenu && <JobTabGuide />}
      <div className="home-pages">
        <RefreshControl
          enabled={isRegistered(front)}
          refreshing={[...current.hosttypes, refreshTypeOf(current)].some(hosttype => hosttype === refresh.running)}
          onRefresh={refresh.ask}
          progressViewOffset={getStatusBarHeight() + (hasTop(current) ? 44 : 0)}
        />
        {/* In the order in which they were opened: a view that changes its place loses where it was scrolled to. */}
        {sortBy(pages.tabs, [page => Number(page.react_id)]).map(page => (
          <div
            key={page.react_id}
            className="home-page"
            data-below-top={hasTop(page.tab)}
            data-publishes={page.tab?.publishes}
          >
            <PageView page={page} covered={covered || page !== front} />
          </div>
        ))}
        {refresh.tips && (
          <p className="home-tips" role="status" onAnimationEnd={() => refresh.end()}>
            {refresh.tips}
          </p>
        )}
      </div>
      {main === mainTabs[0] && !current.publishes && (
        <button type="button" className="home-publish" aria-label="发布" onClick={host.publish}>
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d="M12 5v14M5 12h14" />
          </svg>
        </button>
      )}
      <nav className="home-bar" aria-label="主标签">
        {mainTabs.map(({ title, sign, tabs }) => (
          <button
            key={title}
            type="button"
            className="home-bar-tab"
            aria-current={tabs === main.tabs ? 'page' : undefined}
            onClick={() => open(tabs)}
          >
            <svg viewBox="0 0 24 24" aria-hidden="true">
              <path d={sign} />
            </svg>
            {title}
          </button>
        ))}
      </nav>
    </div>
  )
})
