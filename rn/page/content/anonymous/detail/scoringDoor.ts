import { redirectToPage } from '@/page/content/gossip/open/redirectToPage'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Posts that members score, and the themes of such posts, have pages of their own. */
export const isScored = ({ scoring_subject, scoring_object }: Gossip) => Boolean(scoring_subject || scoring_object)

/** Opens the post's own page in the place of this one. */
export function redirect2ScoringDetail(react_id: string, post: Gossip, src_biz_scene?: string) {
  const { id: gid, egid, scoring_subject, scoring_object, gossip_category, request_id } = post
  const subject_id = scoring_object?.subject_gid
  const { company_well_chosen_tag: _ofList, ...gossip } = post
  redirectToPage(
    { react_id },
    subject_id ? 'ScoringObjectDetail' : 'ScoringSubjectDetail',
    {
      gid,
      egid,
      webcid: scoring_subject?.webcid,
      subject_id,
      keyboard: 0,
      gossip_category,
      comments_orderby_mode: 1,
      src_biz_scene,
      source_request_id: request_id,
    },
    { gossip },
  )
}
