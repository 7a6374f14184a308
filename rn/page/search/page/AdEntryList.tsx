/*
 * Lists advertised companies and organisations as company cards and opens the fitting page on a
 * tap. Without source data it renders nothing.
 */
import { KTFlatList } from '@/components/list/KTFlatList'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { CompanyCard } from '@/page/company/CompanyCard'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'

interface AdEntry extends CompanyCardRecord {
  /** It is an organisation, whose page the entry names. */
  org_id?: number | string
  target?: string
}

interface Props {
  sourceData?: { ads?: readonly AdEntry[] }
}

/** Companies and organisations beside the jobs that were found. */
export const AdEntryList = ({ sourceData }: Props) =>
  sourceData ? <KTFlatList data={sourceData.ads} keyExtractor={keyOf} renderItem={drawEntry} /> : null

/**
 * The place stands in for a missing `webcid`; otherwise such entries would share the key
 * "undefined".
 */
const keyOf = ({ webcid }: AdEntry, place: number) => String(webcid ?? place)
const drawEntry = ({ item }: { item: AdEntry }) => <AdEntryCard entry={item} />

function AdEntryCard({ entry }: { entry: AdEntry }) {
  const page = usePageContext()
  // These three make the bottom line, and missing ones leave no stray dot: an industry and people
  // without a stage give "industry · people".
  const { webcid, org_id, target, stage, people, industry } = entry
  const open = () => {
    // An organisation wins even when the entry has a `webcid` too. With neither, a tap does
    // nothing.
    if (org_id) openSchema(page, target)
    else if (webcid) openCompany({ webcid: String(webcid) })
  }
  return (
    <CompanyCard
      company={entry}
      bottomText={[industry, stage, people].filter(Boolean).join(' · ')}
      clickCompanyCallback={open}
    />
  )
}
