/*
 * Shows recommended friends, each with an add button of their own, and under the list one button
 * that adds everybody still waiting. The store loads the rows once the page is mounted and keeps
 * them, while rowsOfFriends picks those that are shown. Adding one friend goes through the card,
 * whose callback marks the row in the store and so lowers the number on the button below. Adding
 * all goes through the store and then leaves the page with a message.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { KTFlatList } from '@/components/list/KTFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AddToCircleCard } from '@/page/network/circle/AddToCircleCard'
import type { CircleRow } from '@/page/network/circle/friendCircle'
import { NETWORK_LIST_FOOT_TYPE, RecommendAcquaintStore } from '@/page/network/circle/RecommendAcquaintStore'
import { followContactRows } from '@/page/network/followContacts'
import { getNetworkListFooterView } from '@/page/network/list/networkListFooter'
import { rowsOfFriends } from '@/page/network/relations'

const route = record({ action_from: words })

/**
 * The safe margin is added to the 12 at the bottom, so that the button keeps clear of the lower
 * edge of the screen.
 */
const { Tip, Actions } = makeParts(tokens => ({
  Tip: text({ paddingHorizontal: 16, paddingVertical: 12, fontSize: 14, color: tokens['common-secondary'] }),
  Actions: view({
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 12 + getSafeBottomMargin(),
    backgroundColor: tokens['bg-card'],
  }),
}))

const from = 'network_acquaint_recommend'
const keyOf = ({ card }: CircleRow) => String(card.id)

/** Fills the friend circle of a member who has none yet. */
const RecommendAcquaintPage = observer(function RecommendAcquaintPage() {
  const { auth_info, react_id, req } = usePageContext()
  const { action_from = '' } = useRoute(route)
  // The caller's fields are spread last and win over the common ones of the same name.
  const pingAcquaintPage = useEffectEvent((event_name: string, fields?: object) => {
    if (!event_name) return
    ping({ event_name, req, action_from, page_version: '2.0', ...fields })
  })
  // The initializer runs for the first render only, so one store with its rows lasts as long as
  // the page.
  const [store] = useState(
    () => new RecommendAcquaintStore(fields => pingAcquaintPage('network_acquaint_recommend_page', fields)),
  )
  const { recommendList, batchAddEnableNumber, showFoot, loadRecommendAcquaintances } = store
  const friends = rowsOfFriends(recommendList, ({ card }) => card)
  // The store sets its foot by the rows that were loaded, not by those shown. With 3 rows loaded
  // and none left by rowsOfFriends its foot is NOTSHOW, and the page would be blank without this.
  const hasLostAll = recommendList.length > 0 && friends.length === 0
  // The list is read from the store at each call, so apply meets the rows of that moment and not
  // those of the first render.
  useEffect(() => {
    store.loadRecommendAcquaintances()
    return followContactRows(apply => apply(store.recommendList))
  }, [store])

  // A change that fails throws before goBack, which leaves the page open for another try. The
  // number in the message comes from what addAll has sent.
  const { isSending, send } = useSending(async () => {
    pingAcquaintPage('network_acquaint_recommend_page', { action: 'add_all', count: batchAddEnableNumber })
    const added = await store.addAll()
    goBack(react_id, 0, `已添加 ${added} 位好友`)
  })

  // The position in the pingback counts the friends shown, which can differ from the place in the
  // store's list.
  const renderFriend = useCallback(
    ({ item, index }: { item: CircleRow; index: number }) => (
      <AddToCircleCard
        contact={item.card}
        hasAdd={item.hasAdd}
        from={from}
        pingback={{ position: index, fr2: from }}
        pingHandler={pingAcquaintPage}
        addCallback={store.addCallback}
      />
    ),
    [store],
  )
  return (
    <Page pageTitle="添加到好友圈">
      <KTFlatList
        data={friends}
        keyExtractor={keyOf}
        renderItem={renderFriend}
        ListHeaderComponent={friends.length > 0 ? <Tip>这些好友的动态，你可能最想看</Tip> : null}
        ListFooterComponent={getNetworkListFooterView({
          footType: hasLostAll ? NETWORK_LIST_FOOT_TYPE.EMPTY : showFoot,
          auth_info,
          loadData: loadRecommendAcquaintances,
          errorText: store.errorText,
          emptyText: '暂无可添加的好友',
        })}
      />
      {batchAddEnableNumber > 0 ? (
        <Actions>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={send}>
            {`一键添加 ${batchAddEnableNumber} 位好友`}
          </Button>
        </Actions>
      ) : null}
    </Page>
  )
})

export default RecommendAcquaintPage
