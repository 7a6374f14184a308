/*
 * Draws the spinner, the failure or the empty message for a page, and nothing on "success", when
 * `Page` draws the content beside it. As it stays mounted through these states, a ref can carry
 * the last status to the effect that reports the load.
 */
import { use, useEffect, useRef } from 'react'
import { PageSpin } from '@/components/page/PageSpin'
import { StateMessage } from '@/components/page/StateMessage'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePageContext } from '@/core/page/PageContext'
import { PagePerfContext } from '@/core/page/PagePerfContext'

export interface PageStateProps {
  loaderStatus?: LoadStatus
  loaderErrorTitle?: string
  loaderErrorDesc?: string
  onErrorClick?: () => void
  emptyText?: string
}

/** Stands in the place of a page's content until that is there, and then says how long it took. */
export function PageStateView({
  loaderStatus = 'success',
  loaderErrorTitle,
  loaderErrorDesc,
  onErrorClick,
  emptyText = '暂无数据',
}: PageStateProps) {
  const { crt } = usePageContext()
  const { trackPagePerf } = use(PagePerfContext)
  // A ref and not a state: changing it must not draw the page again.
  const wasLoading = useRef(false)

  useEffect(() => {
    // Has to read the ref before the next line overwrites it. Loading, then success reports once;
    // a page that starts on "success", or goes there straight from "error", reports nothing.
    if (loaderStatus === 'success' && wasLoading.current) trackPagePerf(crt)
    wasLoading.current = loaderStatus === 'loading'
  }, [loaderStatus, crt, trackPagePerf])

  if (loaderStatus === 'loading') return <PageSpin />
  if (loaderStatus === 'error') {
    return (
      <StateMessage
        state="error"
        title={loaderErrorTitle || '加载失败'}
        desc={loaderErrorDesc}
        btnText="点击重试"
        onPress={onErrorClick}
      />
    )
  }
  return loaderStatus === 'empty' ? <StateMessage state="empty" title={emptyText} /> : null
}
