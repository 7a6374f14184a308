/*
 * Puts the member's own comments and likes into two tabs, each a list with the `send` tab. Since
 * neither list gets a count of new notices or turns off its show record, each records its show
 * with an `unread_num` of 0.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Page } from '@/components/page/Page'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'

/** What the member has written and liked. */
export default function MyInteractionsPage({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <Page pageTitle="我的互动" wrapperStyle={style}>
      <ScrollableTabView renderTabBar={() => <ScrollableTabBar />}>
        <InteractionNoticeList tabLabel="我的评论" business={{ type: 'comment', tab: 'send' }} />
        <InteractionNoticeList tabLabel="我的点赞" business={{ type: 'like', tab: 'send' }} />
      </ScrollableTabView>
    </Page>
  )
}
