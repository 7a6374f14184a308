/*
 * Holds a seller's product posts and merges three sources into one list: pages from the server,
 * news from the publish queue, and broadcasts about posts. StorePages asks for a page and hands
 * the answer to take, while the other news goes through changeListData as functions from the old
 * state to the next. The published hashes tie the two paths together: they tell take which queued
 * posts an answer should already know of. Loading and listening begin with open, which returns
 * what ends them.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { unreadableText } from '@/core/request/RequestError'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import {
  type ChangeListData,
  handleListOnActionChanged,
  handleListOnDelete,
  handleListOnPublishTaskChange,
  handleListOnTaskAdd,
  type ProductFeeds,
} from '@/page/content/feed/pages/sale/productFeedList'
import { getFeedList } from '@/page/content/feed/pages/sale/productFeeds'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedActionChanged, feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { saleFeedDeleted } from '@/page/post/actions/scriptEvents'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { isTaskOnline } from '@/page/record/feed/PublishTaskStatus'

const myInfo = record({ name: text, avatar: text })
const reply = record({ feeds: listOf(feedItem), total: number, remain: number, my_info: myInfo }, 'feeds')

async function askForPosts(page: number) {
  const answer = reply(await getFeedList(page))
  // A failure is no empty list.
  if (!answer) throw new Error(unreadableText)
  return answer
}

interface SaleFeedState {
  loading_status: LoadStatus | 'init'
  list_data: ProductFeeds
  my_info: Shaped<typeof myInfo>
}

/**
 * Every new store starts from these same objects, so list_data must be replaced, not altered.
 */
export const DEFAULT_STATE: SaleFeedState = { loading_status: 'init', list_data: {}, my_info: {} }

/** The member's product posts: those of the server, under those that are on their way there. */
export class ProductFeedStore {
  list_data = DEFAULT_STATE.list_data
  my_info = DEFAULT_STATE.my_info
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** By their hashes, those that came online while the page was open. */
  private readonly published = new Set<FeedItem['hash']>()

  readonly pages = new StorePages(this, {
    ask: async (page: number) => {
      // An answer does not know what came online after it was asked for.
      const known = new Set(this.published)
      const { feeds: list, total = 0, remain, my_info } = await askWithFeedNews(() => askForPosts(page))
      // known travels with the answer, since published may have grown by the time take runs. The
      // second entry is the page to ask for next.
      return [{ list, total, remain, my_info, known }, page + 1] as const
    },
    take: ({ list, total, my_info, known }, isFirst) => {
      const { feed_data = [] } = this.list_data
      const isListed = ({ id }: FeedItem) => list.some(item => item.id === id)
      // The server's own have a hash as well, but no status of the queue.
      const isOwn = ({ hash, local_task_status }: FeedItem) => local_task_status !== undefined && !known.has(hash)
      // Queued posts that the answer cannot know of stay on top. One whose hash was known when
      // asking is dropped, because the answer speaks for it: it is listed there, or no longer at
      // the top.
      const own = feed_data.filter(item => isOwn(item) && !isListed(item))
      // With 11 on the server, one post still being sent and one online since the question, late
      // is 1 and the total 12.
      const late = own.filter(({ local_task_status }) => isTaskOnline(local_task_status)).length
      // The first page replaces the server's posts; later ones are appended and leave the total
      // alone.
      this.list_data = isFirst
        ? { feed_data: [...own, ...list], total: total + late }
        : { ...this.list_data, feed_data: [...feed_data, ...list] }
      if (my_info) this.my_info = my_info
    },
    keyOf: ({ id }) => id,
  })

  constructor() {
    // The fields have their values by now, as makeObservable needs. For list_data only a new
    // reference is noticed, so altering the old object would redraw nothing.
    makeObservable(this, {
      list_data: observableRef,
      my_info: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  readonly changeListData: ChangeListData = update =>
    runInAction(() => {
      // An update that returns the state it was given leaves the reference equal, and observers
      // are not told.
      this.list_data = update(this.list_data)
    })

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    const { changeListData } = this
    return hearAll(
      feedActionChanged.hear(change =>
        handleListOnActionChanged({ ...change, tag: 'feed_action_changed', changeListData }),
      ),
      feedDeleted.hear(({ fid }) => handleListOnDelete(fid, changeListData)),
      saleFeedDeleted.hear(({ fid }) => handleListOnDelete(fid, changeListData)),
      this.pages.close,
    )
  }

  // What `usePublishQueue` tells.
  readonly onPublishTaskAdd = ({ feeds = [] }: AddedPosts) => {
    // The newest ends on top.
    for (const task of feeds.toReversed()) handleListOnTaskAdd([task], this.changeListData)
  }
  readonly onPublishTaskChange = (tasks: readonly FeedItem[] = []) =>
    handleListOnPublishTaskChange(tasks, this.changeListData)
  readonly onPublishTaskSuccess = (tasks: readonly FeedItem[] = []) => {
    // Noted so that the next question to the server counts this post as known there, and take does
    // not keep a second copy.
    for (const { hash } of tasks) this.published.add(hash)
    this.onPublishTaskChange(tasks)
  }
  readonly onPublishTaskDelete = (tasks: readonly FeedItem[] = []) => {
    for (const { hash } of tasks) handleListOnDelete(hash, this.changeListData)
  }
}
