/*
 * Draws a strip with a line of words, a label in the colour of links and a cross to close it. The
 * whole strip takes the tap, so the label needs no handler of its own; the cross is a touchable
 * inside it and answers with onClose instead.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  words: string
  /** What a tap does. */
  way: string
  onPress: () => void
  onClose: () => void
}

/**
 * Words takes the width that is left, which keeps the label and the cross at the right edge;
 * longer words are cut to one line, as the height is fixed.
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

/** Above the input: what the member has just done can be taken further. */
export function BarPrompt({ words, way, onPress, onClose }: Props) {
  const { tokens } = useTheme()
  return (
    <Row accessibilityRole="none" onPress={onPress}>
      <Words numberOfLines={1}>{words}</Words>
      <Way accessibilityRole="button">{way}</Way>
      <Close accessibilityLabel="关闭" onPress={onClose}>
        <IconPicture kind="close" size={12} color={tokens['common-secondary']} />
      </Close>
    </Row>
  )
}
