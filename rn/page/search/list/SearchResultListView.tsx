/*
 * Draws the results a store holds: a header with filters, the list, a bar of tags that slides over
 * it, and a member picture when the store shows one. As an observer it is drawn again when store
 * fields it reads change. Filters leave through onQueryChange, while a chosen tag is set on the
 * store right here and loaded. The bar reports its height to the store, and the list leaves that
 * much room at its top. Rows learn of the search through ResultListContext and of marked texts
 * through MarkedTextsContext.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useMemo, useState } from 'react'
import { View } from 'react-native'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping_by_key } from '@/core/tracking/ping'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { SatisfactionCard } from '@/page/member/SatisfactionCard'
import { onScroll, onScrollBeginDrag } from '@/page/member/scrollState'
import { type HighTalentUnlock, unlockHighTalentFactory } from '@/page/member/unlockHighTalentFactory'
import { MarkedTextsContext } from '@/page/post/blocks/text/MarkedTexts'
import { cardInset } from '@/page/post/cardInset'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { CompanyResultCard } from '@/page/search/company/CompanyResultCard'
import { changePeople } from '@/page/search/list/followResults'
import { MemberPicture } from '@/page/search/list/MemberPicture'
import { NothingFound } from '@/page/search/list/NothingFound'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { drawResult } from '@/page/search/list/resultCards'
import { ResultHeader } from '@/page/search/list/resultHeaders'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import type { SearchResultListStore } from '@/page/search/list/SearchResultListStore'
import { SearchTagBar, useSliding } from '@/page/search/list/SearchTagBar'
import { useShowPings } from '@/page/search/list/useShowPings'
import { NobodyFound } from '@/page/search/people/NobodyFound'

/**
 * SearchResultListPage hands these on unchanged. A footer stands below the rows and within the
 * empty view, and it also turns off the list's own word that there is no more.
 */
export interface ResultListLook {
  /** The source code of the page, which jobs take along. */
  from?: string
  /** The rows record by themselves that they were seen. */
  useNewPing?: boolean
  /** Jobs of graduates, and those that fit a member: on the ground of a page. */
  isSearchCollegeJob?: boolean
  isJobMatchingSearch?: boolean
  apiPingListParams?: { frm?: string }
  /** Draws rows in the place of `drawResult`. */
  renderItem?: typeof drawResult
  /** What was found elsewhere. */
  footer?: ReactElement
}

interface Props extends ResultListLook {
  store: SearchResultListStore
  /** The store learns of it a moment later. */
  word: string
  /**
   * Makes the page set the request query and load. The header's onQueryInit only replaces
   * init_query, against which the store later judges whether a search is narrowed, and sends
   * nothing.
   */
  onQueryChange: (query: object) => void
}

const { Results, Leading, Empty } = makeParts(tokens => ({
  Results: view(
    { flex: 1, overflow: 'hidden', backgroundColor: tokens['bg-card'] },
    { onGround: { backgroundColor: tokens['bg-page'] } },
  ),
  Empty: view({ flex: 1 }),
  Leading: part(CompanyResultCard, { margin: 12, borderRadius: 8 }),
}))

const route = record({ ftag: text })

/** Which search tags have a source word of their own. */
const TAG_PING_PARAMS: Partial<Record<string, string>> = {
  job: 'detail_job',
  feed: 'detail_feed',
  article: 'detail_headline',
  theme: 'detail_theme',
  gossip: 'detail_gossip',
}

/** Results under their filters, with the words that narrow them. */
export const SearchResultListView = observer(function SearchResultListView({
  store,
  word,
  onQueryChange,
  ...look
}: Props) {
  const { apiPingListParams, useNewPing, isSearchCollegeJob, isJobMatchingSearch, from, footer } = look
  const { ftag } = useRoute(route)
  // Kept from the first drawing. The store takes the word in an effect, so its searchText is still
  // empty then, and the header would begin without a word.
  const [opened] = useState(word)
  const { ptype, sid, searchText, headerKey, firstItem, related_query_rec, feeds, tagHeight } = store
  // abData begins empty, and SearchResultListPage loads it for contact alone, so results of its
  // other types show no bar even if they bring tags.
  const tags = store.abData.search_show_tags ? (store.search_tags ?? []) : []
  // Zero until the bar has been laid out, and zero again without tags, although tagHeight keeps
  // its last value; otherwise a gap would stay above the rows.
  const room = tags.length > 0 ? tagHeight : 0
  // With a room of 50 the bar is gone after 60 points of scrolling on iOS and after 100 on
  // Android.
  const { top, slide, reset } = useSliding(room)
  // Hooks must run at every drawing, so this one is called even when useNewPing leaves its result
  // unused.
  const tellShown = useShowPings()

  // The context value keeps its identity until one of the listed values changes; a new object at
  // each drawing would draw all rows that read it again.
  const list = useMemo(
    () => ({
      ...{ sid, word: searchText, ptype, from, isSearchCollegeJob, related_query_rec },
      // Reads store.rows when it is called, not when the memo is made, so pages loaded since are
      // covered without feeds among the dependencies. Posts are left out, the leading company is
      // not.
      onHighTalentUnlock: (unlock?: HighTalentUnlock) =>
        changePeople(store.rows as ContactCardData[], unlockHighTalentFactory(unlock)),
    }),
    [store, sid, searchText, ptype, from, isSearchCollegeJob, related_query_rec],
  )
  // An empty ftag falls back too: people without one get contact_search_list.
  const scene = ftag || `${ptype}_search_list`
  const itemProps = useMemo(() => ({ scene, marginHorizontal: cardInset }), [scene])

  // The position may be -1, as the bar looks it up with findIndex. Then no tag is found, the
  // request tags become empty, nothing is recorded and activeTag is -1.
  const handleTagChange = (position: number) => {
    const search_tag = tags[position]?.param
    // Comes before getData, which reads the tags for its request. It also empties the list and
    // closes running pages, so no row of the former tag joins the new ones.
    store.setRequestTags(search_tag === undefined ? {} : { search_tag })
    // Position 0 narrows by its param like the others but is not recorded.
    if (position > 0) {
      const frm = TAG_PING_PARAMS[ptype]
      ping_by_key('search_result_tag', { sid, frm, query_word: search_tag, action: 1, position, type: ptype })
    }
    store.setActiveTagByIndex(position)
    // Puts the scroll offset back to 0, which brings a hidden bar into full view over the list
    // that begins anew.
    reset()
    store.getData()
  }

  // Goes with the transparent list style below: the colour is painted by Results, and the list has
  // to let it through.
  const onGround = isSearchCollegeJob || isJobMatchingSearch || ptype === 'everything' || Boolean(firstItem)
  // Used in the header of the list and in its empty view, since a leading company can come without
  // any rows.
  const leading = firstItem ? <Leading company={firstItem} tab={2} sid={sid} /> : null
  // The declared type makes the compiler check that NobodyFound takes the same props, so the empty
  // view needs no case of its own.
  const Nothing: typeof NothingFound = ptype === 'contact' ? NobodyFound : NothingFound
  return (
    <ResultListContext value={list}>
      <MarkedTextsContext value={store.marked}>
        <ResultHeader
          {...{ ptype, sid, headerKey, onQueryChange }}
          searchText={searchText || opened}
          frm={apiPingListParams?.frm}
          onQueryInit={query => store.setInitQuery({ ...query })}
        />
        <Results onGround={onGround}>
          <ExposureContainer exposureMode="scrollView">
            <FeedListWithLoader
              dataStore={store}
              renderItem={look.renderItem ?? drawResult}
              itemProps={itemProps}
              listProps={listProps}
              loadMoreNoTimeout
              showEmptyMore={store.showEmptyMore && !footer && !feeds.some(saysEnd)}
              listEmptyView={() => (
                <Empty style={{ paddingTop: room }}>
                  {leading}
                  <Nothing sid={sid} onWiden={store.isNarrowed ? () => store.widen() : undefined}>
                    {footer}
                  </Nothing>
                </Empty>
              )}
              ItemSeparatorComponent={HIDE_LIST_LINE.includes(ptype) ? null : ResultLine}
              ListHeaderComponent={
                <>
                  <View style={{ height: room }} />
                  <SatisfactionCard satisfaction_key={store.satisfaction_key} />
                  {leading}
                </>
              }
              ListFooterComponent={footer}
              onViewableItemsChanged={useNewPing ? undefined : tellShown}
              onScroll={event => {
                // This is the imported function, not the property being set. It is told only that
                // there was a scroll, while slide needs the event for its offset.
                onScroll()
                slide(event)
              }}
              onScrollBeginDrag={onScrollBeginDrag}
              style={onGround && clear}
            />
          </ExposureContainer>
          {tags.length > 0 ? (
            <SearchTagBar
              tags={tags}
              active={store.activeTag}
              onChange={handleTagChange}
              onHeight={height => store.setTagHeight(height)}
              top={top}
            />
          ) : null}
        </Results>
        {store.initModalShow ? (
          <MemberPicture data={store.initModalData} onHide={() => store.setInitModalVisible(false)} />
        ) : null}
      </MarkedTextsContext>
    </ResultListContext>
  )
})

/**
 * With bounces, the spring back at the end of a list on iOS would count as scrolling up and bring
 * the tag bar back.
 */
const listProps = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
  showsVerticalScrollIndicator: false,
  bounces: false,
} as const
const clear = { backgroundColor: 'transparent' }

/**
 * These types get no separator at all. For the others ResultLine decides by the row above the
 * line.
 */
const HIDE_LIST_LINE = ['contact']

/** None where a row says so. */
const ResultLine = ({ leadingItem }: { leadingItem?: SearchResultEntry }) =>
  leadingItem?.data.hide_flat_list_separator_line ? null : <SeparatorLine1 />

/** A row at the end of people says itself that there are no more. */
const saysEnd = ({ data }: SearchResultEntry) => data.comp_card_type === 'recomment_contact_header' && !data.has_contact
