import { useEffect, useState } from 'react'
import { isGooglePlay } from '@/core/member/withMemberCommonParams'
import { usePageContext } from '@/core/page/PageContext'

/** Whether the app is from Google Play, which may not sell everything. `init` says whether that is known. */
export function useIsGooglePlay() {
  const [is_google_play, setGooglePlay] = useState<number>()
  useEffect(() => {
    isGooglePlay().then(setGooglePlay)
  }, [])
  return { is_google_play, init: is_google_play !== undefined }
}

/** The same as the page knows it, at once. */
export function useIsGooglePlayContext() {
  const { auth_info } = usePageContext()
  return { is_google_play: auth_info.channel === 'googlePlay' ? 1 : 0 }
}
