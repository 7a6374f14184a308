import { logV2 } from '@/core/tracking/pingUrls'

type Context = { react_id?: string } | null | undefined

/** What tracking learns of a list of notices: one event, and in each record what was done with which notice. */
export function noticeLog<Notice>(event: string, getInfoFromItem: (notice: Notice) => object) {
  const logAction = (context: Context, notice: Notice | null | undefined, action: string) => {
    if (notice) logV2(context?.react_id ?? '', event, { action, ...getInfoFromItem(notice) })
  }
  const log = (action: string) => (context: Context, notice?: Notice | null) => logAction(context, notice, action)
  return {
    logNoticeClick: log('notice_click'),
    logHistoryClick: log('history_click'),
    logNoticeShow: log('notice_show'),
    logMultipleShow: log('multiple_show'),
    logAction,
    getInfoFromItem,
  }
}
