import { FollowButtonView } from '@/components/button/FollowButtonView'
import type { Follow } from '@/core/list/Follow'
import { usePageContext } from '@/core/page/PageContext'
import { changeById } from '@/core/store/sharedRecord'
import { CueHelper } from '@/page/network/CueHelper'
import { cue } from '@/page/network/cue'

interface Member {
  id: number | string
  followed?: number | boolean
}

/** Follows a member, or no longer. Every open page learns of it. */
export function FollowMember({ id: uid, followed }: Member) {
  const context = usePageContext()
  return <FollowButtonView followed={followed} fetchFollow={isFollowed => cue(context, uid, isFollowed)} />
}

/** Keeps a list of members in step with that. */
export const followMembers =
  <Person extends Member>(): Follow<Person> =>
  change =>
    CueHelper.addListener((id, followed) => change(people => changeById(people, id, { followed } as Partial<Person>)))
      .remove
