import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import { logV2 } from '@/core/tracking/pingUrls'
import { addQueryStr } from '@/core/util/urls'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'

type Context = { react_id?: string } | null | undefined

const getInfoFromItem = ({ target, crtime, notice_tag, send_uid_list }: FeedNotice) => ({
  url: target,
  send_ts: crtime,
  notice_tag,
  send_uid_list,
})

function logAction(context: Context, notice: FeedNotice | null | undefined, action: string) {
  if (notice) logV2(context?.react_id ?? '', 'feed_notice_list', { action, ...getInfoFromItem(notice) })
}

const log = (action: string) => (context: Context, notice?: FeedNotice | null) => logAction(context, notice, action)
const logNoticeClick = log('notice_click')

/** What tracking learns of the notices, and how one is opened. */
export const FeedNoticeLogModel = {
  logNoticeClick,
  logHistoryClick: log('history_click'),
  logNoticeShow: log('notice_show'),
  logMultipleShow: log('multiple_show'),
  logAction,
  getInfoFromItem,

  openNoticeItem(context: Context, notice?: FeedNotice | null) {
    if (KeltoNative.open_schema && notice?.target) {
      // The comments open with the latest first.
      openSchema(context?.react_id ?? '', addQueryStr(notice.target, 'comments_orderby_mode=2'))
    }
    logNoticeClick(context, notice)
  },
}
