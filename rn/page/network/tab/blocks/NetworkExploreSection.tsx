/*
 * Combines two sources, the people to discover and the key persons of companies, in one block.
 * With key person cards it shows a header of two tabs and the list of the selected one; without
 * them it shows a plain title and the people to discover. Nothing is chosen until both sources
 * have answered, so the header doesn't change its form midway.
 */
import { useState } from 'react'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useAppState } from '@/core/page/useAppState'
import { CompanyKPTabHeader, type KPTab } from '@/page/network/keyPerson/CompanyKPTabHeader'
import { getCompanyKPEntrySchema } from '@/page/network/keyPerson/companyKpApi'
import { KeyPersonRow } from '@/page/network/keyPerson/KeyPersonRow'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { ExploreEntryList } from '@/page/network/tab/blocks/ExploreEntryList'
import { FindNewFriendsHeader } from '@/page/network/tab/blocks/FindNewFriendsHeader'
import { useCompanyKPEntry, useNetworkExploreTab } from '@/page/network/tab/blocks/useNetworkExploreTab'

const { ModuleBlock } = V7ModuleParts
const room = { paddingBottom: 14 }

/** Whom the member may discover: those who decide in companies, where there are such, and all others. */
export function NetworkExploreSection() {
  const page = usePageContext()
  // The defaults let the rest read total and data before any reply, as 0 and an empty list.
  const { init, info: { total = 0, data = [] } = {}, loadData } = useNetworkExploreTab()
  const { init: isEntryKnown, info: entry, loadData: loadEntry } = useCompanyKPEntry()
  // Starts with the key persons. The choice matters only while there are cards: without them the
  // other list is drawn whatever is selected here.
  const [tab, setTab] = useState<KPTab>('company_kp')
  // Both sources are loaded again on a return to the foreground, since either may change which
  // header is due.
  useAppState({
    onForeground() {
      loadData()
      loadEntry()
    },
  })
  const isReady = init && isEntryKnown
  useArrival(!isReady)
  // An empty block holds the place while waiting, where other blocks of the tab return null or a
  // placeholder.
  if (!isReady) return <ModuleBlock />

  // A missing entry counts as one without cards and leads to the plain title.
  const { cards = [] } = entry ?? {}
  return (
    <ModuleBlock style={room}>
      {cards.length > 0 ? (
        <CompanyKPTabHeader
          entry={entry}
          discover={{ avatar: data[0]?.avatars?.[0], text: total > 0 ? `${total}位职场新朋友` : undefined }}
          selected={tab}
          onSelectCompanyKP={() => setTab('company_kp')}
          onSelectDiscover={() => setTab('discover')}
          onPressCompanyKPBadge={() => openSchemaThrottle(page, getCompanyKPEntrySchema(entry))}
          onPressDiscoverBadge={() => openSchemaThrottle(page, screenRoute('NetworkTagList', { from: 'friend' }))}
        />
      ) : (
        <FindNewFriendsHeader total={total} />
      )}
      {cards.length > 0 && tab === 'company_kp' ? <KeyPersonRow cards={cards} /> : <ExploreEntryList data={data} />}
    </ModuleBlock>
  )
}
