import type { ReactElement, ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useAppState } from '@/core/page/useAppState'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { FootType } from '@/page/network/list/FootType'
import { getFooterLoadingView, getNetworkListFooterView } from '@/page/network/list/networkListFooter'
import { ExploreEmptyView } from '@/page/network/people/ExploreEmptyView'
import type { PeopleListStore } from '@/page/network/people/PeopleListStore'
import { PeopleSkeleton } from '@/page/network/people/PeopleSkeleton'
import type { RecommendedTag } from '@/page/network/people/PeopleSource'
import { RecommendedRow } from '@/page/network/people/RecommendedRow'
import { useCardLook } from '@/page/network/people/useCardLook'

const route = record({ inNetworkLcpAb: flag })

interface Options {
  /** Stands before the eighth person, given what else the member may look for. */
  renderTags?: (tags: readonly RecommendedTag[]) => ReactNode
  /** At least so high, rows and footer together: the tabs above can reach the top. */
  height?: number
}

const { Footer, Loading } = makeParts(tokens => ({
  // Of the same ground as the cards above it.
  Footer: view({ backgroundColor: tokens['bg-card'] }),
  Loading: view({ marginBottom: 40 }),
}))

/** No card is lower. */
const rowHeight = 80

/** How the list ends, for an observer. It says nothing while more people follow and none are asked for. */
function getFootType({ people, endsEmpty, loaderStatus, loadMoreStatus, source }: PeopleListStore) {
  const states = [loaderStatus, loadMoreStatus]
  if (states.includes('error')) return FootType.Failed
  if (states.includes('loading')) return FootType.Loading
  if (!states.includes('empty')) return undefined
  return people.length === 0 || (endsEmpty && source.saysEmptyBelow) ? FootType.Empty : FootType.NoMore
}

/** For an observer: the rows of a list, which its page lays behind its own sections, and how they end. */
export function usePeopleRows(store: PeopleListStore, { renderTags, height = 0 }: Options = {}) {
  const { auth_info } = usePageContext()
  const { inNetworkLcpAb } = useRoute(route)
  const look = useCardLook()
  useAppState({ onForeground: store.refreshActiveTimes })
  const { people, rec_tags, loaderStatus, loadMoreStatus, pages, source, lacksInfo, loaderErrorMsg } = store

  const footType = getFootType(store)
  const loadData = loaderStatus === 'error' ? pages.load : pages.loadMore
  const ends: Partial<Record<FootType, ReactElement>> = {
    [FootType.Loading]: inNetworkLcpAb ? <PeopleSkeleton /> : <Loading>{getFooterLoadingView()}</Loading>,
    [FootType.Empty]: <ExploreEmptyView conf={source.empty} lacksInfo={lacksInfo && people.length === 0} />,
  }
  const footer = (
    <Footer style={{ minHeight: Math.max(0, height - people.length * rowHeight) }}>
      {(footType && ends[footType]) ??
        getNetworkListFooterView({ footType, auth_info, loadData, errorText: loaderErrorMsg })}
    </Footer>
  )

  const renderPerson = (index: number): ReactElement | null => {
    const row = people[index]
    if (!row) return null
    return (
      <>
        {index === 7 && rec_tags.length > 0 ? renderTags?.(rec_tags) : null}
        <RecommendedRow store={store} row={row} index={index} look={look} />
      </>
    )
  }
  return { people, renderPerson, footer, loadMore: () => loadMoreStatus === 'success' && pages.loadMore() }
}
