/*
 * Puts the list of new comments under followed content on a titled page.
 */
import { Page } from '@/components/page/Page'
import { FollowedContentList } from '@/page/content/notice/community/FollowedContentList'

export default function CommunityNoticeFollowContent() {
  return (
    <Page pageTitle="关注内容更新">
      <FollowedContentList />
    </Page>
  )
}
