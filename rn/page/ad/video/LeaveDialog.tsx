/*
 * Shows a popup with one button to stay and one to leave. It keeps no state: the parent sets
 * visible and has to change it in answer to the callbacks. The hasReward flag changes both the
 * message and the label of the leave button.
 */
import { Button } from '@/components/button/Button'
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  visible: boolean
  /** The member has it already, and loses nothing. */
  hasReward?: boolean
  /**
   * Also runs when the popup is closed without a choice, so dismissing it counts as staying.
   */
  onStay: () => void
  onLeave: () => void
}

const { Words, Title, Text, Buttons } = makeParts(tokens => ({
  Words: view({ gap: 8, paddingHorizontal: 32, paddingBottom: 24 }),
  Title: dialogTitle(tokens),
  Text: dialogWords(tokens),
  Buttons: view({ gap: 12, paddingHorizontal: 24 }),
}))

/** Asks a member who leaves a rewarded video early. */
export const LeaveDialog = ({ visible, hasReward = false, onStay, onLeave }: Props) => (
  <PopupModal
    visible={visible}
    showTitleLine={false}
    onClose={onStay}
    footer={
      <Buttons>
        <Button type="button_xl_block_blue_round" onClick={onStay}>
          继续观看
        </Button>
        <Button type="button_xl_block_gray_round" onClick={onLeave}>
          {hasReward ? '离开' : '放弃奖励并离开'}
        </Button>
      </Buttons>
    }
  >
    <Words>
      <Title accessibilityRole="header">确定要离开吗</Title>
      <Text>{hasReward ? '奖励已经到账，可以放心离开。' : '现在离开，可能拿不到奖励。'}</Text>
    </Words>
  </PopupModal>
)
