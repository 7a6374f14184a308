/*
 * Shows the pending requests as a title row that leads to the full list, with one card beneath it.
 * The store's fetchStatus picks between a loading view, an error view with a retry and the
 * content. Answering the card calls the store's toggleListToNext, which takes the request out of
 * list, so the next one moves up to list[0] and into the card. When nobody is left, the friend
 * accepted last can stand there instead, with buttons of its own.
 */
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { RequestErrorView } from '@/components/empty/RequestErrorView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Settling } from '@/components/touch/Settling'
import type { UserV3 } from '@/core/member/UserV3'
import { useArrival } from '@/page/network/module/ArriveTogether'
import ModuleTitleRow from '@/page/network/module/ModuleTitleRow'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import { openTaskListSinglePage } from '@/page/network/open/networkOpeners'
import { FriendMessageContent } from '@/page/network/request/FriendMessageContent'
import { type FriendRequestTask, isKind } from '@/page/network/request/FriendRequestTask'
import { InfluenceBar } from '@/page/network/request/InfluenceBar'
import { PendingSubtitle } from '@/page/network/request/PendingSubtitle'
import type { PendingTasksStore } from '@/page/network/request/PendingTasksStore'
import PlaceholderFriendTasks from '@/page/network/request/PlaceholderFriendTasks'
import { getTopTip } from '@/page/network/request/pendingTexts'
import { openTaskChat, openUserDetailPage } from '@/page/network/request/taskOpeners'

interface Props {
  store: PendingTasksStore
  myInfo?: UserV3
  isUIV7?: boolean
  isNewLightspots?: boolean
  hasPlaceholder?: boolean
  tinder_message_operate_test?: unknown
}

const { ModuleBlock } = V7ModuleParts
const block = { padding: 16 }
const loader = { height: 120, marginTop: 12 }
const card = { marginTop: 12 }
const title = '待处理请求'

/** The title of the requests, and the first of them. */
export const PendingTasksBlock = observer(function PendingTasksBlock({
  store,
  myInfo,
  isUIV7,
  isNewLightspots,
  hasPlaceholder,
  tinder_message_operate_test,
}: Props) {
  const { fetchStatus, list, total } = store
  // A hook, so it has to stay above the early returns: it must run on every render.
  useArrival(fetchStatus === 'loading')
  const testID = isUIV7 ? 'network-v7-pending-module' : undefined
  if (fetchStatus === 'loading') {
    if (hasPlaceholder) return <PlaceholderFriendTasks />
    return (
      <ModuleBlock testID={testID} style={block}>
        <ModuleTitleRow isUIV7={isUIV7} text={title} />
        <View style={loader}>
          <BlockLoader status="loading" />
        </View>
      </ModuleBlock>
    )
  }
  // The store sets this only while no reply has come yet, so a failed reload does not replace
  // requests already on show. The retry sets 'loading' at once, though the request itself waits
  // out the 300 ms debounce.
  if (fetchStatus === 'error') {
    return (
      <ModuleBlock testID={testID} style={block}>
        <ModuleTitleRow isUIV7={isUIV7} text={title} />
        <RequestErrorView isV6Style onPress={store.loadDataChangeFetchStatus} />
      </ModuleBlock>
    )
  }

  // Three requests or fewer give show_recommend 1, four give 0; an unknown total counts as 0 and
  // gives 1.
  const openTaskList = () =>
    openTaskListSinglePage({
      url_params: { show_recommend: Number((total ?? 0) <= 3), rec_taskid: list[0]?.id },
    })
  // A person's page needs an icon_ktid and a request that is neither 'alumni' nor 'profile'. Any
  // other card leads to the full list.
  const cardClickHandler = (task: FriendRequestTask) =>
    task.icon_ktid && !isKind(task, 'alumni', 'profile') ? openUserDetailPage(task) : openTaskList()

  // The store may still hold this item after a reload has brought new requests. Checking total
  // lets those go first.
  const accepted = total === 0 ? store.lastApprovalItem : null
  // The list can run empty before total does: with 3 of 5 requests loaded and answered, total is 2
  // and no card is drawn until more arrive.
  const task = total === 0 ? accepted : list[0]
  // On the last answer the store sets influenceCount to 0 and keeps the sum in
  // lastApprovalInfluenceCount. With 0.2 earned before and 0.1 now, they hold 0 and 0.3.
  const influence = accepted ? store.lastApprovalInfluenceCount : store.influenceCount
  // The last reply as it came, so requests answered since are still counted. It is not observable:
  // a new one is seen here because the store replaces list along with it.
  const { requests } = store.reply
  return (
    <ModuleBlock testID={testID} style={block}>
      <ModuleTitleRow isUIV7={isUIV7} text={isNewLightspots ? '新的好友' : title} onPress={openTaskList}>
        <Subtitle store={store} isUIV7={isUIV7} onPress={openTaskList} />
      </ModuleTitleRow>
      {store.showInflunceCount && influence > 0 ? <InfluenceBar count={influence} /> : null}
      {task ? (
        <View style={card}>
          <Settling after={task.id}>
            <FriendMessageContent
              listItem={task}
              myInfo={myInfo}
              toggleListToNext={store.toggleListToNext}
              onCardClick={cardClickHandler}
              showArrowTips={store.showArrowTips && isKind(task, 'friend')}
              isNewLightspots={isNewLightspots}
              pendingHighlightGroup={store.pendingHighlightGroup}
              highlightOperateActions={
                accepted
                  ? {
                      secondary: { text: '查看资料', onPress: () => cardClickHandler(accepted) },
                      primary: { text: '发消息', onPress: () => openTaskChat(accepted) },
                    }
                  : undefined
              }
              listLength={requests?.length}
              taskIds={requests?.map(({ id }) => id).join(',')}
              visits={store.visits}
              tinder_message_operate_test={tinder_message_operate_test}
            />
          </Settling>
        </View>
      ) : null}
    </ModuleBlock>
  )
})

/** By itself: a new badge draws no card. */
const Subtitle = observer(function Subtitle({
  store: { redNum, total },
  isUIV7,
  onPress,
}: Pick<Props, 'store' | 'isUIV7'> & { onPress: () => void }) {
  return (
    <PendingSubtitle text={getTopTip({ redNum, total, isUIV7 })} redNum={redNum} isUIV7={isUIV7} onPress={onPress} />
  )
})
