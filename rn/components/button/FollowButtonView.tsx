import { useEffect, useRef, useState } from 'react'
import { FollowPill } from '@/components/button/FollowPill'
import { toast_error_handler } from '@/core/message/toast_error_handler'

type Followed = boolean | number | undefined

interface Props {
  followed?: Followed
  /** Hears of each press with the state that it met. */
  onPress?: (followed: boolean) => void
  /** Asks for the other state and answers with the one that holds then; with nothing, all stays as it is. */
  fetchFollow: (followed: boolean) => Promise<Followed>
}

/** A follow button that keeps its state, one request at a time. */
export function FollowButtonView({ followed, onPress, fetchFollow }: Props) {
  const [state, setState] = useState(Boolean(followed))
  const isAsking = useRef(false)
  useEffect(() => setState(Boolean(followed)), [followed])

  const press = async () => {
    if (isAsking.current) return
    isAsking.current = true
    onPress?.(state)
    const next = await fetchFollow(state).catch(toast_error_handler)
    if (next !== undefined) setState(Boolean(next))
    isAsking.current = false
  }
  return <FollowPill followed={state} onPress={press} />
}
