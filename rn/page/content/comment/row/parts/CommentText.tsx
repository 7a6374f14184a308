import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  text: string
  /** Where the text is cut, `open` shows all of it. */
  onPress: (open?: () => void) => void
  onLongPress: () => void
  /** So many are shown of a long one. 0 never folds it. */
  numberOfLines?: number
  hasFreeLinks?: boolean
  textColor?: string
  /** Shows all of it. */
  onOpen?: () => void
}

/** What a comment says. A long one is folded until the reader opens it. */
export function CommentText(props: Props) {
  const { text, onPress, onLongPress, numberOfLines = 7, hasFreeLinks = false, onOpen } = props
  const { tokens } = useTheme()
  const { textColor = tokens['common-primary'] } = props
  const token = (words: string) => ({ text: words, textColor: tokens['common-link'] })
  return (
    <MarkedText
      isComment={!hasFreeLinks}
      text={text}
      textColor={textColor}
      fontSize={16}
      numberOfLines={numberOfLines}
      truncationToken={token('...全文')}
      foldToken={token('全文')}
      onPress={isCut => onPress(isCut ? onOpen : undefined)}
      onPressTruncationToken={onOpen}
      onLongPress={onLongPress}
      style={under}
    />
  )
}

const under = { marginTop: 4 }
