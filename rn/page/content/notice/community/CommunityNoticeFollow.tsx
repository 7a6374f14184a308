/*
 * Puts the list of new followers on a titled page of its own.
 */
import { Page } from '@/components/page/Page'
import { NewFollowerList } from '@/page/content/notice/community/NewFollowerList'

export default function CommunityNoticeFollow() {
  return (
    <Page pageTitle="新增关注">
      <NewFollowerList />
    </Page>
  )
}
