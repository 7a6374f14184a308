import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Opening {
  react_id: string
  post?: Gossip
  /** Where it is known before the post. */
  gid?: Gossip['id']
  /** Names the page. */
  from?: string
}

/** Under an anonymous post a comment is written by a company, by a member under their own name, or under a nickname. */
export function openGossipCommentAuthor({ id: mpid, u: author = {} }: CommentRecord, opening: Opening) {
  const { react_id, post, gid = post?.id, from = 'gossipdetail_comment' } = opening
  const { encode_ktid: uid, webcid, trackable_token, empid, profile_type } = author
  if (uid && webcid) openCompany({ webcid, from })
  else if (uid) open_contact_detail({ uid, trackable_token, query: { from } })
  else {
    openGossipProfile({
      react_id,
      fr: 2,
      gid,
      mpid,
      empid,
      userInfo: author,
      profile_type,
      company_circle_can_chat: post?.company_circle_can_nickname_chat,
    })
  }
}
