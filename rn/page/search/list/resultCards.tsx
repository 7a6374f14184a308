import { type ReactNode, use } from 'react'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { GossipResultCard } from '@/page/content/gossip/GossipResultCard'
import { JobCard } from '@/page/job/HuntStateGuideCard'
import { CompanyResultCard } from '@/page/search/company/CompanyResultCard'
import { LinkResultRow } from '@/page/search/list/LinkResultRow'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import { PersonResult } from '@/page/search/people/PersonResult'
import type { ResultKind, SearchResultItem } from '@/page/search/request/searchRecords'

interface Row<Kind extends ResultKind> {
  item: SearchResultItem<Kind>
  index: number
}

function JobRow({ item, index }: Row<'job'>) {
  const { sid, word, from } = use(ResultListContext)
  const asked = { sid, itemid: item.id, position: index, query_word: word, type: 'job' }
  return (
    <ExposureTracker wrap event="search_position.search_result_list.big_search_result" extra={asked}>
      <JobCard value={item} cardIndex={index} fr={from} sid={sid} />
    </ExposureTracker>
  )
}

function PersonRow({ item, index }: Row<'contact'>) {
  const { sid, word } = use(ResultListContext)
  return <PersonResult item={item} index={index} sid={sid} word={word} />
}

/** The names of lists in the records of anonymous posts. */
const gossipScenes: Partial<Record<string, string>> = {
  gossip: 'search_result_gossiplist',
  rt: 'search_result_recent',
}

function GossipRow({ item, index }: Row<'gossip'>) {
  const scene = gossipScenes[use(ResultListContext).ptype ?? ''] ?? ''
  return <GossipResultCard gossip={item} index={index} gossip_from={scene} page_belong={scene} />
}

function CompanyRow({ item }: Row<'company_account'>) {
  const { sid } = use(ResultListContext)
  return <CompanyResultCard company={item} sid={sid} />
}

type Draw<Kind extends ResultKind> = (row: Row<Kind>) => ReactNode

/** What draws a row. Real-name posts are drawn by their own cards. */
const resultCards: { [Kind in ResultKind]?: Draw<Kind> } = {
  job: row => <JobRow {...row} />,
  contact: row => <PersonRow {...row} />,
  gossip: row => <GossipRow {...row} />,
  company_account: row => <CompanyRow {...row} />,
  article: ({ item }) => <LinkResultRow title={item.title} line={item.summary || item.text} target={item.target} />,
  theme: ({ item }) => <LinkResultRow title={item.title} line={item.desc} target={item.target ?? item.schema} />,
  global_topic: ({ item }) => <LinkResultRow title={item.highlight_name} line={item.desc} target={item.schema} />,
}

/** The `renderItem` of every list of results. */
export function drawResult({ item: { data }, index }: { item: SearchResultEntry; index: number }) {
  if (data.comp_card_type === 'feed') return undefined
  const draw = resultCards[data.comp_card_type] as Draw<ResultKind> | undefined
  return draw?.({ item: data, index }) ?? null
}
