/*
 * Puts three lists side by side as tabs under a title bar with a settings button. The page fetches
 * nothing itself: the received invitations, the topic square and the campaigns are separate
 * components inside their own panes. What the page does handle is the settings tap, which needs
 * the react_id of its context to open the next screen.
 */
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ActivityZone } from '@/page/content/topic/invite/ActivityZone'
import { ReceivedInvitesList } from '@/page/content/topic/invite/ReceivedInvitesList'
import { SquarePane } from '@/page/content/topic/square/SquarePane'
import { TopicSquareAllTab } from '@/page/content/topic/square/TopicSquareAllTab'

/**
 * The radius is half the height of 28, which gives the button fully round ends.
 */
const { Settings, Label } = makeParts(tokens => ({
  Settings: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Label: text({ fontSize: 12, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

/** Where others ask the member to take part, and where one can. */
export default function InviteCentrePage() {
  const { react_id } = usePageContext()
  // The path is joined without a slash of its own, so AppConfig.node has to end in one. It is read
  // at the tap, not at render.
  const openSettings = useTapOnce(() => openSchema(react_id, `${AppConfig.node}n/platform/user-conf/invite-setup`))
  const settings = (
    <Settings onPress={openSettings}>
      <Label>设置</Label>
    </Settings>
  )
  // ReceivedInvitesList gets no commonTrackParams here, so its records lack the fr that the
  // CommunityNoticeInvite page adds.
  return (
    <Page CustomTitleBar={<TitleBar title="邀请参与" rightComponent={settings} />}>
      <ScrollableTabView renderTabBar={() => <ScrollableTabBar />}>
        <SquarePane tabLabel="收到的邀请">
          <ReceivedInvitesList />
        </SquarePane>
        <SquarePane tabLabel="话题广场">
          <TopicSquareAllTab />
        </SquarePane>
        <SquarePane tabLabel="活动专区">
          <ActivityZone />
        </SquarePane>
      </ScrollableTabView>
    </Page>
  )
}
