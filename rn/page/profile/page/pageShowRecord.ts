import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { readLicInfo } from '@/page/recruit/readLicInfo'

/** One record for all profiles that lie over one another. */
const shown = forRun(() => ({ isSent: false }))

/** Says once that the profile was shown, and who looked at it. */
export function usePageShowRecord(data?: ProfileBasicData) {
  const { req } = usePageContext()
  const isHere = Boolean(data)
  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes of the profile are no new showing
  useEffect(() => {
    if (!data || shown().isSent) return
    shown().isSent = true
    const fields = { dist: data.card?.dist, activity_id: data.activitySkin }
    readLicInfo().then(seat =>
      contact_detail_new_ping({
        event_name: 'profile_main_page',
        ping_type: 'show',
        req,
        ...fields,
        ...seat,
      }),
    )
  }, [isHere])

  useEffect(
    () => () => {
      shown().isSent = false
    },
    [],
  )
}
