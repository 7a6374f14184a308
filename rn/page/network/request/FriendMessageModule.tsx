import { useEffect, useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getABTest } from '@/core/storage/hostConfig'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTabRefresh } from '@/page/network/module/TabRefreshContext'
import { PendingTasksBlock } from '@/page/network/request/PendingTasksBlock'
import { PendingTasksStore } from '@/page/network/request/PendingTasksStore'
import { buildPendingTaskRequestParams } from '@/page/network/request/taskRequests'

const route = record({ pending_push_scene: text, rec_taskid: text })

interface Props {
  /** The member's own record. */
  myInfo?: UserV3
  /** Has the host tell its badges anew. */
  loadRedNum: () => void
  /** Takes what the tab has to hand its broadcasts to. */
  getInstance?: (module: Pick<PendingTasksStore, 'boradcastCallback'>) => void
  cardScene?: string
  isUIV7?: boolean
  isNewLightspots?: boolean
  /** The shape of the block stands there while it loads. */
  inNetworkLcpAb?: boolean
}

/** The experiment on how one request makes room for the next. */
const fading = 'tinder_message_operate_test'

/** The block of the network tab with the requests that wait for the member. */
export function FriendMessageModule({
  myInfo,
  loadRedNum,
  getInstance,
  cardScene,
  isUIV7,
  isNewLightspots,
  inNetworkLcpAb,
}: Props) {
  const { req, auth_info: authInfo } = usePageContext()
  const getOptions = useEffectEvent(() => {
    const { pending_push_scene, rec_taskid } = readRoute(req, route)
    const pendingPushParams = { pending_push_scene, rec_taskid }
    return { req, loadRedNum, query: buildPendingTaskRequestParams({ authInfo, cardScene, pendingPushParams }) }
  })
  const [store] = useState(() => new PendingTasksStore(getOptions))
  const [group, setGroup] = useState<unknown>()
  const introduce = useEffectEvent(() => getInstance?.(store))
  useTabRefresh(() => store.loadData('toNetworkTabPage'))
  useEffect(() => {
    introduce()
    getABTest(fading).then(setGroup)
    return store.open()
  }, [store])

  return (
    <PendingTasksBlock
      store={store}
      myInfo={myInfo}
      isUIV7={isUIV7}
      isNewLightspots={isNewLightspots}
      hasPlaceholder={inNetworkLcpAb}
      tinder_message_operate_test={group}
    />
  )
}
