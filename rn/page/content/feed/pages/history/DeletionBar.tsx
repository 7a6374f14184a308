/*
 * Draws the bar with a checkbox for choosing everything and a button that deletes what is chosen.
 * It keeps no state: its props decide what it shows, and both presses go to its owner.
 */
import { Button } from '@/components/button/Button'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'

interface Props {
  /** How many entries are chosen. */
  count: number
  /**
   * Given by the owner, since `count` alone cannot tell whether it is everything.
   */
  isAllChosen: boolean
  /**
   * Blocks only the delete button, as a count of 0 does; the checkbox can still be pressed.
   */
  isDeleting?: boolean
  onPressAll: () => void
  onPressDelete: () => void
}

const { Bar, All, Words } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    paddingBottom: 10 + PADDING_BOTTOM,
    paddingHorizontal: 20,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  All: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, paddingRight: 16 }),
  Words: text({ fontSize: 15, color: tokens['common-primary'] }),
}))

/** Stands below the history while it is edited. */
export const DeletionBar = ({ count, isAllChosen, isDeleting = false, onPressAll, onPressDelete }: Props) => (
  <Bar>
    <All accessibilityRole="checkbox" aria-checked={isAllChosen} onPress={onPressAll}>
      <CheckMark checked={isAllChosen} />
      <Words>全选</Words>
    </All>
    <Button type="button_m_exact_blue_round" disabled={count === 0 || isDeleting} onPress={onPressDelete}>
      {count > 0 ? `删除（${count}）` : '删除'}
    </Button>
  </Bar>
)
