/*
 * Reads the posts of a topic, and lets its host add, remove, pin and unpin them. The four changes
 * go through `manage`, which shares one request between equal calls in quick succession, and then
 * through `update`, which posts the fields and shows a failure. Other pages learn of a change
 * through a broadcast that callers send themselves: no request here sends it.
 */
import { hostEventOf } from '@/core/events/hostEventOf'
import { BroadcastChannelRN, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { toJson } from '@/core/host/Json'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet, ktPost } from '@/core/request/ktRequest'
import { forRun } from '@/core/storage/runMemory'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { feedItem } from '@/page/record/feed/FeedItem'

type Id = number | string

const topicFeeds = record({
  /** Posts of both kinds. */
  data: listOf(feedItem),
  remain: number,
  /** How many posts the topic has. */
  total_feed_count: number,
})

export interface TopicFeedsReply extends Shaped<typeof topicFeeds> {}

export const getTopicFeedsApi = (params: object) =>
  askWithGossipNews(async () => readAs(topicFeeds)(answered(await ktGet('/gossip/v3/gtopic_feeds', params))))

// What the host of a topic does with its posts. Anonymous ones have ids of their own.

export const addTopicFeedApi = (id: Id, posts: readonly Id[], isGossip: boolean) =>
  manage({ id, [isGossip ? 'gids' : 'fids']: posts })

/**
 * Takes the ids bare, like adding does; pinning needs the prefixed key of `keyOf` instead.
 */
export const delTopicFeedApi = (id: Id, posts: readonly Id[], isGossip: boolean) =>
  manage({ id, [isGossip ? 'deleted_gids' : 'deleted_fids']: posts })

export const topTopicFeedApi = (id: Id, post: Id, isGossip: boolean) => manage({ id, top_feed: keyOf(post, isGossip) })

export const delTopTopicFeedApi = (id: Id, post: Id, isGossip: boolean) =>
  manage({ id, del_top_feed: keyOf(post, isGossip) })

/**
 * Tells the two kinds of post apart within one field: post 51307 gives `g_u_51307` when anonymous
 * and `f_u_51307` otherwise.
 */
const keyOf = (post: Id, isGossip: boolean) => `${isGossip ? 'g' : 'f'}_u_${post}`

/**
 * Remembers the latest request alone. Asking for A, B and A again within 300 ms therefore sends
 * three.
 */
const lastSent = forRun(() => ({ fields: '', at: 0, answer: undefined as Promise<unknown> | undefined }))

/** Taps in haste that ask for the same are one request. */
function manage(fields: object) {
  const last = lastSent()
  const asked = toJson(fields)
  // The time runs from the sending, not from the answer: an equal call after 299 ms gets the same
  // promise, one after 300 ms sends anew. A shared promise also shares its failure.
  if (last.answer && last.fields === asked && Date.now() - last.at < 300) return last.answer
  const answer = update(fields)
  // Written into the remembered object, because the next call reads that one through `lastSent()`.
  Object.assign(last, { fields: asked, at: Date.now(), answer })
  return answer
}

async function update(fields: object) {
  try {
    return await ktPost('/go_gossip_zephrin/external/v2/update_global_topic_gids', { ...fields, is_op: 1 })
  } catch (error) {
    // Shown here, once for each request, even if two taps share it. The error is thrown on so that
    // callers don't take the change for done.
    toast_error_handler(error, '网络出错')
    throw error
  }
}

export const getGlobalTopicTopFeedApi = (tag_id: Id) =>
  ktGet('/go_gossip_zephrin/external/v2/get_host_global_topic_top_feeds', { tag_id })

/** The same as lists have them. */
export const getTopPostsApi = async (tag_id: Id) => readAs(topicFeeds)(answered(await getGlobalTopicTopFeedApi(tag_id)))

const managed = record({ id, action: text, feed: asItCame<unknown>() })

/** A post was pinned, unpinned or removed in the topic with this `id`. */
export interface TopicFeedUpdate extends Shaped<typeof managed> {}

/**
 * Sender and listener have to use the same name, or updates go unheard.
 */
const name = 'globalTopicFeedManage'

export const sendTopicFeedUpdate = (update: TopicFeedUpdate) => sendBroadcastAtChannel(BroadcastChannelRN, name, update)

const topicFeedManaged = hostEventOf(name, managed)

export const addTopicFeedChangeListener = (handler: (update: TopicFeedUpdate) => void) => ({
  remove: topicFeedManaged.hear(handler),
})
