import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'

const likeReply = record({ show_update_uniqname_guide: number })

/** Whoever likes a comment without having chosen a nickname is led to one, if the server says so. */
export function guideToNickname(react_id: string, reply: unknown) {
  if (likeReply(reply)?.show_update_uniqname_guide === 1) openUniqNicknameGuidePage(react_id, { fr: 3 })
}
