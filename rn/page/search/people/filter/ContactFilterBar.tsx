import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { loadLater } from '@/core/util/loadLater'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import type { ContactSearcher } from '@/page/search/people/filter/ContactSearcher'
import { shownTabs, tabsOf } from '@/page/search/people/filter/contactTabs'

export interface ContactFilterBarProps {
  filter: ContactFilter
  onChange: (filter: ContactFilter) => void
  /** An active member: has other tabs, and may use the panel. */
  isMember?: boolean
  /** Names another table of tabs: "legacy" or "ab". */
  table?: string
  /** What is searched for. */
  keyword?: string
  /** What the answer has said of the member. */
  searcher?: Partial<ContactSearcher>
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

const ContactFilterPopups = loadLater(() => import('@/page/search/people/filter/ContactFilterPopups'))

/** The tabs of filters over a list of people, and their panel. */
export function ContactFilterBar({ isMember = false, table, ...props }: ContactFilterBarProps) {
  const tabs = tabsOf(table, isMember)
  const [asked, ask] = useState<string>()
  return (
    <Row>
      <FilterTabRow tabs={shownTabs(tabs, props.filter)} onPress={({ value }) => ask(value)} />
      {asked === undefined ? null : (
        <ContactFilterPopups {...props} isMember={isMember} tabs={tabs} asked={asked} onClose={() => ask('')} />
      )}
    </Row>
  )
}
