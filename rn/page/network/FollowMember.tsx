import { FollowButtonView } from '@/components/button/FollowButtonView'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import type { Follow } from '@/core/list/Follow'
import { usePageContext } from '@/core/page/PageContext'
import { changeById } from '@/core/store/sharedRecord'
import { cue } from '@/page/network/cue'

interface Member {
  id: number | string
  followed?: number | boolean
}

/** Follows a member, or no longer. Every open page learns of it. */
export function FollowMember({ id: uid, followed }: Member) {
  const context = usePageContext()
  return <FollowButtonView followed={followed} fetchFollow={isFollowed => cue(context, uid, isFollowed ? 0 : 1)} />
}

/** Keeps a list of members in step with that. */
export const followMembers =
  <Person extends Member>(): Follow<Person> =>
  change =>
    cueFollowChanged.hear(({ cue_id, followed = 0 }) =>
      change(people => changeById(people, cue_id, { followed } as Partial<Person>)),
    )
