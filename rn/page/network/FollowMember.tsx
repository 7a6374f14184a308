import { FollowButtonView } from '@/components/button/FollowButtonView'
import type { Follow } from '@/core/list/Follow'
import { usePageContext } from '@/core/page/PageContext'
import { changeById } from '@/core/store/sharedRecord'
import { CueHelper } from '@/page/network/CueHelper'

interface Member {
  id: number | string
  followed?: number | boolean
}

/** Follows a member, or no longer. Every open page learns of it. */
export function FollowMember({ id: uid, followed }: Member) {
  const { react_id } = usePageContext()
  const toggle = async (isFollowed: boolean) => {
    let now: number | undefined
    const onSuccess = (follow: number) => {
      now = follow
    }
    await CueHelper.cueOne({ uid, targetCueStatus: isFollowed ? 0 : 1, react_id, onSuccess })
    return now
  }
  return <FollowButtonView followed={followed} fetchFollow={toggle} />
}

/** Keeps a list of members in step with that. */
export const followMembers =
  <Person extends Member>(): Follow<Person> =>
  change =>
    CueHelper.addListener((id, followed) => change(people => changeById(people, id, { followed } as Partial<Person>)))
      .remove
