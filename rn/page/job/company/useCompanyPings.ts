/*
 * Logs two kinds of entries for the company list: one when a host event says that the page is in
 * front again, and one for each company card that comes into view.
 */
import { useState } from 'react'
import type { ViewToken } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import { useWebViewBroadListener } from '@/core/events/useWebViewBroadListener'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import type { HiringCompany } from '@/page/job/company/HiringCompany'
import { isPageOnTop } from '@/page/job/isPageOnTop'

/** Records each return to the page, and answers how to record what is in view: each place once, whatever the tab. */
export function useCompanyPings() {
  const { react_id } = usePageContext()
  // Kept in state so that it outlives renders; adding to it causes none.
  const [shown] = useState(() => new Set<string>())
  useWebViewBroadListener({
    async global_info_changed({ from }) {
      // On iOS the event counts without a sender, elsewhere it needs one. The cheap test stands
      // first, so isPageOnTop is asked only when needed.
      if ((isIOS() || from) && (await isPageOnTop(react_id))) ping('job_index_seeker.company_tab.all.show')
    },
  })

  return (inView: readonly ViewToken<HiringCompany | string>[], tab?: string) => {
    for (const { item, key } of inView) {
      if (typeof item === 'string' || shown.has(key)) continue
      shown.add(key)
      const { webcid, jd_infos } = item
      ping('job_index_seeker.company_tab.com_card.show', { webcid, ejid: jd_infos?.ejid, tab })
    }
  }
}
