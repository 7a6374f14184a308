import { useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { CompanyNoticeBadge, type CompanyNoticeEntry } from '@/page/content/notice/company/CompanyNoticeBadge'

/** What the host counts of the notices from companies, as soon as it tells. */
export function useNoticeBadge() {
  const [badge, setBadge] = useState<CompanyNoticeEntry>()
  useEffect(() => {
    const change = CompanyNoticeBadge.addBadgeChangeListener(setBadge)
    const callback = CompanyNoticeBadge.addBadgeCallbackListener(setBadge)
    CompanyNoticeBadge.syncBadgeInfo()
    return hearAll(change.remove, callback.remove)
  }, [])
  return badge
}
