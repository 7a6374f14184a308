/*
 * Loads and keeps what the page of one topic needs, from four requests that run side by side.
 * setRequestExtra stores the request fields first, then starts the others, which read them from
 * $request_extra. Each request catches its own failure and answers null, so the rest still arrive.
 * Only the posts decide whether the whole load counts as failed. Header and topic list together
 * yield $gossip_topics, the entry that publishing relies on.
 */
import { isEmptyObject } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import {
  type CircleTopicFeeds,
  type CircleTopicHeaderData,
  getTopicFeeds,
  getTopicHeader,
  getTopicList,
  type ListedTopic,
  type TopicRequest,
} from '@/page/content/circle/api/circleTopicApi'
import { getCommunityIdentity } from '@/page/content/publish/getCommunityIdentity'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** A page of posts. */
export type TopicPosts = Omit<CircleTopicFeeds, 'data'> & { list?: readonly FeedItem[] }

/** Why the member may not read the topic. */
export interface Unauthorized {
  showTip: boolean
  /** Where they prove where they work. */
  authorizedTarget?: string
  verifyResult: 'unauthorized' | 'unauthorizedForPrevStaff'
}

/**
 * The keys are values of verified in the reply to the posts. A value without an entry here, such
 * as 1, lets the member read.
 */
const refusals: Record<number, Unauthorized['verifyResult'] | undefined> = {
  0: 'unauthorized',
  [-1]: 'unauthorizedForPrevStaff',
}

/** The topic is gone, or not for this member. */
const hidden = 30023

/** A topic that lives in one circle: its header, its posts, and the other topics there. */
export class CircleTopicStore {
  /**
   * Replaced as a whole by setRequestExtra. observableRef tracks the reference alone, so changing
   * an object in place would redraw nothing; that holds for each field marked so below.
   */
  $request_extra: TopicRequest = {}
  /** The page of posts that came last. */
  $init_data?: TopicPosts = undefined
  $header_data: CircleTopicHeaderData = {}
  $topic_show_type?: number = undefined
  $gossip_source_topics: readonly ListedTopic[] = []
  /** This topic alone, as the editor takes it. */
  $gossip_topics: readonly ListedTopic[] = []
  $count = 10
  $is_general_circle_glanced?: number = undefined
  $vesper_result: unknown = undefined
  $general_circle_id?: number | string = undefined
  $webcid?: number | string = undefined
  $showEmpty = false
  $noJudge = ''
  /** Empty once the topic is here. */
  $status: 'loading' | 'error' | '' = 'loading'
  $error_msg = ''
  $cmty_identity: unknown = undefined
  $unauthorized_data?: Unauthorized = undefined

  constructor() {
    makeObservable(this, {
      $request_extra: observableRef,
      $init_data: observableRef,
      $header_data: observableRef,
      $topic_show_type: observable,
      $gossip_source_topics: observableRef,
      $gossip_topics: observableRef,
      $count: observable,
      $is_general_circle_glanced: observable,
      $vesper_result: observableRef,
      $general_circle_id: observable,
      $webcid: observable,
      $showEmpty: observable,
      $noJudge: observable,
      $status: observable,
      $error_msg: observable,
      $cmty_identity: observableRef,
      $unauthorized_data: observableRef,
    })
  }

  /** Loads all of it. What is shown stays until it is here, and when that fails. */
  readonly setRequestExtra = async (extra: TopicRequest) => {
    // The fields must be set before the requests start, as each reads them at once. 'loading' is
    // set only while there are no posts yet, so a refresh doesn't blank the page.
    this.set({ $request_extra: extra, ...(!this.$init_data && { $status: 'loading' }) })
    const results = await Promise.all([
      this.get_header(),
      this.get_list({ sortType: extra.sort_type }),
      this.get_topic_list(),
      this.get_publish_config(),
    ])
    // results[1] is the answer of get_list. A failed refresh over older posts is no error here,
    // nor is a hidden topic, which has set $showEmpty. A refusal returns its reply and so doesn't
    // count as failed either.
    const hasFailed = !results[1] && !this.$init_data && !this.$showEmpty
    this.set({ $status: hasFailed ? 'error' : '' })
    return results
  }

  /** Answers a page of posts, or nothing when it fails. */
  readonly get_list = async ({ page, sortType }: { page?: number; sortType?: string } = {}) => {
    this.change_empty(false)
    try {
      // These fields are spread last and win over $request_extra. If the page was opened with
      // sort_type 'new' and the hot tab asks, 'hot' is sent.
      const asked = { page: page || 0, sort_type: sortType || 'hot', count: this.$count }
      const answer = await getTopicFeeds({ ...this.$request_extra, ...asked })
      // A reply without verified counts as 1 and is no refusal. Object keys are strings, so the
      // text '-1' finds the same entry as the number.
      const verifyResult = refusals[answer.verified ?? 1]
      if (verifyResult) {
        this.set({ $unauthorized_data: { showTip: true, authorizedTarget: answer.verify_target, verifyResult } })
        // The caller gets the reply as it came, with data and without list. $init_data is left
        // alone, so a refusal never becomes the first page.
        return answer as TopicPosts
      }
      const { data, ...reply } = answer
      const posts: TopicPosts = { ...reply, list: data }
      // $showEmpty is about the first page alone: page 0 without posts sets it, page 3 without
      // posts doesn't. The reply's data was renamed to list, the shape the panel is given.
      this.set({
        $is_general_circle_glanced: reply.is_general_circle_glanced,
        $vesper_result: reply.vesper_result,
        $general_circle_id: reply.general_circle_id,
        $webcid: reply.webcid,
        $showEmpty: !page && !data?.length,
        $noJudge: '',
        $init_data: posts,
      })
      return posts
    } catch (error) {
      this.set({ $error_msg: err_to_msg(error, '加载失败') })
      // Needs $error_msg set by the line above, since $noJudge takes its text from there. Number
      // lets a code that came as text match too.
      if (Number((error as RequestError).err_code) === hidden) this.set({ $showEmpty: true, $noJudge: this.$error_msg })
      return null
    }
  }

  readonly get_header = async () => {
    try {
      const { data = {} } = await getTopicHeader(this.$request_extra)
      // A reply without data clears the header to an empty object, while a failed request leaves
      // the old one standing.
      this.set({ $header_data: data, $topic_show_type: data.topic_show_type })
      this.nameTopic(data)
      return data
    } catch {
      return null
    }
  }

  readonly get_topic_list = async () => {
    try {
      const reply = await getTopicList(this.$request_extra)
      this.set({ $gossip_source_topics: reply.data ?? [] })
      // Must follow the line above, because nameTopic searches the list just stored.
      this.nameTopic()
      return reply
    } catch {
      return null
    }
  }

  readonly get_publish_config = async () => {
    try {
      const $cmty_identity = await getCommunityIdentity()
      this.set({ $cmty_identity })
      return $cmty_identity
    } catch {
      return null
    }
  }

  readonly change_empty = ($showEmpty: boolean) => this.set({ $showEmpty })

  /** The circle's list knows more of the topic than the header, whichever comes last. */
  private nameTopic(header: CircleTopicHeaderData = {}) {
    const { topic_id = '' } = this.$request_extra
    const { topic_name: name = '', topic_desc, feed_count: feed_cnt } = header
    const listed = this.$gossip_source_topics.find(({ id }) => isSameId(id, topic_id))
    // A list that lacks the topic mustn't wipe out what the header gave. Say the header of topic
    // 34 came first and built an entry: a list without 34 returns here and keeps it, a list with
    // 34 replaces it.
    if (!listed && isEmptyObject(header)) return
    this.set({ $gossip_topics: [listed ?? { id: topic_id, name, topic_desc, feed_cnt, top_gids: '' }] })
  }

  private set(fields: Partial<CircleTopicStore>) {
    // One action for all the fields, so observers never see half of a reply, and writes after an
    // await still happen inside an action.
    runInAction(() => Object.assign(this, fields))
  }
}
