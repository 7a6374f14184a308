/*
 * Searches people by a typed word, and offers recommended tags while there is no word. What the
 * field shows and what is searched for are two values of one hook: the text follows the typing,
 * the keyword chooses between tags and results. A pressed tag opens its own page, while a keyword
 * goes into the filter of a paged list. The results use the same rows as a tag's page, so they are
 * wrapped in a context of the same shape.
 */
import { useMemo } from 'react'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { useMyCard } from '@/core/member/useMyCard'
import { usePageContext } from '@/core/page/PageContext'
import { serverPaths } from '@/page/network/data/serverPaths'
import { followContacts } from '@/page/network/followContacts'
import { byKind, openTag } from '@/page/network/tag/NetworkTag'
import { TagChips } from '@/page/network/tag/TagChips'
import { TagPageContext } from '@/page/network/tag/TagPageContext'
import { keyOfTagPerson, renderTagPerson } from '@/page/network/tag/TagPersonRow'
import { getRecommendTagList } from '@/page/network/tag/tagApi'
import { askTagPeople } from '@/page/network/tag/tagPeople'

/** Finds people by any word; before one is typed, tags lead on. */
export default function NetworkTagSearch() {
  const { text, type, keyword } = useKeyword()
  return (
    <Page pageTitle="搜索人脉">
      <SearchField autoFocus placeholder="搜人名、公司、职位" value={text} onChangeText={type} />
      {keyword ? <FoundPeople word={keyword} /> : <SuggestedTags />}
    </Page>
  )
}

/**
 * One object for the life of the module, so the filter does not look like a new one at each
 * render.
 */
const anyTag = {}

function SuggestedTags() {
  const page = usePageContext()
  // Both defaults are needed: one covers the time before data has come, the other an answer
  // without a list. In either case no chips are drawn, and neither a loader nor a failure is
  // shown.
  const { data: { recommend_tag_list = [] } = {} } = useRecord({ fetcher: getRecommendTagList, filter: anyTag })
  return <TagChips tags={byKind(recommend_tag_list)} onPress={tag => openTag(page, tag, 'network_tag_search')} />
}

const search = (page: number, query: object) => askTagPeople(serverPaths.tagSearch, page, query)

function FoundPeople({ word }: { word: string }) {
  const { data: mycard } = useMyCard()
  // The word is the whole filter, so a changed keyword asks for another list without this
  // component being mounted anew.
  const people = usePagedList({ fetcher: search, filter: { word }, follow: followContacts })
  // A search has no tag of its own, so the word takes its place, with the type "search". The rows
  // build their source from that type: unlocking a person found here reports
  // network_tag_page_search.
  const page = useMemo(() => ({ tag: { tag_text: word, tag_type: 'search' }, mycard }), [word, mycard])
  return (
    <TagPageContext value={page}>
      <ExposureContainer exposureMode="virtualList">
        <PagedFlatList
          pages={people}
          keyExtractor={keyOfTagPerson}
          renderItem={renderTagPerson}
          keyboardShouldPersistTaps="handled"
          emptyText="没有找到相关的人"
        />
      </ExposureContainer>
    </TagPageContext>
  )
}
