import { debounce } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { FollowPill } from '@/components/button/FollowPill'

interface Props {
  /** Whether the member follows already. Records give it as 0 and 1. */
  concernStatus?: boolean | number
  updateConcernStatus: () => void
}

/** For callers who name it. Of a burst of presses it tells the last. `FollowButtonView` is the usual one. */
export function FollowToggleButton({ concernStatus, updateConcernStatus }: Props) {
  const latest = useRef(updateConcernStatus)
  latest.current = updateConcernStatus
  const [update] = useState(() => debounce(() => latest.current(), 300))

  // The member has tapped: leaving the page takes nothing back.
  useEffect(
    () => () => {
      update.flush()
      update.cancel()
    },
    [update],
  )
  return <FollowPill followed={Boolean(concernStatus)} onPress={update} />
}
