/*
 * Shows a row of counted entries from the server's configuration, with a tip for the special
 * attention entry and a row of friends to talk to beneath it. The entries decide whether anything
 * is shown, while the tip and the friends are additions that may be absent. A tap goes through
 * open, which picks the destination from the entry's url or, failing that, from its type.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useHintTurn } from '@/core/page/useHintTurn'
import { useAttentionTip } from '@/page/network/attention/useAttentionTip'
import {
  type FriendManageEntry,
  SP_ATTENTION_ENTRANCE_TIP,
  useFetchFreindInteraction,
  useFetchFriendManageConfig,
  useFetchShowSPAttentionTip,
} from '@/page/network/data/networkData'
import { FriendManageCountItem } from '@/page/network/manage/FriendManageCountItem'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { PlaceholderFriendManage } from '@/page/network/module/placeholders'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { openSentListSinglePage } from '@/page/network/open/networkOpeners'
import { AttentionEntranceTip } from '@/page/network/tab/blocks/AttentionEntranceTip'
import { FriendInteractionRow } from '@/page/network/tab/blocks/FriendInteractionRow'

const { ModuleBlock } = V7ModuleParts
const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row' }) }))

/**
 * Used three times: as a key in screens, to find the entry that the tip belongs to, and to close
 * the tip when that entry is tapped.
 */
const attention = 'special_attention'

/** Where a number leads that comes without an address. */
const screens: Record<string, string> = {
  all_friends: 'FriendsPage',
  collect: 'CollectedConnectionsPage',
  [attention]: 'SpecialAttentionPage',
}

/** How many friends the member has, and other numbers of the kind, each with the way to whom it counts. */
export function FriendManageBlock() {
  const page = usePageContext()
  const { data: entries } = useFetchFriendManageConfig()
  const { data: friends = [], isLoading } = useFetchFreindInteraction()
  const tip = useAttentionTip(SP_ATTENTION_ENTRANCE_TIP, useFetchShowSPAttentionTip())
  // Stays -1 while the entries are loading or when none has this type. The tip needs the place as
  // well as the count, for example place 2 of 4.
  const attentionPlace = entries?.findIndex(({ type }) => type === attention) ?? -1
  // The tip asks for its turn just when it has an entry to belong to, so a missing entry doesn't
  // take up a turn.
  const isTipShown = useHintTurn(tip.isShown && attentionPlace >= 0)
  // Waits for all three requests, although the entries alone are enough to replace the placeholder
  // below.
  useArrival(entries === undefined || isLoading || tip.isLoading)
  // Undefined entries mean no answer yet and give the placeholder; an empty list is an answer and
  // hides the block, friends included.
  if (!entries) return <PlaceholderFriendManage />
  if (entries.length === 0) return null

  // The entry's own url comes first, then the list of sent requests, then the screens table. A
  // type found in none of them does nothing.
  const open = ({ type = '', url }: FriendManageEntry) => {
    // Going to the entry closes its tip too, just as the tip's own onClose does.
    if (type === attention) tip.close()
    if (url) openSchemaThrottle(page, url)
    else if (type === 'recent_request_friends') openSentListSinglePage()
    else if (Object.hasOwn(screens, type)) openSchemaThrottle(page, screenRoute(screens[type] ?? ''))
  }
  return (
    <ModuleBlock>
      <Row>
        {entries.map((entry, place) => (
          <FriendManageCountItem
            key={entry.type ?? place}
            {...entry}
            last={place === entries.length - 1}
            onPress={() => open(entry)}
          />
        ))}
      </Row>
      {isTipShown ? <AttentionEntranceTip place={attentionPlace} count={entries.length} onClose={tip.close} /> : null}
      {friends.length > 0 ? <FriendInteractionRow friends={friends} /> : null}
    </ModuleBlock>
  )
}
