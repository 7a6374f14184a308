import { isEmptyObject } from 'es-toolkit'
import { useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

/** How a reply of the context stands: one without what its page shows is a failure, and can be asked for again. */
export function useCentreLoad(reply?: object, hasContent = reply !== undefined && !isEmptyObject(reply)) {
  const { initVipCenterDetail } = useIOSPay()
  const [failed, setFailed] = useState<object>()
  const isLoading = !reply || failed === reply
  const status: LoadStatus = isLoading ? 'loading' : hasContent ? 'success' : 'error'
  return {
    status,
    retry() {
      setFailed(reply)
      initVipCenterDetail?.()
    },
  }
}
