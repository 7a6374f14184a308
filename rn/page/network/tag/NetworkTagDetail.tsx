/*
 * Reads a tag from the route and shows the people who match it in one long list, with everything
 * else on the page hung into the list's header, empty state and footer. The people come from a
 * store that belongs to this mount, the further tags from a request of their own, and the two load
 * independently. Rows and other parts below find the tag, the member's card and the newness flag
 * in a context. The component is an observer, so changes in the store redraw it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { Page } from '@/components/page/Page'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useRecord } from '@/core/list/useRecord'
import { useMyCard } from '@/core/member/useMyCard'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { DemandEntry } from '@/page/network/tag/DemandEntry'
import { DiscoverMoreFriendsSection } from '@/page/network/tag/DiscoverMoreFriendsSection'
import { TagDetailBar } from '@/page/network/tag/TagDetailBar'
import { TagDetailHead } from '@/page/network/tag/TagDetailHead'
import { TagMemberBanner } from '@/page/network/tag/TagMemberBanner'
import { TagMemberLockLayer } from '@/page/network/tag/TagMemberLockLayer'
import { TagNewcomerEntry } from '@/page/network/tag/TagNewcomerEntry'
import { TagPageContext } from '@/page/network/tag/TagPageContext'
import { TagPeopleState } from '@/page/network/tag/TagPeopleState'
import { TagPeopleStore } from '@/page/network/tag/TagPeopleStore'
import { keyOfTagPerson, renderTagPerson } from '@/page/network/tag/TagPersonRow'
import { getRecommendTagList } from '@/page/network/tag/tagApi'
import { useRouteTag } from '@/page/network/tag/useRouteTag'

const route = record({ jump_to_detail: number })

/** So far the head of the page has gone. */
const headHeight = 60

/** The people who match a tag. */
const NetworkTagDetail = observer(function NetworkTagDetail() {
  const { jump_to_detail = 0 } = useRoute(route)
  const { tag, from } = useRouteTag()
  const { data: mycard } = useMyCard()
  const recommended = useRecord({ fetcher: getRecommendTagList, filter: tag })
  // Made once, with the tag of the first render; a later change of the route's tag would not reach
  // it.
  const [store] = useState(() => new TagPeopleStore(tag))
  // What `open` returns is handed to React as the clean-up, so it must stay a function or nothing.
  useEffect(() => store.open(), [store])
  // Set on every scroll event, but React redraws only when the answer changes: an offset of 60 is
  // still false, 61 is true.
  const [isPastHead, setPastHead] = useState(false)

  const { pages, people, facts, loaderStatus, loadMoreStatus, loaderErrorMsg } = store
  // `last_visit_time` is also the key of the newcomer entry, so a new time mounts that entry
  // afresh instead of keeping its old state.
  const { total, new_cnt = 0, last_visit_time } = facts
  // Empty as long as there is no reply, so the page works without further tags. The demand popup
  // then offers only the page's own tag; otherwise that comes first, followed by those of the kind
  // "ai_tag" that have a text.
  const { recommend_tag_list = [] } = recommended.data ?? {}
  const isAiTag = tag.tag_type === 'ai_tag'
  // An "ai_tag" counts as a new list even without newcomers. Another kind does so only with some:
  // `new_cnt` 0 gives false, 1 gives true.
  const is_new_list = isAiTag || new_cnt > 0
  // Only now do the lock layer and the further tags appear, so that they stand below the last
  // person and not between two loads. The next load, in turn, is asked for only in the state
  // "success", which keeps the end of the list from asking twice during a load or after the end.
  const hasEnded = loadMoreStatus === 'empty'
  // Keeps the same object while nothing in it changes. A fresh one on each redraw, as when the
  // head scrolls away, would redraw every reader of the context.
  const page = useMemo(() => ({ tag, mycard, is_new_list }), [tag, mycard, is_new_list])

  return (
    <TagPageContext value={page}>
      <Page showTitleBar={false}>
        <ExposureContainer exposureMode="virtualList">
          <KTFlatList
            isMainScrollView
            data={people}
            keyExtractor={keyOfTagPerson}
            renderItem={renderTagPerson}
            onScroll={({ nativeEvent }) => setPastHead(nativeEvent.contentOffset.y > headHeight)}
            refreshing={pages.refreshing}
            onRefresh={pages.refresh}
            onEndReachedThreshold={0.5}
            onEndReached={() => loadMoreStatus === 'success' && pages.loadMore()}
            ListHeaderComponent={
              <>
                <TagDetailHead tag={tag} total={total} />
                {isAiTag ? <TagMemberBanner tagType={tag.tag_type} /> : null}
                {new_cnt > 0 ? (
                  <TagNewcomerEntry
                    key={last_visit_time}
                    tag={tag}
                    from={from}
                    count={new_cnt}
                    last_visit_time={last_visit_time}
                  />
                ) : null}
                {isAiTag ? (
                  <DemandEntry
                    from="network_tag_detail"
                    jump_to_detail={jump_to_detail}
                    offered={[tag, ...recommend_tag_list].flatMap(({ tag_type, tag_text }) =>
                      tag_type === 'ai_tag' && tag_text ? tag_text : [],
                    )}
                    onSent={pages.refresh}
                  />
                ) : null}
              </>
            }
            ListEmptyComponent={
              <TagPeopleState
                status={loaderStatus}
                errorMsg={loaderErrorMsg}
                from={from}
                onRetry={() => {
                  // Starts the people's request again; the further tags have a separate one, so it
                  // is retried beside it.
                  pages.load()
                  recommended.retry()
                }}
              />
            }
            ListFooterComponent={
              <>
                {people.length > 0 ? (
                  <FooterLoader
                    status={loadMoreStatus === 'success' ? 'idle' : loadMoreStatus}
                    onErrorClick={pages.loadMore}
                  />
                ) : null}
                {hasEnded && people.some(({ lock }) => lock) ? <TagMemberLockLayer tagType={tag.tag_type} /> : null}
                {hasEnded && recommend_tag_list.length > 0 ? (
                  <DiscoverMoreFriendsSection recommend_tag_list={recommend_tag_list} />
                ) : null}
              </>
            }
          />
        </ExposureContainer>
        <TagDetailBar tag={tag} shouldShowAll={isPastHead} />
      </Page>
    </TagPageContext>
  )
})

export default NetworkTagDetail
