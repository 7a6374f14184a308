import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { topic } from '@/page/record/feed/PostBlock'
import { type Gossip, gossip } from '@/page/record/gossip/Gossip'

const picture = record({ url: text, turl: text, local_url: text, path: text, w: number, h: number })

/** A picture that is still being uploaded has no address but that of its file. */
const pictures = listOf(value => {
  const read = picture(value)
  const url = read && (read.url || read.turl || read.local_url || (read.path && getResourceUri(read)))
  return url ? { ...read, url } : undefined
})

const postData = record({
  pub_title: text,
  copy_text: text,
  imgs: pictures,
  pub_username: record({
    display_name: text,
    avatar: text,
    username_type: number,
    user_type: asItCame<unknown>(),
  }),
  pub_extra: record({ post_topics: listOf(topic) }),
})

const fields = record(
  {
    hash: id,
    /** Some hosts say 0 until the server has given one. */
    id: value => (number(value) === 0 ? undefined : id(value)),
    /** Of a post that was written on a template, whose text goes before its own. */
    template_data: record({ text }),
    /** The post as its author composed it. */
    post_data: postData,
    style1: record({ imgs: pictures }),
    pics: pictures,
    /** The identity under which it is published. */
    username_type: number,
  },
  'hash',
)

type Fields = Shaped<typeof fields>

/** A post in the host's publish queue: a feed item when it has a block, else an anonymous post. */
export interface PublishTask extends FeedItem, Gossip, Partial<Omit<Fields, 'hash' | 'id' | 'style1' | 'pics'>> {}

export const publishTask: Shape<PublishTask> = value => {
  const task = fields(value)
  return task?.style1 ? feedItem(task) : gossip(task)
}
