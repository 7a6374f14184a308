import { CueHelper } from '@/page/network/CueHelper'

/** Follows a member, or no longer. Answers the state that holds then, or nothing where the server refused. */
export async function cue({ react_id }: { react_id: string }, uid: number | string, isFollowed?: boolean | number) {
  let now: number | undefined
  const onSuccess = (follow: number) => {
    now = follow
  }
  await CueHelper.cueOne({ uid, targetCueStatus: isFollowed ? 0 : 1, react_id, onSuccess })
  return now
}
