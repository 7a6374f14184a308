import { NotiActionFeedPublishFailBadge } from '@/core/events/eventNames'
import { readJson, toJson } from '@/core/host/Json'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import { broadcast, type Emit } from './broadcast'
import type { Surroundings } from './HostParts'

interface NewPost {
  hash: string
  /** Where it is filed. A page that names a target of its own need not name a container. */
  container?: string
  target: string
  text: string
  /** Whoever writes under the real name has none. */
  alias?: string
  /** The addresses of its pictures. */
  pictures?: string[]
  /** Where an anonymous post goes, if not to everybody, and what it is about, as its author chose both. */
  webcid?: string
  gossip_topics?: string
  /** The article that it is about, and the words there. */
  join_article?: number | string
  quote_text?: string
  /** The post as the app's lists get it while it is on its way. */
  content: object
  /** The page's own, handed back with the finished post. */
  extra?: string
}

interface Task extends NewPost {
  local_task_status: number
  publish_progress: number
  publish_error_msg?: string
}

/** Answers the post as the network has it: under the member's name, or an anonymous one. */
export type SendPost = (
  post: Pick<
    NewPost,
    'target' | 'text' | 'alias' | 'pictures' | 'webcid' | 'gossip_topics' | 'join_article' | 'quote_text'
  >,
) => Promise<{ feed?: object; gossip?: object }>

const { INIT, SENDING, ONLINE, FAILED } = PublishTaskStatus
const pause = () => new Promise(resolve => setTimeout(resolve, 300))
const key = 'host.publishQueue'

/** The member's posts that are on their way, whatever page is open. Every page is told of each step. */
export class PublishQueue {
  /** What the page in front wants the publish button to open. */
  entrance: object = {}
  private tasks: readonly Task[]

  constructor(
    private readonly emit: Emit,
    private readonly storage: Surroundings['storage'],
    private readonly send: SendPost,
  ) {
    this.tasks = readJson<Task[]>(storage.getItem(key), [])
    // The application was closed over them.
    for (const task of this.tasks) if (task.local_task_status !== FAILED) this.run(task)
  }

  /** The newest first. */
  find = (container: string, target: string, mask: number) =>
    this.tasks
      .filter(task => task.target === target && (task.container ?? container) === container)
      .filter(task => task.local_task_status & mask)
      .map(recordOf)

  publish(post: NewPost) {
    const task = { ...post, local_task_status: INIT, publish_progress: 0 }
    this.keep([task, ...this.tasks])
    this.tell('add', task)
    return this.run(task)
  }

  retry(hash: string) {
    const task = this.tasks.find(known => known.hash === hash && known.local_task_status === FAILED)
    if (task) this.run(this.step(task, { local_task_status: INIT, publish_progress: 0, publish_error_msg: undefined }))
  }

  remove(hash: string) {
    const task = this.tasks.find(known => known.hash === hash)
    this.keep(this.tasks.filter(known => known !== task))
    if (task) this.tell('delete', task)
  }

  private async run(task: Task) {
    const { hash, target, extra: extra_infomation, gossip_topics, pictures = [] } = task
    const isTakenBack = () => this.tasks.every(known => known.hash !== hash)

    for (const publish_progress of [30, 60, 90]) {
      await pause()
      if (isTakenBack()) return
      this.step(task, { local_task_status: SENDING, publish_progress })
    }
    try {
      const post = await this.send(task)
      this.keep(this.tasks.filter(known => known.hash !== hash))
      this.tell('change', {
        ...task,
        content: post.feed ?? post.gossip ?? {},
        local_task_status: ONLINE,
        publish_progress: 100,
      })
      const publish_return_data = { result: 'ok', target, ...post }
      broadcast(this.emit, 'native_publish_success', {
        ...{ target, publish_return_data, extra_infomation, gossip_topics, hash },
        images: pictures.map(tpath => ({ tpath })),
      })
    } catch (error) {
      if (isTakenBack()) return
      this.step(task, { local_task_status: FAILED, publish_error_msg: (error as Error).message })
      const count = this.tasks.filter(({ local_task_status }) => local_task_status === FAILED).length
      broadcast(this.emit, NotiActionFeedPublishFailBadge, { count })
    }
  }

  private step(task: Task, changes: Partial<Task>) {
    const next = { ...task, ...changes }
    this.keep(this.tasks.map(known => (known.hash === task.hash ? next : known)))
    this.tell('change', next)
    return next
  }

  private keep(tasks: readonly Task[]) {
    this.tasks = tasks
    if (tasks.length > 0) this.storage.setItem(key, toJson(tasks))
    else this.storage.removeItem(key)
  }

  private tell(action: string, task: Task) {
    const { target } = task
    const feeds = [recordOf(task)]
    broadcast(this.emit, 'broadcast_to_content', { tag: 'feed_publish_action_changed', action, target, feeds })
  }
}

/** A task as the app gets it. */
const recordOf = ({ hash, content, target, local_task_status, publish_progress, publish_error_msg }: Task) => ({
  ...content,
  ...{ hash, local_task_status, publish_progress, publish_error_msg },
  local_task_target: target,
})
