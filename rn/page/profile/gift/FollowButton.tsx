import { FollowButtonView } from '@/components/button/FollowButtonView'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import followAction from '@/page/profile/action/followAction'

type Id = number | string

/** Follows the member of a profile, or no longer. */
export const FollowButton = ({ uid2, followed }: { uid2: Id; followed: boolean }) => (
  <FollowButtonView
    followed={followed}
    fetchFollow={async followed => ((await followAction({ is_follow: followed, uid2 })) ? !followed : followed)}
  />
)

/** Hears whether the member is followed from elsewhere. It draws nothing. */
export function FollowStatusSync({ uid2, onChange }: { uid2: Id; onChange: (followed: boolean) => void }) {
  useBroadcast(cueFollowChanged, ({ cue_id, followed }) => {
    if (isSameId(cue_id, uid2)) onChange(Boolean(followed))
  })
  return null
}
