import { readRecord } from '@/core/events/formatData'
import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { id, listOf } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What `publishSucceeded` tells of a post that is online. */
export interface PublishedFromPage {
  target?: string
  publish_return_data?: { target?: string; gossip?: Gossip; feed?: FeedItem }
  extra_infomation?: unknown
  /** The topics into which it was written, as JSON text. */
  gossip_topics?: string
}

/** A post in a circle, whichever page has opened the editor, and what that has sent along. */
function publishedInCircle({ target, publish_return_data: returned = {}, extra_infomation }: PublishedFromPage) {
  const extraInfomation = readRecord(extra_infomation)
  const isMeant = (target || returned.target) === circlePublishTarget
  const post = (returned.gossip ?? returned.feed) as Gossip | undefined
  return isMeant && post?.id
    ? { gossip: withOwnDeadline(post, extraInfomation) as FeedItem, extraInfomation }
    : undefined
}

/** The same, if the editor was opened by that page. */
export function publishedFromPage(event: PublishedFromPage = {}, react_id = '') {
  const published = publishedInCircle(event)
  return isSameId(published?.extraInfomation.react_id, react_id) ? published : undefined
}

const topics = listOf(record({ id }, 'id'))

/** The topics into which a post was written, out of its `gossip_topics`. */
export const writtenTopics = (text?: string) => topics(readJson<unknown>(text, [])) ?? []

/** The post, if it was written into that topic of a circle. */
export function publishedIntoTopic(event: PublishedFromPage, topicId: unknown) {
  return writtenTopics(event.gossip_topics).some(topic => isSameId(topic.id, topicId))
    ? publishedInCircle(event)
    : undefined
}

const ownStatus = 1

/** A post that shows only for a while has no state yet when it comes from the editor: its author sees it without an end. */
function withOwnDeadline(post: Gossip, extra: Record<string, unknown>): Gossip {
  const isLimited = 'is_burn_after_read' in post || 'burn_after_read' in extra
  if (!isLimited || post.burn_after_read_info?.status !== undefined) return post
  return {
    ...post,
    is_burn_after_read: post.is_burn_after_read ?? extra.burn_after_read,
    burn_after_read_info: { ...post.burn_after_read_info, status: ownStatus },
  }
}
