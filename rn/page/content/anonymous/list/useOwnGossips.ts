import { type RefObject, useState } from 'react'
import type { FlatList } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import type { GossipMainListStore } from '@/page/content/anonymous/list/GossipMainListStore'
import { showTop } from '@/page/content/feed/list/queue/AddedPosts'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import { RandomNicknameNotice } from '@/page/content/gossip/open/RandomNicknameNotice'
import type { PublishQueueName } from '@/page/content/publish/publishListeners'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Posts for everybody, also those that come as they were composed. */
const gossipQueues: readonly PublishQueueName[] = [
  [publishTargets.GossipPublishContainer, publishTargets.GossipPublishTarget],
  [publishTargets.GossipPublishContainer, publishTargets.ComposedPublishTarget],
]

const realName = 6

/** After a post that has changed its state, the member may be led to a nickname, or learn the one that they have got. */
export function tellNickname(react_id: string, post: Gossip, publishForbidden: boolean | number) {
  const { author_info: { username_type, name } = {}, show_update_uniqname_guide, make_rand_nickname } = post
  const mayRename = Boolean(username_type) && username_type !== realName && Boolean(show_update_uniqname_guide)
  const isRefused = publishForbidden && post.local_task_status === PublishTaskStatus.FAILED
  if (mayRename || isRefused) openUniqNicknameGuidePage(react_id, { from: 'gossip_main_list', fr: 1 })
  else if (make_rand_nickname) RandomNicknameNotice.show({ react_id, newName: name })
}

interface Options {
  store: GossipMainListStore
  scrollViewRef: RefObject<FlatList<FeedItem> | null>
}

/** Shows what the member writes in the list of anonymous posts, from the queue to the list. */
export function useOwnGossips({ store, scrollViewRef }: Options) {
  const { react_id } = usePageContext()
  const tell = ([post]: readonly PublishTask[]) =>
    post && tellNickname(react_id, post as Gossip, store.publishForbidden)
  const [own] = useState(() => {
    const change = ([post]: readonly PublishTask[] = []) => post && store.changePublishGossipStatus(post)
    return {
      onPublishTaskAdd({ feeds = [] }: { feeds?: readonly FeedItem[] }) {
        for (const post of feeds.toReversed()) store.addPublishGossip(post)
        // The list has drawn it by then.
        setTimeout(() => showTop(scrollViewRef), 250)
      },
      onPublishTaskChange: change,
      onPublishTaskSuccess: change,
      onPublishTaskDelete: store.onPublishTaskDelete,
    }
  })
  usePublishQueue({
    store: own,
    queues: gossipQueues,
    onSuccess(posts) {
      if (isSameId(store.list[0]?.hash, posts[0]?.hash)) store.keepOwnPost()
      tell(posts)
    },
    onFail: tell,
  })
}
