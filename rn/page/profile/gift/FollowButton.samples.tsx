/*
 * Shows the button for a member not yet followed and one followed.
 */
import { samplesOf } from '@/components/sample/Samples'
import { FollowButton } from '@/page/profile/gift/FollowButton'

export default samplesOf(FollowButton, {
  未关注: { uid2: 1005, followed: false },
  已关注: { uid2: 1008, followed: true },
})
