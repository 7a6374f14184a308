import { useEffect, useState } from 'react'
import { FollowPill, type FollowPillColours } from '@/components/button/FollowPill'
import { useSending } from '@/core/form/useSending'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'

type Followed = boolean | number | undefined

interface Props extends FollowPillColours {
  followed?: Followed
  /** Hears of each press with the state that it met. */
  onPress?: (followed: boolean) => void
  /** Asks for the other state and answers with the one that holds then; with nothing, all stays as it is. */
  fetchFollow: (followed: boolean) => Promise<Followed>
}

/** A follow button that keeps its state, one request at a time. */
export function FollowButtonView({ followed, onPress, fetchFollow, ...colours }: Props) {
  const [state, setState] = useState(Boolean(followed))
  useEffect(() => setState(Boolean(followed)), [followed])

  const { isSending, send } = useSending(async () => {
    onPress?.(state)
    const next = await fetchFollow(state)
    if (next !== undefined) setState(Boolean(next))
  })
  const press = useDeliberateTap(state, send)
  return <FollowPill {...colours} followed={state} isAsking={isSending} onPress={press} />
}
