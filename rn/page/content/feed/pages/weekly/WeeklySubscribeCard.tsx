/*
 * Draws a tinted row that offers the weekly report, with two lines of text beside a button. It
 * keeps no state of its own: a press runs the callback it was given, and whoever renders the card
 * decides when it disappears.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * `Words` has flex 1, so the text takes the width that the button leaves.
 */
const { Card, Words, Title, Hint } = makeParts(tokens => ({
  Card: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Hint: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Offers the report for each week. */
export const WeeklySubscribeCard = ({ subscribeWeeklyOnCard }: { subscribeWeeklyOnCard: () => void }) => (
  <Card>
    <Words>
      <Title>不想错过好友的新变化？</Title>
      <Hint>订阅以后，每周一都会收到周报</Hint>
    </Words>
    <Button type="button_s_exact_blue_round" onClick={subscribeWeeklyOnCard}>
      订阅
    </Button>
  </Card>
)
