/*
 * Draws one entry of a result list by looking up the `comp_card_type` of its record in a table of
 * drawing functions. The function found gets the record and its place in the list, and either
 * renders a card itself or hands over to a small row component. Those components read the session
 * id, the word or the type of the list from ResultListContext, so the list need not pass them with
 * each entry. A kind that is not in the table draws nothing.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, use } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openArticleDetail } from '@/core/navigation/openers/openArticleDetail'
import { watchRecord } from '@/core/store/sharedRecord'
import { GossipResultCard } from '@/page/content/gossip/GossipResultCard'
import { JobCard } from '@/page/job/HuntStateGuideCard'
import { notifyProfileUnlocked, PROFILE_UNLOCK_SOURCES } from '@/page/member/notifyProfileUnlocked'
import { SearchQuestionnaire } from '@/page/member/SearchQuestionnaire'
import { CompanyResultCard } from '@/page/search/company/CompanyResultCard'
import { CampusJobRow } from '@/page/search/list/CampusJobRow'
import { ContactEndRow } from '@/page/search/list/ContactEndRow'
import { LimitedPerson } from '@/page/search/list/LimitedPerson'
import { LinkResultRow } from '@/page/search/list/LinkResultRow'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import { ContactRecLine } from '@/page/search/people/ContactRecLine'
import { CustomCard } from '@/page/search/people/CustomCard'
import { PersonResult } from '@/page/search/people/PersonResult'
import type { PeopleUnlocks } from '@/page/search/people/peopleUnlocks'
import type { ResultKind, SearchResultItem } from '@/page/search/request/searchRecords'

/**
 * The kind narrows the record, so a row can read only the fields that its own kind of result has.
 */
interface Row<Kind extends ResultKind> {
  item: SearchResultItem<Kind>
  index: number
}

function JobRow({ item, index }: Row<'job'>) {
  const { sid, word, from, isSearchCollegeJob } = use(ResultListContext)
  // Campus jobs leave before the exposure record is put together, so their rows are not wrapped in
  // the ExposureTracker below.
  if (isSearchCollegeJob) return <CampusJobRow job={item} index={index} sid={sid} from={from} />
  const asked = { sid, itemid: item.id, position: index, query_word: word, type: 'job' }
  return (
    <ExposureTracker wrap event="search_position.search_result_list.big_search_result" extra={asked}>
      <JobCard value={item} cardIndex={index} fr={from} sid={sid} />
    </ExposureTracker>
  )
}

/** All lists of people hear of it, this one too. */
const tellUnlocked: PeopleUnlocks['onProfileUnlock'] = ({ id } = {}, trackable_token) =>
  notifyProfileUnlocked({ id, source: PROFILE_UNLOCK_SOURCES.SEARCH_RESULT_CONTACT, trackable_token })

/**
 * An observer draws itself again when observable fields that it read change. The block is read
 * anew at each drawing, so a record that loses it moves from LimitedPerson to PersonResult.
 */
const PersonRow = observer(function PersonRow({ item, index }: Row<'contact'>) {
  const { sid, word, onHighTalentUnlock } = use(ResultListContext)
  const person = watchRecord(item)
  const found = { index, sid, word }
  // Any block other than 0 or a missing one leads to LimitedPerson, not only the values 1 and 2
  // that `limitOf` has words for.
  return person.high_talent_block ? (
    <LimitedPerson {...found} person={person} onUnlock={onHighTalentUnlock} />
  ) : (
    <PersonResult {...found} item={person} onHighTalentUnlock={onHighTalentUnlock} onProfileUnlock={tellUnlocked} />
  )
})

/** The names of lists in the records of anonymous posts. */
const gossipScenes: Partial<Record<string, string>> = {
  gossip: 'search_result_gossiplist',
  rt: 'search_result_recent',
}

function GossipRow({ item, index }: Row<'gossip'>) {
  // A list of type "rt" gives "search_result_recent". A type without a name here, or no type at
  // all, gives an empty scene.
  const scene = gossipScenes[use(ResultListContext).ptype ?? ''] ?? ''
  return <GossipResultCard gossip={item} index={index} gossip_from={scene} page_belong={scene} />
}

function CompanyRow({ item }: Row<'company_account'>) {
  const { sid } = use(ResultListContext)
  return <CompanyResultCard company={item} sid={sid} />
}

/** No line stands beside it: while it does not ask, the rows around it would have none between them. */
function ScoreRow() {
  const { word, ptype } = use(ResultListContext)
  // Among people no replacement is handed over; elsewhere the questionnaire gets the separator to
  // put in its place.
  const line = ptype === 'contact' ? undefined : <SeparatorLine1 />
  return <SearchQuestionnaire query={word} from_page={ptype} instead={line} />
}

/**
 * Must be rendered as an element and not called as a function: `use` reads the context for the
 * component that is rendering. The same holds for the other rows that read it.
 */
const CardRow = ({ item, index }: Row<'text' | 'img' | 'text_big_btn' | 'custom_adcard_zp'>) => (
  <CustomCard card={item} index={index} sid={use(ResultListContext).sid} />
)

type Draw<Kind extends ResultKind> = (row: Row<Kind>) => ReactNode

/** What draws a row. Real-name posts are drawn by their own cards, and sections by the page that has them. */
const resultCards: { [Kind in Exclude<ResultKind, 'feed' | `section_${string}`>]: Draw<Kind> } = {
  // The mapped type asks for an entry for each kind except feeds and sections, so a kind added to
  // ResultKind does not compile until it is drawn here.
  job: row => <JobRow {...row} />,
  contact: row => <PersonRow {...row} />,
  gossip: row => <GossipRow {...row} />,
  company_account: row => <CompanyRow {...row} />,
  // `||` lets an empty summary fall back to the text, not only a missing one.
  article: ({ item }) => (
    <LinkResultRow
      title={item.title}
      line={item.summary || item.text}
      target={item.target}
      onOpen={() => openArticleDetail({ id: item.id ?? '' })}
    />
  ),
  // `??` turns to the schema only when the target is missing; an empty target is kept.
  theme: ({ item }) => <LinkResultRow title={item.title} line={item.desc} target={item.target ?? item.schema} />,
  global_topic: ({ item }) => <LinkResultRow title={item.highlight_name} line={item.desc} target={item.schema} />,
  score: () => <ScoreRow />,
  text: row => <CardRow {...row} />,
  img: row => <CardRow {...row} />,
  text_big_btn: row => <CardRow {...row} />,
  custom_adcard_zp: row => <CardRow {...row} />,
  recomment_contact_header: ({ item, index }) => (
    <ContactEndRow index={index} has_contact={item.has_contact} title={item.text} />
  ),
  recomment_job_header: ({ item }) => <ContactRecLine header text={item.text || '推荐职位'} />,
}

/** The `renderItem` of every list of results. */
export function drawResult({ item: { data }, index }: { item: SearchResultEntry; index: number }) {
  // A feed gives undefined and an unknown kind gives null, so a caller that draws feeds itself can
  // tell the two apart.
  if (data.comp_card_type === 'feed') return undefined
  // TypeScript cannot see that the function and the record belong together, hence the cast. They
  // do, because the same `comp_card_type` picks both; whoever changes the lookup must keep that.
  const draw = (resultCards as Partial<Record<ResultKind, unknown>>)[data.comp_card_type] as
    | Draw<ResultKind>
    | undefined
  return draw?.({ item: data, index }) ?? null
}
