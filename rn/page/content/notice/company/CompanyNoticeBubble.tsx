import { useEffect } from 'react'
import { NoticeBubble } from '@/components/tag/NoticeBubble'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyNoticeEntry } from '@/page/content/notice/company/CompanyNoticeBadge'

/** Says over a list that companies have written to the member, and leads there. */
export function CompanyNoticeBubble({ notice }: { notice: CompanyNoticeEntry }) {
  const { react_id } = usePageContext()
  const { icon, text, target, show_pings, click_pings } = notice
  const [shown] = show_pings
  // The host tells the same count again: that is no other record.
  useEffect(() => logSchema(react_id, shown), [react_id, shown])
  const open = useTapOnce(() => {
    logSchema(react_id, click_pings)
    openSchema(react_id, target)
  })
  return <NoticeBubble icon={icon} text={text} onPress={open} />
}
