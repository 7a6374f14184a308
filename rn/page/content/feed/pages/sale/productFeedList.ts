import { readRecord } from '@/core/events/formatData'
import { changeRecord } from '@/core/store/sharedRecord'
import { addFeedCallback } from '@/page/content/feed/pages/sale/productFeeds'
import { acceptPublishTaskUpdate } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { isOnline } from '@/page/post/actions/isOnline'
import { barAfter, type FeedChange, feedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isTaskOnline } from '@/page/record/feed/PublishTaskStatus'

type Fid = FeedItem['id']
type Posts = readonly FeedItem[]

export interface ProductFeeds {
  /** The newest first. */
  feed_data?: Posts
  /** How many are online. */
  total?: number
}

/** Takes the next state. The very same one changes nothing. */
export type ChangeListData = (update: (state: ProductFeeds) => ProductFeeds) => void

/** A post that never went online is named by its hash. */
const isNamed = (fid: Fid) => (typeof fid === 'number' ? fid > 0 : Boolean(fid))
const isItem =
  (fid: Fid) =>
  ({ id, hash }: FeedItem) =>
    isNamed(fid) && (id === fid || hash === fid)

/** Whether what the host tells of a post is newer than what the list shows, and where that stands. */
export function needChangeFeedList(list: Posts = [], [task]: Posts = []) {
  const index = task?.hash ? list.findIndex(({ hash }) => hash === task.hash) : -1
  const item = list[index]
  if (!item || !task) return { need_change: false, index: -1 }
  return { need_change: acceptPublishTaskUpdate(item, task), index }
}

/** Changes one item, and hands on a new list. */
const patch = (fid: Fid, changeListData: ChangeListData, change: (item: FeedItem) => void) =>
  changeListData(state => {
    const item = state.feed_data?.find(isItem(fid))
    if (!item) return state
    changeRecord(item, change)
    return { ...state, feed_data: [...(state.feed_data ?? [])] }
  })

interface ActionChange extends Partial<FeedChange> {
  tag?: string
  changeListData: ChangeListData
}

export function handleListOnActionChanged({ fid = 0, tag, changeListData, ...change }: ActionChange) {
  if (tag !== 'feed_action_changed') return
  patch(fid, changeListData, item => {
    item.common = { ...item.common, action_bar: barAfter(item.common?.action_bar ?? {}, change) }
  })
}

export const handleListOnDelete = (fid: Fid = 0, changeListData: ChangeListData) =>
  changeListData(state => {
    const { feed_data = [], total = 0 } = state
    const removed = feed_data.find(isItem(fid))
    if (!removed) return state
    // One that was still on its way was not counted.
    const counted = isOnline(removed) && total > 0 ? 1 : 0
    return { ...state, feed_data: feed_data.filter(item => !isItem(fid)(item)), total: total - counted }
  })

export const handleListOnTaskAdd = ([task]: Posts = [], changeListData: ChangeListData) =>
  changeListData(state => {
    const { feed_data = [] } = state
    const isKnown = task?.hash !== undefined && feed_data.some(({ hash }) => hash === task.hash)
    return !task || isKnown ? state : { ...state, feed_data: [task, ...feed_data] }
  })

export const handleListOnPublishTaskChange = (tasks: Posts = [], changeListData: ChangeListData) =>
  changeListData(state => {
    const [task] = tasks
    const { feed_data = [], total = 0 } = state
    const { need_change, index } = needChangeFeedList(feed_data, tasks)
    if (!task || !need_change) return state
    // News of it may come again.
    const isNew = isTaskOnline(task.local_task_status) && !isTaskOnline(feed_data[index]?.local_task_status)
    if (isNew) addFeedCallback(task.id)
    // Some hosts tell no more than that it is online.
    const next = task.style1 ? task : { ...feed_data[index], ...task }
    return { ...state, feed_data: feed_data.with(index, next), total: total + Number(isNew) }
  })

/** The member has seen that the post is online. */
export const handleListOnFeedSuccessAnimateFinished = (fid: Fid = 0, changeListData: ChangeListData) =>
  patch(fid, changeListData, item => {
    item.local_task_target = ''
  })

/** A post of the member's that may have been visited since he last looked. */
export interface VisitedFeed extends FeedItem {
  has_new_visit?: boolean | number
}

export const handleListOnClickVisitBtn = (fid: Fid = 0, changeListData: ChangeListData) =>
  patch(fid, changeListData, (item: VisitedFeed) => {
    item.has_new_visit = false
  })

/** What any page tells of a post. */
export function handleOnActionToWebView(data: unknown, changeListData: ChangeListData) {
  const { tag, ...told } = readRecord(data)
  const change = feedChange(told)
  if (!change || !tag) return
  if (tag === 'feed_deleted') handleListOnDelete(change.fid, changeListData)
  else handleListOnActionChanged({ ...change, tag: String(tag), changeListData })
}
