/*
 * Draws a small outlined button whose visible word is also the start of what a screen reader says.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  children?: string
  /** Says what is changed to who cannot see it. */
  label?: string
  onPress: () => void
}

const { Frame, Word } = makeParts(tokens => ({
  Frame: touchable({
    paddingVertical: 4,
    paddingHorizontal: 9,
    borderWidth: 0.5,
    borderRadius: 12,
    borderColor: tokens['common-blue'],
  }),
  Word: text({ fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
}))

export function ChangeButton({ children = '更改', label = '', onPress }: Props) {
  // The frame gets this wrapped handler, not `onPress` itself.
  const press = useTapOnce(onPress)
  // Word and label are joined without a space: '更改' and '身份' are read as '更改身份'.
  return (
    <Frame activeOpacity={0.6} hitSlop={8} accessibilityLabel={`${children}${label}`} onPress={press}>
      <Word>{children}</Word>
    </Frame>
  )
}
