import { useState } from 'react'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'

/** Opens a target and fires its ping. The flag, such as that of a red dot, then goes out. */
export function useOpenSchema(target: string, pings?: string | readonly string[], initial = true) {
  const { react_id } = usePageContext()
  const [flag, setFlag] = useState(initial)

  const open = () => {
    openSchema(react_id, target)
    logSchema(react_id, pings)
    setTimeout(() => setFlag(false), 100)
  }
  return [flag, open] as const
}
