/*
 * Shows the publish queue in two ways. `OwnTasks` runs a real `MyPublishTaskStore`: its buttons
 * open the editor for a target, and the list follows what the queue then tells. The other state
 * hands fixed tasks straight to `FeedList` without a store, so each look can be seen at rest.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { usePageContext } from '@/core/page/PageContext'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { MyPublishTaskStore } from '@/page/content/feed/list/queue/MyPublishTaskStore'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

/**
 * The key becomes both the button's label and the editor's title, so 动态 gives 发动态. The value
 * decides which queue the post goes into.
 */
const ways = {
  动态: publishTargets.MainPublishTarget,
  匿名: publishTargets.GossipPublishTarget,
  内容: publishTargets.ContentPublishTarget,
}

/** Follows what is written by its buttons. */
const OwnTasks = observer(function OwnTasks() {
  const context = usePageContext()
  // The initializer runs once per mount, so renders share one store and its list.
  const [store] = useState(() => new MyPublishTaskStore())
  useEffect(() => {
    // `getData` marks the reading as under way before it returns, so events heard by the listener
    // added next wait for it. The returned `remove` ends the listening on unmount.
    store.getData()
    return store.addPublishListener().remove
  }, [store])
  return (
    <>
      <View style={{ flexDirection: 'row', gap: 8, padding: 12 }}>
        {Object.entries(ways).map(([name, target]) => (
          <Button
            key={name}
            type="button_s_exact_gray_round"
            onPress={() => openNativePublish(context, 'vornkelto://postpub', { target, title: `发${name}` })}
          >
            {`发${name}`}
          </Button>
        ))}
        <Button type="button_s_exact_gray_round" onPress={store.getData}>
          重新读取
        </Button>
      </View>
      <FeedList
        data={store.list}
        feedCardMap={MainFeedCardMap}
        loaderStatus={store.loaderStatus}
        emptyText="没有正在发布的内容"
        footerText=""
      />
    </>
  )
})

/**
 * Posts carry this inside `style1`, while anonymous ones carry `author_info` and their text at the
 * top level.
 */
const header = { title: '林晚', icon: '/api/pictures/avatar/1001.svg' }
const author_info = { name: '匿名同事', avatar: '/api/pictures/mask/3.svg' }
const config = { my_feed: 1, can_delete: 1, show_action_bar: 1 }

/** One of each kind and state. */
const tasks: PublishTask[] = [
  { hash: '1', config, style1: { header, text: '卡在四成的动态' }, local_task_status: 4, publish_progress: 40 },
  {
    ...{ hash: '2', config, style1: { header, text: '写在模板上的动态' } },
    ...{ local_task_status: 8, publish_error_msg: '网络不稳定，请稍后再试' },
  },
  { hash: '3', is_my_gossip: 1, author_info, text: '还在排队的匿名帖子', local_task_status: 2 },
  {
    ...{ hash: '4', is_my_gossip: 1, author_info, text: '被退回来的匿名帖子' },
    ...{ local_task_status: 8, lcoal_task_error_str_key: '内容里有联系方式，请修改以后再发' },
  },
]

/**
 * The first state depends on what the host has queued, the second on `tasks` alone.
 */
export default {
  name: 'MyPublishTaskStore',
  states: {
    正在发布: onStage(<OwnTasks />, 420),
    每一种: onStage(<FeedList data={tasks} feedCardMap={MainFeedCardMap} footerText="" />, 720),
  },
} satisfies Samples
