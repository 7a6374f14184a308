import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import { FollowMember } from '@/page/network/FollowMember'

type Id = number | string

/** Follows the member of a profile, or no longer. */
export const FollowButton = ({ uid2, followed }: { uid2: Id; followed: boolean }) => (
  <FollowMember id={uid2} followed={followed} />
)

/** Hears whether the member is followed from elsewhere. It draws nothing. */
export function FollowStatusSync({ uid2, onChange }: { uid2: Id; onChange: (followed: boolean) => void }) {
  useBroadcast(cueFollowChanged, ({ cue_id, followed }) => {
    if (isSameId(cue_id, uid2)) onChange(Boolean(followed))
  })
  return null
}
