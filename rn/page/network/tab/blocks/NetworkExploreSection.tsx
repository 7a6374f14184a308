import { useAppState } from '@/core/page/useAppState'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { ExploreEntryList } from '@/page/network/tab/blocks/ExploreEntryList'
import { FindNewFriendsHeader } from '@/page/network/tab/blocks/FindNewFriendsHeader'
import { useNetworkExploreTab } from '@/page/network/tab/blocks/useNetworkExploreTab'

const { ModuleBlock } = V7ModuleParts
const room = { paddingBottom: 14 }

/** Whom the member may discover. It is asked anew at each return to the page. */
export function NetworkExploreSection() {
  const { init, info: { total = 0, data = [] } = {}, loadData } = useNetworkExploreTab()
  useAppState({ onForeground: loadData })
  useArrival(!init)
  return (
    <ModuleBlock style={init && room}>
      {init ? (
        <>
          <FindNewFriendsHeader total={total} />
          <ExploreEntryList data={data} />
        </>
      ) : null}
    </ModuleBlock>
  )
}
