import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import type { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { gossipItemRemoved, gossipRemoved } from '@/page/content/gossip/actions/gossipEvents'
import { getPublishTaskList } from '@/page/content/publish/queue/getPublishTaskList'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { addFeedPublishListener, formatTasks, mainQueues } from '@/page/content/publish/queue/publishListeners'

interface Options {
  store: Pick<
    PublishTaskListStore,
    'onPublishTaskAdd' | 'onPublishTaskChange' | 'onPublishTaskDelete' | 'onPublishTaskSuccess'
  > &
    // A list without anonymous posts has nothing to remove.
    Partial<Pick<PublishTaskListStore, 'removeGossip'>>
  scrollViewRef?: AddedPosts['scrollViewRef']
  /** Where the posts of the page go. Without either, it shows what is posted to the home feed. */
  postPubTarget?: string
  templatePubTarget?: string
  /** A post is online. The store has it already. */
  onSuccess?: (posts: readonly PublishTask[]) => void
}

/** Shows in a list what the member posts to it: what is on its way or has failed already, and each step from now on. */
export function usePublishQueue({ store, scrollViewRef, postPubTarget, templatePubTarget, onSuccess }: Options) {
  const add = useEffectEvent((feeds: readonly PublishTask[]) => store.onPublishTaskAdd({ feeds, scrollViewRef }))
  const succeed = useEffectEvent((posts: readonly PublishTask[]) => {
    store.onPublishTaskSuccess(posts)
    onSuccess?.(posts)
  })

  useEffect(() => {
    // A page's own target is new with each page: nothing can wait there.
    const queues = postPubTarget || templatePubTarget ? [] : mainQueues
    let reading: Promise<void> | undefined = Promise.all(
      queues.map(([container, target]) =>
        getPublishTaskList(container, target, tasks =>
          store.onPublishTaskAdd({ feeds: tasks.flatMap(task => formatTasks([task])) }),
        ),
      ),
    ).then(() => {
      reading = undefined
    })
    // What is told meanwhile may concern a post that only comes with the answer: it counts then too.
    const nowAndThen = (take: typeof add) => (posts: readonly PublishTask[]) => {
      take(posts)
      reading?.then(() => take(posts))
    }
    const listener = addFeedPublishListener({
      config: { postPubTarget, templatePubTarget },
      onTaskAdd: posts => add(posts),
      onTaskDelete: nowAndThen(store.onPublishTaskDelete),
      onTaskProgressChange: nowAndThen(store.onPublishTaskChange),
      onTaskFail: nowAndThen(store.onPublishTaskChange),
      onTaskSuccess: posts => succeed(posts),
    })
    const { removeGossip } = store
    if (!removeGossip) return listener.remove
    return hearAll(listener.remove, gossipRemoved.hear(removeGossip), gossipItemRemoved.hear(removeGossip))
  }, [store, postPubTarget, templatePubTarget])
}
