import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import { addQueryStr } from '@/core/util/urls'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { noticeLog } from '@/page/content/notice/feed/noticeLog'

const log = noticeLog('feed_notice_list', ({ target, crtime, notice_tag, send_uid_list }: FeedNotice) => ({
  url: target,
  send_ts: crtime,
  notice_tag,
  send_uid_list,
}))

/** What tracking learns of the notices, and how one is opened. */
export const FeedNoticeLogModel = {
  ...log,

  openNoticeItem(context: { react_id?: string } | null | undefined, notice?: FeedNotice | null) {
    if (KeltoNative.open_schema && notice?.target) {
      // The comments open with the latest first.
      openSchema(context?.react_id ?? '', addQueryStr(notice.target, 'comments_orderby_mode=2'))
    }
    log.logNoticeClick(context, notice)
  },
}
