/*
 * Shows the received likes list as a page of its own, with the `sence` that goes into the list's
 * show record. Props from `noticeRoute` come last and win over `business`.
 */
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'
import { noticeRoute } from '@/page/content/notice/interaction/noticeRoute'

/** Likes that the member got. */
export default function CommunityNoticeLike() {
  return (
    <Page pageTitle="赞">
      <InteractionNoticeList
        business={{ type: 'like', tab: 'received', sence: 'like_notice_list' }}
        {...noticeRoute(usePageContext())}
      />
    </Page>
  )
}
