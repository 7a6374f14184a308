import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import type { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { newSteps } from '@/page/content/publish/newSteps'
import {
  addFeedPublishListener,
  formatTasks,
  mainQueues,
  type PublishQueueName,
} from '@/page/content/publish/publishListeners'
import { getPublishTaskList } from '@/page/content/publish/queue/getPublishTaskList'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'

interface Options {
  store: Pick<
    PublishTaskListStore,
    'onPublishTaskAdd' | 'onPublishTaskChange' | 'onPublishTaskDelete' | 'onPublishTaskSuccess'
  > &
    // A list without anonymous posts has nothing to remove.
    Partial<Pick<PublishTaskListStore, 'removeGossip'>>
  scrollViewRef?: AddedPosts['scrollViewRef']
  /** The host's queues from which the list gets its posts, if not those of the home feed. Made outside of the component. */
  queues?: readonly PublishQueueName[]
  /** Where the posts of the page go, if it has a target of its own. */
  postPubTarget?: string
  templatePubTarget?: string
  /** The member has just sent a post off. The store has it already. */
  onAdd?: (posts: readonly PublishTask[]) => void
  /** A post is online. The store has it already. Told once, and so is each failure. */
  onSuccess?: (posts: readonly PublishTask[]) => void
  onFail?: (posts: readonly PublishTask[]) => void
}

/** Shows in a list what the member posts to it: what is on its way or has failed already, and each step from now on. */
export function usePublishQueue({
  store,
  scrollViewRef,
  queues = mainQueues,
  postPubTarget,
  templatePubTarget,
  onAdd,
  onSuccess,
  onFail,
}: Options) {
  const add = useEffectEvent((feeds: readonly PublishTask[]) => {
    store.onPublishTaskAdd({ feeds, scrollViewRef })
    onAdd?.(feeds)
  })
  const tellSuccess = useEffectEvent((posts: readonly PublishTask[]) => onSuccess?.(posts))
  const tellFailure = useEffectEvent((posts: readonly PublishTask[]) => onFail?.(posts))

  useEffect(() => {
    // A page's own target is new with each page: nothing can wait there.
    const known = postPubTarget || templatePubTarget ? [] : queues
    let reading: Promise<void> | undefined = Promise.all(
      known.map(([container, target]) =>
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
    const change = nowAndThen(store.onPublishTaskChange)
    const succeed = nowAndThen(store.onPublishTaskSuccess)
    const isNewStep = newSteps()
    const listener = addFeedPublishListener({
      config: { postPubTarget, templatePubTarget, targets: queues.map(([, target]) => target) },
      onTaskAdd: posts => add(posts),
      onTaskDelete: nowAndThen(store.onPublishTaskDelete),
      onTaskProgressChange(posts) {
        change(posts)
        isNewStep(posts)
      },
      onTaskFail(posts) {
        change(posts)
        if (isNewStep(posts)) tellFailure(posts)
      },
      onTaskSuccess(posts) {
        succeed(posts)
        if (isNewStep(posts)) tellSuccess(posts)
      },
    })
    const { removeGossip } = store
    if (!removeGossip) return listener.remove
    return hearAll(listener.remove, hearGossipRemoved(removeGossip))
  }, [store, queues, postPubTarget, templatePubTarget])
}
