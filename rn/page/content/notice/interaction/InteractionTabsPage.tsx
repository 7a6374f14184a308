/*
 * Shows the received and the sent list of one kind side by side in tabs. The route's `type`
 * chooses between comments and likes, and with it the title, both lists and the click events.
 */
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping_by_key } from '@/core/tracking/ping'
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'

const route = record({ type: text })

/**
 * The events stand in the order of the tabs below, received first: for likes, tab 1 records
 * `page_likes_sent_click`.
 */
const kinds = {
  comment: { title: '评论', events: ['page_comment_received_click', 'page_comment_sent_click'] },
  like: { title: '点赞', events: ['page_likes_received_click', 'page_likes_sent_click'] },
} as const

/** Comments or likes: those that the member got beside those that the member gave. */
export default function InteractionTabsPage() {
  // Any value but `like`, or none, gives comments.
  const type = useRoute(route).type === 'like' ? 'like' : 'comment'
  const { title, events } = kinds[type]
  return (
    <Page pageTitle={title}>
      <ScrollableTabView onChangeTab={({ i }) => ping_by_key(events[i] ?? '', {})}>
        <InteractionNoticeList tabLabel="收到的" business={{ type, tab: 'received' }} />
        <InteractionNoticeList tabLabel="发出的" business={{ type, tab: 'send' }} />
      </ScrollableTabView>
    </Page>
  )
}
