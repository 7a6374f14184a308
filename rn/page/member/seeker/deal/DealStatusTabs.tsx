/*
 * Draws a row of four tabs and marks the one for the current status. It keeps no state: the caller
 * passes the status in, hears of a tap through onTabPress and has to pass the new status back for
 * the mark to move. Without a status, the tab for all orders is marked.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { DealStatus } from '@/page/member/seeker/deal/JobPushDeal'

interface Props {
  /** Links write it as a text. */
  status?: DealStatus | `${DealStatus}`
  /**
   * Gets the number even where status came as a text, and is also called for the tab that is
   * already chosen.
   */
  onTabPress: (status: DealStatus) => void
}

const tabs = [
  { status: DealStatus.all, name: '全部' },
  { status: DealStatus.inProgress, name: '进行中' },
  { status: DealStatus.completed, name: '已完成' },
  { status: DealStatus.closed, name: '已关闭' },
]

/**
 * Row has a fixed height, so the Bar can come and go without moving what lies below.
 */
const { Row, Tab, Name, Bar } = makeParts((tokens, isDark) => ({
  Row: view({
    flexDirection: 'row',
    height: scaleSize(100),
    paddingTop: scaleSize(16),
    backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa',
  }),
  Tab: touchable({ alignItems: 'center', paddingHorizontal: scaleSize(26) }),
  Name: text(
    {
      fontSize: scaleSize(30),
      fontWeight: 'normal',
      lineHeight: scaleSize(40),
      color: isDark ? tokens['common-secondary'] : '#6E727A',
    },
    { chosen: { fontWeight: '500', color: tokens['common-primary'] } },
  ),
  Bar: view({
    width: scaleSize(40),
    height: scaleSize(4),
    marginTop: scaleSize(8),
    borderRadius: scaleSize(2),
    backgroundColor: tokens['common-primary'],
  }),
}))

/** Orders by how they stand. */
export const DealStatusTabs = ({ status: current = DealStatus.all, onTabPress }: Props) => (
  <Row accessibilityRole="tablist">
    {tabs.map(({ status, name }) => {
      // Number lets '2' and 2 both choose 进行中; compared as a text, '2' would match no tab. A
      // status that is none of the four leaves all of them unmarked.
      const chosen = status === Number(current)
      return (
        <Tab key={status} accessibilityRole="tab" aria-selected={chosen} onPress={() => onTabPress(status)}>
          <Name chosen={chosen}>{name}</Name>
          {chosen ? <Bar /> : null}
        </Tab>
      )
    })}
  </Row>
)
