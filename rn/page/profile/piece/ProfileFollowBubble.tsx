/*
 * Decides whether the profile shows the invitation to follow. It needs a cue_id and an is_cue of
 * exactly 0, so a missing cue_button shows nothing, and neither does an own page or a preview.
 */
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import { FollowGuideBubble } from '@/page/profile/piece/FollowGuideBubble'

/** Over a profile whose posts are worth following, until the viewer does. */
export function ProfileFollowBubble() {
  const { data } = useFetchBasic()
  const { data: relation } = useFetchOther()
  const { cue_id, is_cue } = data?.cue_button ?? {}
  if (is_cue !== 0 || cue_id === undefined || relation?.is_follow || data?.isMe || data?.isPreview) return null
  return <FollowGuideBubble top={75} right={30} arrowLeft={43} cube_user_id={cue_id} scenPage="profile_detail" />
}
