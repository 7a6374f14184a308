/*
 * Draws the bar under the list: a checkbox that takes all or none, and a button that publishes. It
 * keeps no state of its own. The count, the mark and the sending flag come in as props, and
 * presses go back out through the two callbacks. With selectNum 0 the button is disabled and names
 * no number; with 3 it reads 一键发布（3）.
 */
import { Button } from '@/components/button/Button'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { ifIphoneX } from '@/core/device/screen'

interface Props {
  selectNum: number
  allSelectBtn: boolean
  /**
   * Gets the state that is wanted, not the present one: a press while allSelectBtn is true passes
   * false.
   */
  handleSelectAll: (selected: boolean) => void
  issueJob: () => void
  isSending?: boolean
}

const { Bar, All, Label } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 24,
    paddingBottom: ifIphoneX(34, 12),
    backgroundColor: tokens['bg-card'],
  }),
  All: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 44 }),
  Label: text({ fontSize: 15, color: tokens['common-primary'] }),
}))

/** Chooses all that is listed, and publishes what is chosen. */
export const IntelligentPositionFooter = ({ selectNum, allSelectBtn, handleSelectAll, issueJob, isSending }: Props) => (
  <Bar>
    <All accessibilityRole="checkbox" aria-checked={allSelectBtn} onPress={() => handleSelectAll(!allSelectBtn)}>
      <CheckMark checked={allSelectBtn} />
      <Label>全选</Label>
    </All>
    <Button
      type="button_l_fixed_black_round"
      style={{ width: scaleSize(324), height: scaleSize(88) }}
      sending={isSending}
      disabled={selectNum === 0}
      onClick={issueJob}
    >
      {selectNum > 0 ? `一键发布（${selectNum}）` : '一键发布'}
    </Button>
  </Bar>
)
