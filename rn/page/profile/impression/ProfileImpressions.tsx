import { useBroadcast } from '@/core/events/useBroadcast'
import { useFetchImpressionTags } from '@/page/profile/data/useFetchImpressionTags'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { FriendImpressionsBlock } from '@/page/profile/impression/FriendImpressionsBlock'
import { impressionTagChanged } from '@/page/profile/impression/impressionTagChanged'

/** The impressions that friends have of the member. */
export function ProfileImpressions() {
  const { data = [], mutate } = useFetchImpressionTags()
  useBroadcast(impressionTagChanged, () => void mutate())
  if (data.length === 0) return null
  return (
    <ProfileModule name="profile_impressions">
      <FriendImpressionsBlock data={data} />
    </ProfileModule>
  )
}
