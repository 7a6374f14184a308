import { useRef, useState } from 'react'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'

/** Opens a target and fires its ping. The flag, such as that of a red dot, then goes out. */
export function useOpenSchema(target: string, pings?: string | readonly string[], initial = true) {
  const { react_id } = usePageContext()
  const [flag, setFlag] = useState(initial)

  // Whoever keeps `open` opens the target of the latest drawing.
  const latest = useRef({ target, pings })
  latest.current = { target, pings }
  const [open] = useState(() => () => {
    openSchema(react_id, latest.current.target)
    logSchema(react_id, latest.current.pings)
    setTimeout(() => setFlag(false), 100)
  })
  return [flag, open] as const
}
