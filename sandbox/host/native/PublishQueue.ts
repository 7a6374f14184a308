import { broadcast, type Emit } from './broadcast'

/** Each a bit, so that a set of them is a mask. */
const states = { online: 1, waiting: 2, sending: 4, failed: 8 }

interface Task {
  hash: string
  target: string
  local_task_status: number
  publish_progress: number
  publish_error_msg?: string
  style1: { text: string; header?: object }
}

interface NewPost extends Pick<Task, 'hash' | 'target' | 'style1'> {
  /** The page's own, handed back with the finished post. */
  extra?: string
}

/** Sends the text; answers the post as the feed has it. */
export type SendPost = (text: string) => Promise<Partial<Task>>

const pause = () => new Promise(resolve => setTimeout(resolve, 300))

/** The member's posts that are on their way. Every page is told of each step. */
export class PublishQueue {
  private tasks: readonly Task[] = []

  constructor(
    private readonly emit: Emit,
    private readonly send: SendPost,
  ) {}

  find = (target: string, mask: number) =>
    this.tasks.filter(task => task.target === target && task.local_task_status & mask)

  async publish({ extra, ...post }: NewPost) {
    const { hash, target, style1 } = post
    let task: Task = { ...post, local_task_status: states.waiting, publish_progress: 0 }
    const step = (action: string, changes: Partial<Task>) => {
      task = { ...task, ...changes }
      this.tasks = [...this.tasks.filter(other => other.hash !== hash), task]
      this.tell(action, task)
    }

    step('add', {})
    for (const publish_progress of [30, 60, 90]) {
      await pause()
      step('change', { local_task_status: states.sending, publish_progress })
    }
    try {
      const feed = await this.send(style1.text)
      step('change', { ...feed, local_task_status: states.online, publish_progress: 100 })
      this.tasks = this.tasks.filter(other => other !== task)
      const publish_return_data = { result: 'ok', target, feed }
      broadcast(this.emit, 'native_publish_success', { target, publish_return_data, extra_infomation: extra })
    } catch (error) {
      step('change', { local_task_status: states.failed, publish_error_msg: (error as Error).message })
    }
  }

  remove(hash: string) {
    const task = this.tasks.find(known => known.hash === hash)
    this.tasks = this.tasks.filter(known => known !== task)
    if (task) this.tell('delete', task)
  }

  private tell(action: string, task: Task) {
    const { target } = task
    broadcast(this.emit, 'broadcast_to_content', { tag: 'feed_publish_action_changed', action, target, feeds: [task] })
  }
}
