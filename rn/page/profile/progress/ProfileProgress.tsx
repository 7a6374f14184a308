/*
 * Puts the completion block on the profile while something is missing, and keeps it there after
 * the last task is done. The same check runs twice: first plainly, to remember that the profile
 * was incomplete, then with that memory as `showComplete`.
 */
import { useEffect, useState } from 'react'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useSkinName } from '@/page/person/useSkinName'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { isGuideUpdateShowProgressBlock } from '@/page/profile/progress/completionGrade'
import { ProfileProgressBlock } from '@/page/profile/progress/ProfileProgressBlock'

/** Asks owners to complete their profile. Others do not see it. */
export function ProfileProgress() {
  const { data } = useFetchBasic()
  const { skinName } = useSkinName()
  // It is never set back: when the rate goes from 90 to 100 the plain check turns false, but this
  // keeps the block until the component unmounts.
  const [wasIncomplete, setIncomplete] = useState(false)
  const { uinfo, profile_completion, profile_completion_context } = data?.isMe ? data : {}
  const known = { uinfo, profile_completion, profile_completion_context }
  const isIncomplete = isGuideUpdateShowProgressBlock(known)
  useEffect(() => {
    if (isIncomplete) setIncomplete(true)
  }, [isIncomplete])

  // Who adds the last thing sees the number reach its end.
  if (!isGuideUpdateShowProgressBlock({ ...known, showComplete: wasIncomplete })) return null
  return (
    <ProfileModule name="ProfileProgressBlock">
      <ProfileProgressBlock {...known} showComplete={wasIncomplete} skinName={skinName} />
    </ProfileModule>
  )
}
