import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { FootType } from '@/page/network/list/FootType'
import { getNetworkListFooterView } from '@/page/network/list/networkListFooter'
import type { PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { RecommendedTag } from '@/page/network/people/PeopleSource'
import { RecommendedRow } from '@/page/network/people/RecommendedRow'

interface Options {
  look?: Partial<CardProps>
  /** Stands before the eighth person, given what else the member may look for. */
  renderTags?: (tags: readonly RecommendedTag[]) => ReactNode
  /** At least so high, rows and footer together: the tabs above can reach the top. */
  height?: number
}

/** No card is lower. */
const rowHeight = 80

/** For an observer: the rows of a list, which its page lays behind its own sections, and how they end. */
export function usePeopleRows(store: PeopleListStore, { look, renderTags, height = 0 }: Options = {}) {
  const { auth_info } = usePageContext()
  const { people, rec_tags, endsEmpty, loaderStatus, loadMoreStatus, pages, source } = store
  const retry = loaderStatus === 'error' ? pages.load : pages.loadMore

  const isFailed = [loaderStatus, loadMoreStatus].includes('error')
  const isLoading = loaderStatus === 'loading' || loadMoreStatus === 'loading' || loadMoreStatus === 'success'
  const isEmpty = people.length === 0 || (endsEmpty && source.saysEmptyBelow)
  const footType = isFailed
    ? FootType.Failed
    : isLoading && loaderStatus !== 'empty'
      ? FootType.Loading
      : isEmpty
        ? FootType.Empty
        : FootType.NoMore
  const [emptyText, emptyTipsTwo] = source.emptyTips
  const footer = (
    <View style={{ minHeight: Math.max(0, height - people.length * rowHeight) }}>
      {getNetworkListFooterView({ footType, auth_info, loadData: retry, emptyText, emptyTipsTwo })}
    </View>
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
