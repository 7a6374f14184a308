/*
 * Shows what a member sees before typing: services, history, an ad, recommended words, banners and
 * boards, in that order. The home store brings the data; until it has some, or when loading
 * failed, a loader stands in place of everything. Coming to the front asks the store for the
 * history again. Taps on history and recommended words pass through a step that notes their
 * source, while the boards call onSearch directly.
 */
import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { use, useEffect } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { TrackScope } from '@/core/exposure/TrackScope'
import { PageStateContext } from '@/core/page/PageStateContext'
import { SearchHomeAdRow } from '@/page/ad/SearchHomeAdRow'
import { JobSpeedupServiceList } from '@/page/member/JobSpeedupServiceList'
import { contactBoard } from '@/page/search/board/contactBoard'
import { SearchBoardBlock } from '@/page/search/board/SearchBoardBlock'
import { type ClickSource, noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import { HistorySection } from '@/page/search/home/HistorySection'
import { HomeList } from '@/page/search/home/HomeList'
import { SearchBanner } from '@/page/search/home/SearchBanner'
import type { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { SearchRecommendSection } from '@/page/search/home/TagSection'

interface Props {
  home: SearchHomeStore
  /** What the field offers to search for. It leads the recommended words. */
  hint?: string
  /** Where the member comes from: the board of that type is in front. */
  frm_tab?: string
  /**
   * ptype can come from the boards alone, as the other words are passed on without one.
   */
  onSearch: (word: string, ptype?: string) => void
}

const { Block, Services, Ad, Banner } = makeParts((_tokens, isDark) => ({
  Block: view({ paddingTop: 12, paddingHorizontal: 16 }),
  Services: part(JobSpeedupServiceList, { marginBottom: 14 }),
  // Its white ground is seen in the dark alone.
  Ad: view({ marginLeft: isDark ? 16 : 4, marginRight: 16 }),
  Banner: view({ paddingTop: 14 }),
}))

/** What stands under the field before a word is typed: the history, recommended words, the boards. */
export const SearchHome = observer(function SearchHome({ home, hint, frm_tab, onSearch }: Props) {
  // A new value runs the effect below again. On the first run the store has no data, so
  // loadHistory does a full load; later it renews words and people and leaves loading_status
  // alone, so no loader flashes up.
  const { appearKey } = use(PageStateContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that the page comes to the front
  useEffect(() => void home.loadHistory(), [appearKey])

  const { data, loading_status, sid } = home
  if (loading_status) {
    return <BlockLoader status={loading_status} loaderErrorTitle={home.errorMsg} onErrorClick={home.loadData} />
  }
  // data may be missing even when nothing is loading, hence the empty fallback.
  const { jobAccCard, ad, recs, boards } = data ?? {}
  // Notes the source before the search starts, so that it is known by the time onSearch runs.
  const from = (source: ClickSource) => (word: string) => {
    noteClickSource(source)
    onSearch(word)
  }
  const lists = boards?.data ?? []
  // findIndex gives -1 when no board has this type, and Math.max turns that into the first board.
  // With boards job and contact, frm_tab contact gives 1 and an unknown type gives 0. The index is
  // part of the board block's key, as is sid: a full load draws a new sid and mounts the block
  // anew, while a mere renewal of the history keeps the board where the member left it.
  const initial = Math.max(
    0,
    lists.findIndex(({ ptype }) => ptype === frm_tab),
  )
  // uniq keeps the first of equal words, so the hint stays in front: hint 运维 with 产品 and 运维 gives
  // 运维, 产品. A missing hint is filtered out.
  const words = uniq([hint, ...(recs?.data ?? [])]).filter(word => word !== undefined)
  const services = jobAccCard?.accelerate_services ?? []
  // An ad does not count here, nor does a service card without services: with nothing else to
  // show, the empty page appears.
  const isBare = [home.history, home.member_card_list, services, words, lists].every(({ length }) => length === 0)
  return isBare ? (
    <EmptyPageView title="搜索" subtitle="搜人脉、公司、职位和内容" />
  ) : (
    <HomeList>
      {jobAccCard ? (
        <Block>
          <Services data={jobAccCard} />
        </Block>
      ) : null}
      <HistorySection home={home} onSearch={from(SearchClickSource.history)} />
      {ad ? (
        <Ad>
          <SearchHomeAdRow ad={ad} />
        </Ad>
      ) : null}
      <SearchRecommendSection tags={words} clickTag={from(SearchClickSource.recommended)} />
      <Banner>
        <SearchBanner />
      </Banner>
      <Block>
        <TrackScope module="search_board">
          <SearchBoardBlock
            key={`ranklist-${initial}-${sid}`}
            sid={sid}
            rankList={lists}
            customViews={contactBoard}
            initialPage={initial}
            doSearch={onSearch}
          />
        </TrackScope>
      </Block>
    </HomeList>
  )
})
