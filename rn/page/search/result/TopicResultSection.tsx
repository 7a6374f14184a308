/*
 * Draws topics as link rows with separators between them, each wrapped in a tracker that reports
 * its place and the search it belongs to. `markedRow` supplies the marked name that serves as the
 * title.
 */
import { useMemo } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { mapJoin } from '@/core/util/lists'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import { LinkResultRow } from '@/page/search/list/LinkResultRow'
import { markedRow } from '@/page/search/request/markRows'

interface Props {
  sid?: string
  searchKey?: string
  topics: readonly GlobalTopic[]
  highlight_keywords?: readonly string[]
}

/** A few topics among results of other kinds. */
export function TopicResultSection({ sid, searchKey, topics, highlight_keywords: words }: Props) {
  // Marking is repeated only for other topics or words, so callers should pass the same arrays
  // between renders.
  const rows = useMemo(() => topics.map(topic => markedRow('global_topic', topic, words)), [topics, words])
  // The prefix "below" keeps a separator's key apart from its row's: 7 and "below 7".
  return mapJoin(
    rows,
    ({ id: itemid, highlight_name, desc, schema }, position) => (
      <ExposureTracker
        key={itemid}
        wrap
        event="search_result.search_result_list.big_search_result"
        extra={{ sid, itemid, frm: 'everything', position, query_word: searchKey, type: 'topic' }}
      >
        <LinkResultRow title={highlight_name} line={desc} target={schema} />
      </ExposureTracker>
    ),
    ({ id }) => <SeparatorLine1 key={`below ${id}`} />,
  )
}
