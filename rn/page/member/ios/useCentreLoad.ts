import { isEmptyObject } from 'es-toolkit'
import { useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

/** How a reply of the context stands: an empty record is a failure, and can be asked for again. */
export function useCentreLoad(reply?: object) {
  const { initVipCenterDetail } = useIOSPay()
  const [failed, setFailed] = useState<object>()
  const isLoading = !reply || failed === reply
  const status: LoadStatus = isLoading ? 'loading' : isEmptyObject(reply) ? 'error' : 'success'
  return {
    status,
    retry() {
      setFailed(reply)
      initVipCenterDetail?.()
    },
  }
}
