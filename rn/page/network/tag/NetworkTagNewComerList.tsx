/*
 * Lists the people who joined a tag since the time of the last visit given by the route. The tag
 * and that time form the filter of a paged list, whose rows are drawn by the functions shared with
 * the other lists of a tag's people. The rows take the tag and the member's own card from
 * TagPageContext, so this page must provide it around the list. If a loaded person is locked, the
 * compact lock layer stands below the list.
 */
import { useMemo } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { useMyCard } from '@/core/member/useMyCard'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { serverPaths } from '@/page/network/data/serverPaths'
import { followContacts } from '@/page/network/followContacts'
import { SubscribeTag } from '@/page/network/tag/SubscribeTag'
import { TagMemberLockLayer } from '@/page/network/tag/TagMemberLockLayer'
import { TagPageContext } from '@/page/network/tag/TagPageContext'
import { keyOfTagPerson, renderTagPerson } from '@/page/network/tag/TagPersonRow'
import { askTagPeople } from '@/page/network/tag/tagPeople'
import { useRouteTag } from '@/page/network/tag/useRouteTag'

const route = record({ last_visit_time: text })

/**
 * Defined outside the component, so the list gets the same fetcher at every render.
 */
const askNewcomers = (page: number, query: object) => askTagPeople(serverPaths.tagNewcomers, page, query)

/** Who is new among the people of a tag. */
export default function NetworkTagNewComerList() {
  const { tag } = useRouteTag()
  const { data: mycard } = useMyCard()
  const { last_visit_time } = useRoute(route)
  // The time of the last visit comes from the route as text and goes to the server with the fields
  // of the tag, so the server can tell who counts as new.
  const people = usePagedList({ fetcher: askNewcomers, filter: { ...tag, last_visit_time }, follow: followContacts })
  // A new object here would redraw every row that reads the context, even though the rows are
  // memoised. It is therefore rebuilt only when the tag or the card is a different one.
  const page = useMemo(() => ({ tag, mycard }), [tag, mycard])
  return (
    <TagPageContext value={page}>
      <Page CustomTitleBar={<TitleBar title="新加入的人" rightComponent={<SubscribeTag tag={tag} />} />}>
        <ExposureContainer exposureMode="virtualList">
          <PagedFlatList
            pages={people}
            keyExtractor={keyOfTagPerson}
            renderItem={renderTagPerson}
            emptyText="还没有新加入的人"
          />
        </ExposureContainer>
        {people.list.some(({ lock }) => lock) ? <TagMemberLockLayer tagType={tag.tag_type} isCompact /> : null}
      </Page>
    </TagPageContext>
  )
}
