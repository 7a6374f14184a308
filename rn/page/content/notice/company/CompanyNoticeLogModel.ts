/*
 * Records what happens to company notices and opens them. The log made by noticeLog is spread into
 * the model, and OpenNoticeItem adds navigation.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import type { CompanyNotice } from '@/page/content/notice/company/CompanyNotice'
import { noticeLog } from '@/page/content/notice/feed/noticeLog'

const log = noticeLog('company_notice_list', ({ target, crtime, type, id }: CompanyNotice) => ({
  url: target,
  send_ts: crtime,
  type,
  msg_id: id,
}))

/** What tracking learns of the notices from companies, and how one is opened. */
export const CompanyNoticeLogModel = {
  ...log,

  OpenNoticeItem(context: { react_id?: string } | null | undefined, notice?: CompanyNotice | null) {
    // Without a target or the host's open_schema nothing opens, but the click is still recorded.
    if (KeltoNative.open_schema && notice?.target) openSchema(context?.react_id ?? '', notice.target)
    log.logNoticeClick(context, notice)
  },
}
