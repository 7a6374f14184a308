/*
 * Shows the list of all topics under a header with two counts of the member's part and the topic
 * of the day, all supplied by one hook. The header is handed to the list and scrolls with it,
 * while the button for creating a topic is the list's sibling in the pane.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { CreateTopicEntryButton } from '@/page/content/topic/create/CreateTopicEntryButton'
import { TodayInviteTopicCard } from '@/page/content/topic/piece/TodayInviteTopicCard'
import { besideEdges, SquarePane } from '@/page/content/topic/square/SquarePane'
import { TopicSquareList } from '@/page/content/topic/square/TopicSquareList'
import { useTodayInviteAndPartake } from '@/page/content/topic/square/useTodayInviteAndPartake'

const { Header, Line, Count } = makeParts((tokens, isDark) => ({
  Header: view({ paddingTop: 12 }),
  Line: text({ marginBottom: 12, fontSize: 12, color: tokens['common-secondary'] }),
  Count: text({ fontSize: 12, color: isDark ? tokens['common-blue'] : color.blue_500 }),
}))

/** All topics, under what the member has written and the topic of the day. */
export function TopicSquareAllTabWithInvite() {
  // Both counts read 0 while partakeInfo is undefined.
  const { todayInvite, partakeInfo: { week = 0, total = 0 } = {} } = useTodayInviteAndPartake()
  // The non-breaking spaces keep a line from breaking right beside a number. noGap may be declared
  // further down, since it is read at render, after the module has run.
  const header = (
    <Header>
      <Line>
        本周参与<Count>{`\u00a0${week}\u00a0`}</Count>个，累计<Count>{`\u00a0${total}\u00a0`}</Count>个
      </Line>
      <TodayInviteTopicCard info={todayInvite} style={noGap} />
    </Header>
  )
  return (
    <SquarePane>
      <TopicSquareList listType="all" ListHeaderComponent={header} style={besideEdges} />
      <CreateTopicEntryButton logTabType="all" />
    </SquarePane>
  )
}

/** The rows below bring their own. */
const noGap = { marginBottom: 0 }
