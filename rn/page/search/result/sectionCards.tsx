/*
 * Draws one entry of a result list that mixes sections. The comp_card_type picks the component, a
 * section_block is split further by which of its lists is filled, and other entries go on to
 * drawResult. A block takes sid and word from ResultListContext, since its entry does not bring
 * them.
 */
import { use } from 'react'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { drawResult } from '@/page/search/list/resultCards'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import type { SectionBlock } from '@/page/search/request/searchRecords'
import { CourseResultList } from '@/page/search/result/CourseResultList'
import { RelatedSearchesBlock } from '@/page/search/result/RelatedSearchesBlock'
import { SectionHead } from '@/page/search/result/SectionHead'
import { SectionMoreRow } from '@/page/search/result/SectionMoreRow'
import { TopicResultSection } from '@/page/search/result/TopicResultSection'
import { useSearch } from '@/page/search/useSearch'

/**
 * The first filled list wins, in the order topics, keywords, courses; missing lists count as
 * empty. With none filled, the course list is drawn with no courses.
 */
function Block({ topics = [], courses = [], keywords = [], highlight_words }: SectionBlock) {
  const { sid, word } = use(ResultListContext)
  const search = useSearch()
  if (topics.length > 0) {
    return <TopicResultSection sid={sid} searchKey={word} topics={topics} highlight_keywords={highlight_words} />
  }
  if (keywords.length > 0) {
    return <RelatedSearchesBlock keywords={keywords} onChangeKeyword={search} sid={sid} searchText={word} />
  }
  return <CourseResultList sourceData={{ courses, highlight_words }} />
}

/** The `renderItem` of a page with something of every kind. */
export function drawSection({ item, index }: { item: SearchResultEntry; index: number }) {
  const { data } = item
  switch (data.comp_card_type) {
    case 'section_head':
      return <SectionHead title={data.title} />
    case 'section_more':
      return <SectionMoreRow moreText={data.moreText} target={data.target} stype={data.stype} />
    case 'section_block':
      // Drawn as an element, not called, because Block uses hooks and drawSection is a plain
      // function.
      return <Block {...data} />
    default:
      return drawResult({ item, index })
  }
}
