/*
 * Draws a row of equally wide tabs, one for each order status, and marks the active one. The
 * caller owns the status: a tap only reports a number, and the mark moves when that comes back as
 * a prop.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { isSameId } from '@/core/util/isSameId'

/**
 * The order here is the order on screen. Each status serves as key and as the value reported, so
 * it must be unique.
 */
const tabs = [
  { status: -1, label: '全部' },
  { status: 1, label: '待接单' },
  { status: 2, label: '进行中' },
  { status: 3, label: '已完成' },
  { status: 4, label: '退款' },
]

interface Props {
  status?: number | string | null
  /**
   * Also called for the tab that is already active.
   */
  onTabPress?: (status: number) => void
}

const { Row, Tab, Label, Underline } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', height: 44, backgroundColor: tokens['bg-card'] }),
  Tab: touchable({ flex: 1, alignItems: 'center', justifyContent: 'center' }),
  Label: text(
    { fontSize: 14, color: tokens['common-secondary'] },
    { active: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
  Underline: view({
    position: 'absolute',
    bottom: 0,
    width: 20,
    height: 2,
    borderRadius: 1,
    backgroundColor: tokens['common-blue'],
  }),
}))

/** Orders by how far they are. */
export const OrderStatusTabs = ({ status: active, onTabPress }: Props) => (
  <Row accessibilityRole="tablist">
    {tabs.map(({ status, label }) => {
      // Null or undefined becomes -1 and marks 全部. A 0 is not replaced, as ?? lets it through.
      const isActive = isSameId(status, active ?? -1)
      return (
        <Tab key={status} accessibilityRole="tab" aria-selected={isActive} onPress={() => onTabPress?.(status)}>
          <Label active={isActive}>{label}</Label>
          {isActive ? <Underline /> : null}
        </Tab>
      )
    })}
  </Row>
)
