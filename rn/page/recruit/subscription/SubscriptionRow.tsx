/*
 * Draws one subscription as a row: its short name, a pencil for editing, a bar for how many
 * talents were viewed and a count of those who have moved. A tap on the name, the bar or the count
 * goes to `onPress` with the part that was hit, and the parent decides what opens. Editing is
 * handled here, because the target is the same wherever the row stands. The row keeps no state of
 * its own; names, counts and widths are worked out from the record on each render.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { afterSheet } from '@/core/message/afterSheet'
import { watchRecord } from '@/core/store/sharedRecord'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import type { SubscriptionPart } from '@/page/recruit/subscription/chooseSubscription'
import {
  barWidth,
  getBrowseRate,
  getNewMoves,
  getShortName,
  getViewedWidth,
  handleFormatNumber,
} from '@/page/recruit/subscription/subscriptionTexts'
import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import pencil from '@/resource/profile/ic_edit_pencil.png'

interface Props {
  subscription: TalentSubscription
  onPress: (subscription: TalentSubscription, part: SubscriptionPart) => void
  /** Makes room for the editor first. */
  beforeEdit?: () => void
}

const { Row, Line, Title, Name, Edit, Pencil, Blocks, Block, Label, Bar, Viewed, Counts, Count, New } = makeParts(
  tokens => ({
    Row: view({
      gap: 12,
      // The card that holds the rows cuts off the last line.
      marginBottom: -1,
      paddingVertical: 16,
      borderBottomWidth: 1,
      borderBottomColor: tokens['common-border'],
    }),
    Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
    Title: touchable({ flex: 1 }),
    Name: text({ fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
    Edit: touchable({}),
    Pencil: image({ width: 16, height: 16, tintColor: tokens['common-tertiary'] }),
    Blocks: view({ flexDirection: 'row', gap: 24 }),
    Block: touchable({ gap: 8 }),
    Label: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
    Bar: view({
      width: barWidth,
      height: 4,
      borderRadius: 2,
      overflow: 'hidden',
      backgroundColor: tokens['tag-gray-bg'],
    }),
    Viewed: view({ height: 4, borderRadius: 2, backgroundColor: tokens['common-primary'] }),
    Counts: view({ flexDirection: 'row', alignItems: 'baseline', gap: 4 }),
    Count: text({ fontSize: 14, fontWeight: '500', lineHeight: 18, color: tokens['common-primary'] }),
    New: text({ fontSize: 12, lineHeight: 17, color: tokens['common-red'] }),
  }),
)

/** What a recruiter looks for, how many of those people were looked at, and how many have moved. */
export const SubscriptionRow = observer(function SubscriptionRow({ subscription, onPress, beforeEdit }: Props) {
  // All that is drawn is read from `current` inside the `observer`, so a change made to the shared
  // record, as `dropNewMoves` does, can reach the row without new props. `onPress` still hands
  // back the `subscription` that was passed in.
  const current = watchRecord(subscription)
  // A record without counts still gives a whole row: "0/0", an empty bar and a 0.
  const { id, statistics_total = {} } = current
  const newMoves = getNewMoves(current)
  const name = getShortName(current)
  // The width is 0 only when there are no talents at all. Otherwise it stays between 5 and 120: 1
  // of 1000 would be 0.12 and is raised to 5, 50 of 100 gives 60, and even 0 of 100 shows a stub
  // of 5.
  const width = getViewedWidth(statistics_total)
  const handleEditScribe = () => {
    const open = () =>
      openRecruiterPage('jobs/b/job_talent_subscribe_edit', { fr: 'jobRecuritor', id }, { title: '编辑订阅' })
    // Without `beforeEdit` nothing lies over the page and the editor opens at once. With it, as in
    // `TalentSubscribePanel`, the drop-down is told to close first and the opening is left to
    // `afterSheet`; the order matters, since the editor is meant to come after the closing.
    if (!beforeEdit) return open()
    beforeEdit()
    afterSheet(open)
  }
  return (
    <Row>
      <Line>
        <Title accessibilityRole="button" pressThrottle={500} onPress={() => onPress(subscription, 'title')}>
          <Name numberOfLines={1}>{name}</Name>
        </Title>
        <Edit accessibilityLabel={`编辑${name}`} hitSlop={12} pressThrottle={500} onPress={handleEditScribe}>
          <Pencil source={pencil} />
        </Edit>
      </Line>
      <Blocks>
        <Block accessibilityRole="button" pressThrottle={500} onPress={() => onPress(subscription, 'browse')}>
          <Label>浏览率({getBrowseRate(statistics_total)})</Label>
          <Bar>{width > 0 ? <Viewed style={{ width }} /> : null}</Bar>
        </Block>
        <Block accessibilityRole="button" pressThrottle={500} onPress={() => onPress(subscription, 'trend')}>
          <Label>近期有动向</Label>
          <Counts>
            <Count>{handleFormatNumber(statistics_total.has_dynamic_cnt ?? 0)}</Count>
            {newMoves ? <New>{newMoves}</New> : null}
          </Counts>
        </Block>
      </Blocks>
    </Row>
  )
})
