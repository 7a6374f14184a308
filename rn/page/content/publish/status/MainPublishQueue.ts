import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { NotiActionFeedPublishFailBadge } from '@/core/events/eventNames'
import { forRun } from '@/core/storage/runMemory'
import { publishQueueChanged } from '@/page/content/publish/publishListeners'
import { readPublishTasks } from '@/page/content/publish/queue/getPublishTaskList'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import FailIcon from '@/resource/publish/failed.png'

type Tasks = readonly PublishTask[]

/** Lists draw a post's progress no more often than this, in milliseconds. */
const interval = 300

/** What is passed on when the running window ends. */
const throttle = forRun((): { isRunning: boolean; next?: () => void } => ({ isRunning: false }))

function passOn(call: () => void) {
  const state = throttle()
  if (state.isRunning) {
    state.next = call
    return
  }
  state.isRunning = true
  setTimeout(() => {
    const { next } = state
    Object.assign(state, { isRunning: false, next: undefined })
    if (next) passOn(next)
  }, interval)
  call()
}

interface FailBadgeListener {
  publishContainer: string
  publishTarget: string
  /** Gets the failed posts, of which there may be none any more. */
  onFailBadgeChanged: (badge: { count: number; feeds: Tasks }) => void
}

/** The host sets its own badge for posts that failed. */
const failBadgeChanged = broadcastOf({ action: NotiActionFeedPublishFailBadge })

/** The queue of the home feed's posts. */
export const MainPublishQueue = {
  MainPublishContainer: publishTargets.MainPublishContainer,
  MainPublishTarget: publishTargets.MainPublishTarget,
  FailIcon,

  /** For all pages together: the latest posts go to whoever brought them. */
  onTaskProgressChange: (tasks: Tasks, take: (tasks: Tasks) => void) => passOn(() => take(tasks)),

  addPublishFailBadgeListener({ publishContainer, publishTarget, onFailBadgeChanged }: FailBadgeListener) {
    let known = ''
    let isOver = false
    const check = async () => {
      const feeds = await readPublishTasks(publishContainer, publishTarget, PublishTaskStatus.FAILED)
      const found = feeds.map(({ hash }) => hash).join()
      if (isOver || found === known) return
      known = found
      onFailBadgeChanged({ count: feeds.length, feeds })
    }

    check()
    const stop = hearAll(
      failBadgeChanged.hear(check),
      publishQueueChanged.hear(({ target }) => target === publishTarget && check()),
    )
    const remove = () => {
      isOver = true
      stop()
    }
    return { remove }
  },
}
