/*
 * Renders one tab of the friend circle manager as a searchable, paged list of people.
 * useCircleRows supplies the tab's own rows, the search results and the callbacks by which a card
 * reports a change. The rows carry hasAdd and hasClickNotCare, so a friend who was moved can stay
 * in place with a changed button. The tab decides which card is drawn and which channel is
 * reported, and an empty tab shows a view of its own instead of the list.
 */
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { View } from 'react-native'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { EXPOSURE_CHANNEL } from '@/core/tracking/pingback'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AddToCircleCard } from '@/page/network/circle/AddToCircleCard'
import type { CirclePing } from '@/page/network/circle/circlePings'
import type { CircleRow } from '@/page/network/circle/friendCircle'
import { AcquaintFriendManageTab } from '@/page/network/circle/manageTabs'
import { NoAcquaintEmptyView } from '@/page/network/circle/NoAcquaintEmptyView'
import { RemoveFromCircleCard } from '@/page/network/circle/RemoveFromCircleCard'
import { useCircleRows } from '@/page/network/circle/useCircleRows'

interface Props {
  tab: AcquaintFriendManageTab
  /** In the tab bar around. */
  tabLabel?: string
  showSearch?: boolean
  /**
   * Stands above the rows, but only while the tab has rows and no search is on.
   */
  headerTip?: string
  /** Shows another tab. */
  swithToIndex?: (index: number) => void
}

const { Frame, Tip } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Tip: text({
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 4,
    fontSize: 15,
    lineHeight: 21,
    color: tokens['common-secondary'],
  }),
}))

/** What says that the rows are on their way, or have failed, stands so much above the middle. */
const raised = { paddingBottom: 2 * 70 }

/**
 * A card gets this channel twice: as from, and as fr2 in its pingback.
 */
const channels = {
  [AcquaintFriendManageTab.Other]: EXPOSURE_CHANNEL.NETWORK_ACQUAINT_MANAGE_OTHER_TAB,
  [AcquaintFriendManageTab.Acquaint]: EXPOSURE_CHANNEL.NETWORK_ACQUAINT_MANAGE_ACQUAINT_TAB,
  [AcquaintFriendManageTab.NotCare]: EXPOSURE_CHANNEL.NETWORK_ACQUAINT_MANAGE_NOTCARE_TAB,
}

const keyOf = ({ card }: CircleRow) => `manage_${card.rel_id}_${card.id}`

/** One part of the member's friends: those in the circle, those left out, or all others. */
export const AcquaintFriendManageList = observer(function AcquaintFriendManageList({
  tab,
  showSearch,
  headerTip,
  swithToIndex,
}: Props) {
  const { req, react_id } = usePageContext()
  // typed is what stands in the field, keyword what the search runs on. The first decides whether
  // the field stays, the second whose rows are shown.
  const { text: typed, type, keyword } = useKeyword()
  // Page and tab together make the name, so the tabs of one page stay apart when a card hands it
  // to changeCircle.
  const source = `${react_id}_${tab}`
  // An empty event name sends nothing. The caller's fields are spread last, so one called tab or
  // page_version would replace the value set here.
  const pingHandler: CirclePing = useEffectEvent((event_name: string, fields?: object) => {
    if (event_name) ping({ event_name, req, tab, page_version: '2.0', ...fields })
  })
  const { rows, found, isEmpty, addCallback, notCareCallback } = useCircleRows({ tab, keyword, source, pingHandler })

  const renderContactCard = useCallback(
    ({ item, index }: { item: CircleRow; index: number }) => {
      const { card: contact, hasAdd, hasClickNotCare } = item
      const from = channels[tab]
      const shared = { contact, from, pingback: { position: index, fr2: from }, pingHandler, source, notCareCallback }
      // Somebody in the circle can only be taken out of it, so this tab has its own card, which
      // receives hasClickNotCare as hasRemove. The other two tabs share the adding card, and only
      // Other offers 不关注 beside it.
      if (tab === AcquaintFriendManageTab.Acquaint) {
        return <RemoveFromCircleCard {...shared} hasRemove={hasClickNotCare} />
      }
      return (
        <AddToCircleCard
          {...shared}
          hasAdd={hasAdd}
          addCallback={addCallback}
          hasClickNotCare={hasClickNotCare}
          showNotCare={tab === AcquaintFriendManageTab.Other}
        />
      )
    },
    [tab, source, addCallback, notCareCallback],
  )

  // While there is text in the field the search view stays, even if isEmpty holds; otherwise the
  // field would vanish under the member's typing.
  if (isEmpty && !typed) {
    return (
      <Frame>
        <NoAcquaintEmptyView tab={tab} swithToIndex={swithToIndex} />
      </Frame>
    )
  }
  // Looks at the tab's own rows and not at the found ones, so a search without a result does not
  // count as an empty tab.
  const hasRows = rows.list.length > 0
  const pages = keyword ? found : rows
  // The host's progress view says so.
  const isSearching = keyword !== '' && found.status === 'loading'
  // During a loading search only the list is left out; the field stays, so typing can go on. The
  // raised padding needs both no rows and no keyword, so the text about an empty search is not
  // moved up.
  return (
    <Frame>
      {showSearch && (hasRows || typed) ? (
        <SearchField value={typed} onChangeText={type} placeholder="输入好友姓名" maxLength={40} />
      ) : null}
      {isSearching ? null : (
        <PagedFlatList
          // Whoever was moved keeps the place: a pull would take them away.
          pages={{ ...pages, refresh: undefined }}
          keyExtractor={keyOf}
          renderItem={renderContactCard}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={headerTip && hasRows && !keyword ? <Tip>{headerTip}</Tip> : <View />}
          contentContainerStyle={hasRows || keyword ? undefined : raised}
          emptyText="没有找到你搜索的结果，换个名字尝试下？"
        />
      )}
    </Frame>
  )
})
