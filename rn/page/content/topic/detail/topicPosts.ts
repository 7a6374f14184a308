import dayjs from 'dayjs'
import { isSameId } from '@/core/util/isSameId'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

type Post = FeedItem & Pick<Gossip, 'title' | 'text' | 'global_topics'>

/** Whether the member has written a post into this topic. One that is still on its way names its topics another way. */
export function isWrittenInto({ style1, global_topics = [] }: Post, id: unknown) {
  const topics = [...global_topics, ...(style1?.global_topics ?? []), ...(style1?.topics ?? [])]
  return topics.some(topic => isSameId(topic.id, id))
}

/** All that the member has written. */
export const textOf = ({ style1, text = '', title = '' }: Post) =>
  style1 ? `${style1.text ?? ''}${style1.title ?? ''}` : `${text}${title}`

/** A day as punch cards have it, by the phone's clock. */
export const dayOf = (time = Date.now()) => dayjs(time).format('YYYY-MM-DD')
