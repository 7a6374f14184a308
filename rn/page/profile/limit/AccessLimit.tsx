/*
 * Asks for the limit once when the page opens and uses the one answer twice: for the end of the
 * countdown, and for a page-show ping that also needs the member's own record. The countdown does
 * not wait for that record. Closing goes through the host and needs the page's react_id.
 */
import { useEffect, useState } from 'react'
import { useCountdown } from '@/components/hook/useCountdown'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { AccessLimitView } from '@/page/profile/limit/AccessLimitView'
import { getLimitStatus } from '@/page/profile/limit/limitStatus'

const label = 'AccessLimit'

/** Tells a member who has looked at too many profiles when there are more. */
export default function AccessLimit() {
  const { react_id } = usePageContext()
  const [end, setEnd] = useState<number>()

  useEffect(() => {
    let isOpen = true
    const status = getLimitStatus()
    status.then(answer => {
      // Seconds become milliseconds here: a left_time of 3600 puts the end 3,600,000 ms ahead.
      // After a failed request there is no left_time, and end stays undefined.
      if (isOpen && 'left_time' in answer) setEnd(Date.now() + answer.left_time * 1000)
    })
    Promise.all([getMyInfoPromise(label), status]).then(([own, { limit_time_type, limit_num }]) => {
      if (!isOpen) return
      ping({
        event_name: 'search_limit_page_show',
        req: { component: label },
        page_type: 'app',
        limit_type: 2,
        limit_time_type,
        limit_num,
        mem_st: own?.mem_st ?? 0,
        mem_id: own?.mem_id ?? 0,
        action: 1,
      })
    })
    return () => {
      isOpen = false
    }
  }, [])

  return <AccessLimitView {...useCountdown(end)} onClose={() => react_id && KeltoNative.close_self?.(react_id)} />
}
