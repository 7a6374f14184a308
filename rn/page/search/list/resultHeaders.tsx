/*
 * Picks the bar that narrows a list of results by the type of the list. Types that can only be
 * ordered share one sort header, a few have a bar of their own, and the rest get nothing. Changes
 * go out through `onQueryChange`; the company bar also reports its first query through
 * `onQueryInit`.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CompanySearchFilterBar } from '@/page/search/company/CompanySearchFilterBar'
import { FeedHeader } from '@/page/search/list/FeedHeader'
import { JobHeader } from '@/page/search/list/JobHeader'
import type { ResultHeaderProps } from '@/page/search/list/ResultHeaderProps'
import { SortHeader } from '@/page/search/list/SortHeader'
import type { ResultType } from '@/page/search/request/searchRecords'

interface Props extends ResultHeaderProps {
  ptype: ResultType
  sid: string
  searchText: string
  /** The source word of the page. */
  frm?: string
  /** What its filters begin with. */
  onQueryInit: (query: object) => void
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/** Have an order alone. */
const SORT_HEADER_LIST: readonly ResultType[] = ['gossip', 'qa', 'article']

/**
 * As the React key, a new `headerKey` mounts the header afresh and drops the state it held.
 */
const sorted = ({ headerKey, onQueryChange }: Props) => (
  <SortHeader key={headerKey} headerKey={headerKey} onQueryChange={onQueryChange} />
)

const headers: Partial<Record<ResultType, (props: Props) => ReactNode>> = {
  feed: ({ headerKey, onQueryChange }) => <FeedHeader headerKey={headerKey} onQueryChange={onQueryChange} />,
  // The default for `frm` stands in only when it is undefined; an empty word is passed on.
  company_account: ({ frm = 'detail_company_account', onQueryInit, onQueryChange, headerKey, sid, searchText }) => (
    <CompanySearchFilterBar {...{ headerKey, sid, searchText, frm }} onInit={onQueryInit} onChange={onQueryChange} />
  ),
  job: ({ headerKey, onQueryChange }) => <JobHeader headerKey={headerKey} onQueryChange={onQueryChange} />,
}

/** What narrows the results of a type. Some have nothing. */
export function ResultHeader(props: Props) {
  // "qa" gets the sort header, "job" its own bar, and "contact" neither, so no empty coloured
  // strip is left above its results.
  const header = SORT_HEADER_LIST.includes(props.ptype) ? sorted(props) : headers[props.ptype]?.(props)
  return header ? <Row>{header}</Row> : null
}
