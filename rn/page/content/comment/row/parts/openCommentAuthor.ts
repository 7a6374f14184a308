import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** Accounts that advertise are known by what stands under their name. */
const marketing = '营销号'

interface From {
  react_id: string
  /** The post. */
  fid?: number | string
}

/** Who wrote a comment under a post is a member, a company, an account that advertises, or hidden under a nickname. */
export function openCommentAuthor({ id: mpid, u: author = {} }: CommentRecord, { react_id, fid }: From) {
  const { id, compos, webcid, is_anony, trackable_token, empid, profile_type } = author
  const from = 'feeddetail_comment'
  if (compos === marketing) openNodePage('ads/marketing_center', { org_id: id }, { title: marketing, flag: false })
  else if (webcid) openCompany({ webcid, from })
  else if (!is_anony && id) open_contact_detail({ uid: id, trackable_token, query: { from } })
  else openGossipProfile({ react_id, fr: 2, fid, mpid, empid, userInfo: author, profile_type })
}
