import { createReducer } from '@/core/store/createReducer'
import type { CompanyNotice } from '@/page/content/notice/company/CompanyNotice'
import { addNotices, changeLoading, noNotices, unfoldNotice } from '@/page/content/notice/feed/noticeSlice'

/** The notices from companies. */
export const company_notice_list = createReducer(noNotices<CompanyNotice>(), {
  notice_list: addNotices<CompanyNotice>,
  change_company_notice_list_loading: changeLoading<CompanyNotice>,
  notice_add_comment: unfoldNotice<CompanyNotice>,
})
