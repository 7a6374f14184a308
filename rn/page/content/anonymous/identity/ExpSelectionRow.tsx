/*
 * Draws one label of the chooser as a checkbox row with its text and verification mark. The row
 * holds no state: whether it is ticked comes from the parent, and a tap sends back the item with
 * the opposite action, so a ticked row asks for 'unselect'. The tick changes only once the parent
 * passes a new value.
 */
import { CheckMark } from '@/components/choice/CheckMark'
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy375 } from '@/core/device/screen'
import { expLabel, type IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

interface Props {
  item: IdentityExpItem
  selected: boolean
  handleExpItemClick: (item: IdentityExpItem, action: 'select' | 'unselect') => void
}

/**
 * The label is at most 232 wide and its cut text at most 200, both before scaling, which leaves 32
 * for a prefix and suffix beside a long text.
 */
const { Row, Label, Text } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginBottom: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Label: view({ flexDirection: 'row', marginLeft: 12, maxWidth: px2dpBy375(232) }),
  Text: text({ fontSize: 15, color: tokens['common-primary'] }, { cut: { flexShrink: 1, maxWidth: px2dpBy375(200) } }),
}))

export function ExpSelectionRow({ item, selected, handleExpItemClick }: Props) {
  // Only the profession is cut to one line with a width limit. Prefix and suffix are drawn in
  // full, and left out when empty.
  const { prefix, profession, suffix, is_verified } = item
  return (
    <Row
      accessibilityRole="checkbox"
      accessibilityLabel={expLabel(item)}
      aria-checked={selected}
      onPress={() => handleExpItemClick(item, selected ? 'unselect' : 'select')}
    >
      <CheckMark checked={selected} />
      <Label>
        {prefix ? <Text>{prefix}</Text> : null}
        <Text cut numberOfLines={1}>
          {profession}
        </Text>
        {suffix ? <Text>{suffix}</Text> : null}
      </Label>
      <PositionVerifiedMark isPositionJudge={Boolean(is_verified)} />
    </Row>
  )
}
