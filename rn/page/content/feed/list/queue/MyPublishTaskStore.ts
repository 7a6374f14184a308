import { partition } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { formatTasks, publishQueueChanged } from '@/page/content/publish/publishListeners'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { readPublishTasks } from '@/page/content/publish/queue/getPublishTaskList'
import { getTemplateContent } from '@/page/content/publish/queue/getTemplateContent'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { getCardType } from '@/page/record/feed/getCardType'
import { isTaskOnline, PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

type Tasks = readonly PublishTask[]

/** From the first to the last that is drawn. */
const sources = [
  [publishTargets.MainPublishContainer, publishTargets.MainPublishTarget],
  [publishTargets.GossipPublishContainer, publishTargets.GossipPublishTarget],
  [publishTargets.MainTemplatePublishContainer, publishTargets.TemplatePublishTarget],
  [publishTargets.ContentPublishContainer, publishTargets.ContentPublishTarget],
  [publishTargets.ContentPublishContainer, publishTargets.InternalJobTarget],
  [publishTargets.ContentPublishContainer, publishTargets.AIFeedPublishTarget],
] as const

/** A post that is over stays in sight for a moment as it was. */
const overDelay = 500

const format = (tasks: Tasks, action?: string) => tasks.flatMap(task => formatTasks([task], action))
const asOwnGossip = (task: PublishTask): PublishTask => ({ ...task, is_my_gossip: 1 })

/** All of the member's posts that are on their way or have failed, whatever list they go to. */
export class MyPublishTaskStore {
  list: Tasks = []
  loaderStatus: LoadStatus = 'loading'
  /** What the queue tells while it is read waits, or it would be lost. */
  private reading?: Promise<void>

  constructor() {
    makeObservable(this, {
      list: observableRef,
      loaderStatus: observable,
      onTaskDelete: action,
      onPublishTaskChange: action,
    })
  }

  readonly getData = () => {
    const reading = this.read().finally(() => {
      if (this.reading === reading) this.reading = undefined
    })
    this.reading = reading
    return reading
  }

  private async read() {
    const [feeds = [], gossips = [], templates = [], ...contents] = await Promise.all(
      sources.map(([container, target]) => readPublishTasks(container, target)),
    )
    const isFeed = ({ style1 }: PublishTask) => Boolean(style1)
    const [templateFeeds, templateGossips] = partition(format(templates), isFeed)
    const [contentFeeds, contentGossips] = partition(format(contents.flat()), isFeed)
    // Of the anonymous ones, what was read last comes first.
    const anonymous = [...contentGossips.reverse(), ...templateGossips.reverse(), ...gossips]
    runInAction(() => {
      this.list = [...feeds, ...templateFeeds, ...contentFeeds, ...anonymous.map(asOwnGossip)]
      this.loaderStatus = 'success'
    })
  }

  /** Follows the queue until its handle is removed. */
  readonly addPublishListener = () => ({
    remove: publishQueueChanged.hear(({ action, target, feeds = [] }) => {
      const hear = () => this.hearQueue(format(feeds, action), action, target)
      if (this.reading) this.reading.then(hear)
      else hear()
    }),
  })

  private hearQueue(tasks: Tasks, action?: string, target?: string) {
    if (action === 'delete') this.onTaskDelete(tasks)
    if (action !== 'change') return
    const change = (status: number) =>
      this.onPublishTaskChange(
        tasks.filter(({ local_task_status }) => local_task_status === status),
        target,
      )
    change(PublishTaskStatus.SENDING)
    setTimeout(() => {
      change(PublishTaskStatus.ONLINE)
      change(PublishTaskStatus.FAILED)
    }, overDelay)
  }

  /** For callers who name it. */
  readonly getTemplateContent = getTemplateContent

  readonly onTaskDelete = (tasks: Tasks = []) => {
    this.list = this.list.filter(({ hash }) => !tasks.some(task => task.hash === hash))
  }

  readonly onPublishTaskChange = ([task]: Tasks = [], target?: string) => {
    const stored = task && this.list.find(({ hash }) => hash === task.hash)
    if (!stored) return
    const next = successor(stored, task, target)
    if (next !== stored) this.list = this.list.map(known => (known === stored ? next : known))
  }
}

function successor(stored: PublishTask, task: PublishTask, target?: string) {
  // Some hosts tell no more of a post than that it is online.
  const incoming =
    isTaskOnline(task.local_task_status) && !getCardType(task) && !task.text ? { ...stored, ...task } : task
  const isAnonymous =
    target === publishTargets.GossipPublishTarget || (!incoming.style1 && incoming.username_type !== realName)
  return isAnonymous ? asOwnGossip(incoming) : updatePublishTask(stored, incoming)
}

const realName = 6
