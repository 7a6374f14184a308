import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { CommentUserNameType } from '@/page/content/comment/userNames'
import { gossip } from '@/page/record/gossip/Gossip'

interface PublishOptions {
  /** Ids, joined by commas. */
  labels?: string
  /** The identity under which it is published: the nickname, which the member reads beside the text (`useOwnNickname`). */
  username_type?: number
  /** The pictures, as JSON text. */
  imgs?: string
  publish_event_name?: string
  /** What makes it a wish, as JSON text. */
  wish_card?: string
  /** A vote that was created before. */
  vote_id?: string | number
  extra_infomation?: object
}

const published = record({ result: text, gossip })

export interface PublishedGossip extends Shaped<typeof published> {}

/**
 * Publishes an anonymous post at once, past the host's editor and its queue. An empty circle is none.
 * The path is ours until the server's own is known.
 */
export const publishGossip = (
  text: string,
  webcid: string | number,
  { extra_infomation = {}, username_type = CommentUserNameType.nickname, ...options }: PublishOptions = {},
  title?: string,
): Promise<PublishedGossip> =>
  kel_post(
    'gossip/v3/publish',
    { ...options, username_type, text, title, webcid, extra_infomation: toJson(extra_infomation) },
    undefined,
    { outlivesPage: true },
  ).then(readAs(published))

/** A post that consists of a vote. */
export const submitGossipVote = (react_id: string, webcid: string | number, vote_id: string | number) =>
  publishGossip('', webcid, { vote_id, extra_infomation: { react_id } })
