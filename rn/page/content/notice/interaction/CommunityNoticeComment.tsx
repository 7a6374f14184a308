/*
 * Shows the received comments list as a page of its own. What `noticeRoute` returns is spread
 * after `business`, so a prop of the same name in it would win.
 */
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'
import { noticeRoute } from '@/page/content/notice/interaction/noticeRoute'

/** Comments, replies and mentions that the member got. */
export default function CommunityNoticeComment() {
  return (
    <Page pageTitle="评论和@">
      <InteractionNoticeList business={{ type: 'comment', tab: 'received' }} {...noticeRoute(usePageContext())} />
    </Page>
  )
}
