/*
 * Lays out the topic square: two entry cards on top, then four tabs, each in a pane of its own. A
 * route parameter chooses the tab that is shown first. The first and last tabs are separate
 * components, while the two between them use TopicSquareList directly and differ only in label and
 * list type.
 */
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { EntryCardWrap } from '@/page/content/topic/piece/EntryCardParts'
import { TopicCard } from '@/page/content/topic/piece/TopicCard'
import { besideEdges, SquarePane } from '@/page/content/topic/square/SquarePane'
import { TopicSquareAllTabWithInvite } from '@/page/content/topic/square/TopicSquareAllTabWithInvite'
import { TopicSquareList } from '@/page/content/topic/square/TopicSquareList'
import { TopicSquareMyCreateTab } from '@/page/content/topic/square/TopicSquareMyCreateTab'
import { ListType } from '@/page/record/topic/ListType'

const route = record({ tab: number })

/** All topics of the community, and those with which the member has to do. */
export default function GossipTopicsSquare() {
  const context = usePageContext()
  // The value is a ListType and not a position. initialPage subtracts ListType.all from it, so a
  // missing tab gives 0, the first pane. The panes must therefore stand in the order of the
  // ListType values.
  const { tab = ListType.all } = useRoute(route)
  // Returns a handler instead of opening at once, because open(...) itself is called during
  // rendering.
  const open = (component: string) => () =>
    openSchemaThrottle(context, screenRoute(component, { fr: 'gossip_topics_square' }))
  return (
    <Page pageTitle="话题广场">
      <EntryCardWrap>
        <TopicCard onPress={open('CommunityNoticeInvite')}>收到的邀请</TopicCard>
        <TopicCard onPress={open('InviteCentrePage')}>邀请参与</TopicCard>
      </EntryCardWrap>
      <ScrollableTabView initialPage={tab - ListType.all}>
        <SquarePane tabLabel="全部">
          <TopicSquareAllTabWithInvite />
        </SquarePane>
        <SquarePane tabLabel="关注">
          <TopicSquareList listType="myFollow" style={besideEdges} />
        </SquarePane>
        <SquarePane tabLabel="参与">
          <TopicSquareList listType="IParticipateIn" style={besideEdges} />
        </SquarePane>
        <SquarePane tabLabel="我创建的">
          <TopicSquareMyCreateTab />
        </SquarePane>
      </ScrollableTabView>
    </Page>
  )
}
