import { AppConfig } from '@/core/config/AppConfig'
import { plainReq } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { kt_get, kt_post } from '@/core/request/kt_get'
import { commentRecord } from '@/page/record/comment/CommentRecord'
import type { GossipId } from '@/page/record/gossip/GossipId'
import { voteBlock } from '@/page/record/gossip/VoteBlock'

const liked = record({
  /** 1 when the member should now choose a nickname. */
  show_update_uniqname_guide: number,
})

/** `like` is the new state. */
export const fetchGossipLike = (params: { gid?: GossipId; like: number }) =>
  kel_get('gossip/v3/like', params).then(readAs(liked))

export interface GossipVoteParams {
  gid?: GossipId
  egid?: string
  vote_id?: GossipId
  /** Joined by commas. */
  option_ids?: string
  [field: string]: unknown
}

/** Both answer the post's new poll, with the `result` of the request beside it. */
export const castVote = (params: GossipVoteParams) => kt_get('gossip/v3/case_a_vote', params).then(readAs(voteBlock))
export const takeVoteBack = (params: GossipVoteParams) =>
  kt_get('gossip/v3/cancel_case_a_vote', params).then(readAs(voteBlock))

/** Follows the post itself with `status` 1, no longer with 0. */
export const followGossipApi = (params: { gid?: GossipId; status: number }) => kel_get('gossip/v3/follow', params)

const deletion = record({ gossips: listOf(record({ id, deleted: flag })) })

export interface GossipDeletion extends Shaped<typeof deletion> {}

export const fetchGossipDeletion = ({ auth_info, req }: PageContextValue, gids?: GossipId) =>
  kel_get('gossip/v3/del', { ...auth_info, req: plainReq(req), gids }, undefined, { outlivesPage: true }).then(
    readAs(deletion),
  )

/** The server may answer well and still name the post as not deleted. */
export const isKept = ({ gossips: [first] = [] }: GossipDeletion) => first !== undefined && !first.deleted

const shareTexts = record({
  title: text,
  desc: text,
  url: text,
  icon_url: text,
  /** The member's colleague circle, where the post may go there. */
  user_webcid: text,
  /** The combined circle where it may go; "10000" is that of the interns. */
  combo_id: id,
  /** Proposed for a post that shares it. */
  share_publish_text: text,
})

export interface GossipShareTexts extends Shaped<typeof shareTexts> {}

export const fetchShareTexts = (params: { gid?: GossipId; egid?: string; [field: string]: unknown }) =>
  kel_get('gossip/v3/stext', params).then(readAs(shareTexts))

const sentComment = record({
  comment: commentRecord,
  make_rand_nickname: number,
  show_update_uniqname_guide: number,
})

export interface SentGossipComment extends Shaped<typeof sentComment> {}

export const addCmtApi = (params: object) =>
  kel_post('gossip/v3/addcmt', { ...params, page_version: 11 }, undefined, { outlivesPage: true }).then(
    readAs(sentComment),
  )

/** The same from a card, which looks for the comment in the answer: that alone says whether it counts. */
export const addCardCmtApi = (params: object) =>
  kt_post('gossip/v3/addcmt', { ...params, page_version: 11 }, { outlivesPage: true }).then(readAs(sentComment))

/** Why the member does not want to see a post, or reports it. `from` names the list. */
export const dislike = (gid: GossipId | undefined, reason: object, from = 'gossip_list') =>
  kel_post(`gossip/v3/unwill_gossip?from=${encodeURIComponent(from)}`, { gid, reason: toJson([reason]) }, undefined, {
    outlivesPage: true,
  })

/** Shows one of the member's posts on their anonymous profile, or hides it there. */
export const fetchProfileGossip = (gid: GossipId, show: boolean) =>
  kel_get(`go_gossip_zephrin/external/v2/${show ? 'add' : 'del'}_profile_gossip`, { gid }, undefined, {
    outlivesPage: true,
  })

const miniProfile = record({
  name: text,
  avatar: text,
  /** What they say of their work. */
  role: text,
  judge: flag,
  stats: record({ gossip: number, discuss: number, likes: number }),
})

/** What an anonymous author shows of themselves. */
export const getMiniProfile = ({ mpid, empid }: { mpid?: GossipId; empid?: string } = {}) =>
  kel_get('go_gossip_zephrin/external/v2/get_user_miniprofile', { mpid, empid }, AppConfig.online_url).then(
    readAs(miniProfile),
  )

const followed = record({
  /** 0 when the member needs a nickname first, 2 when refused. */
  follow_status: number,
  tips: text,
})

export const followOneApi = (params: { is_follow: number; target_guid: string }) =>
  kel_post('go_tamsk/external/v2/follow_one', params).then(readAs(followed))
