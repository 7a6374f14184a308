/*
 * Draws a one-line strip that names the member's choice and offers to say why. It keeps no state:
 * the parent decides when it is shown, and both presses go back through callbacks.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /** What the member chose. */
  selectionText: string
  onPress: () => void
  /**
   * Only reports the press; the strip stays until the parent stops rendering it.
   */
  onClose: () => void
}

/**
 * Words takes the free width, so a long choice is cut to one line and never pushes the way on or
 * the cross out of the row.
 */
const { Row, Words, Way, Close } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingLeft: 16,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 13, color: tokens['common-primary'] }),
  Way: text({ fontSize: 13, color: tokens['common-link'] }),
  Close: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 40 }),
}))

/** After a vote: an offer to say more about it. */
export function SupplementPrompt({ selectionText, onPress, onClose }: Props) {
  const { tokens } = useTheme()
  // The whole row takes the press, while the button role sits on 说说理由 alone. A choice of 回老家 reads
  // 你选择了「回老家」.
  return (
    <Row accessibilityRole="none" onPress={onPress}>
      <Words numberOfLines={1}>{`你选择了「${selectionText}」`}</Words>
      <Way accessibilityRole="button">说说理由</Way>
      <Close accessibilityLabel="关闭" onPress={onClose}>
        <IconPicture kind="close" size={12} color={tokens['common-secondary']} />
      </Close>
    </Row>
  )
}
