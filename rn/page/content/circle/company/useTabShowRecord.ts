import { use, useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useCircle } from '@/page/content/circle/company/CircleContext'

/** Records each time that the member comes to a tab of a circle. It stays as it is while they read another. */
export function useTabShowRecord(eventName: string) {
  const { react_id } = usePageContext()
  const { isHidden = false } = use(PageStateContext)
  const circle = useCircle()
  useEffect(() => {
    if (!isHidden) logV2(react_id, eventName, { webcid: circle.selectedWebcid })
  }, [react_id, eventName, circle, isHidden])
}
