/*
 * Shows the two visit lists behind a switch, and gives the first one its head, its cover and its
 * membership button. The active index and the stores come from the parent; membership, the
 * experiment's group and the blocks are read from the first store and decide what surrounds its
 * list. The second list is a plain one, mounted when its tab is first active.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { BottomGradientButtonBar } from '@/components/button/BottomGradientButtonBar'
import { useBroadcast } from '@/core/events/useBroadcast'
import { loadLater } from '@/core/util/loadLater'
import { settingsChanged } from '@/page/person/settings/settingsChanged'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'
import { VisitListHead } from '@/page/profile/visit/VisitListHead'
import { VisitorList } from '@/page/profile/visit/VisitorList'
import { experimentLayout, isMember } from '@/page/profile/visit/visitorRules'
import { MatchSwitch } from '@/styles/fragment/MatchSwitch'

/** It brings along all that sells a membership. */
const InvisibleVisitorBanner = loadLater(async () => ({
  default: (await import('@/page/profile/visit/InvisibleVisitorBanner')).InvisibleVisitorBanner,
}))

/** Who has looked at the viewer, with what a membership would show. */
const Visitors = observer(function Visitors({ store }: { store: VisitHistoryStore }) {
  const openNode = useOpenNode()
  const { blocks, unlocks, docs } = store
  const hasAccess = isMember(store.mycard)
  // Only an exact 1 counts as invisible, and membership overrules it: a member with the setting at
  // 1 still sees the list.
  const isInvisible = blocks.my_invisible?.anonymous_visit === 1 && !hasAccess
  // The broadcast may be about other settings, so the list is fetched again only when this one is
  // part of the change; a value of 0 counts too.
  useBroadcast(settingsChanged, ({ anonymous_visit }) => {
    if (anonymous_visit !== undefined) store.pages.refresh()
  })

  const { showFixedButton, fixedButtonVariant } = experimentLayout(unlocks.experimentGroup, !hasAccess)
  // Without unlock info this is 0, which leads to the general title below. With 3 left in the
  // unlock variant the title reads 还可解锁3位.
  const { equity_left = 0 } = unlocks.visitorUnlockInfo ?? {}
  const isUnlocking = fixedButtonVariant === 'visitor_unlock'
  // An empty or covered list gets no button, and then no bottom padding either: both hang on this
  // one value.
  const hasButton = showFixedButton && docs.length > 0 && !isInvisible
  return (
    <View style={styles.whole}>
      <VisitorList
        store={store}
        cover={isInvisible ? <InvisibleVisitorBanner /> : undefined}
        header={store.init ? <VisitListHead store={store} /> : undefined}
        emptyText="还没有人看过你"
        style={hasButton ? styles.aboveButton : undefined}
      />
      {hasButton ? (
        <BottomGradientButtonBar
          title={isUnlocking && equity_left > 0 ? `还可解锁${equity_left}位，开通会员看全部` : '开通会员，查看全部访客'}
          onPress={() => openNode('uh_memlist', { fr: isUnlocking ? 'visitor_history_lock' : 'visit_history_button' })}
        />
      ) : null}
    </View>
  )
})

interface Props {
  active_index: number
  tab_state_map: Record<number, VisitHistoryStore>
}

/** The list of the active tab. The other one stays as it is, once it has loaded. */
export const VisitTabList = observer(function VisitTabList({ active_index, tab_state_map }: Props) {
  // Key 0 holds those who came to the viewer, key 1 those whom the viewer visited; a store may be
  // absent, and its list is then not mounted.
  const { 0: came, 1: visited } = tab_state_map
  const isSecond = active_index === 1
  return (
    <MatchSwitch match={!isSecond}>
      {came ? <Visitors store={came} /> : null}
      {visited && (isSecond || visited.init) ? <VisitorList store={visited} emptyText="你还没有看过别人" /> : null}
    </MatchSwitch>
  )
})

const styles = StyleSheet.create({ whole: { flex: 1 }, aboveButton: { paddingBottom: 90 } })
