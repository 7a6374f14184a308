/*
 * Shows the follow button in both of its states.
 */
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Answers with the opposite state, so a tap switches the sample.
 */
const fetchFollow = async (followed: boolean) => !followed

export default samplesOf(
  FollowButtonView,
  { 关注: { fetchFollow }, 已关注: { followed: true, fetchFollow } },
  { inline: true },
)
