import { useState } from 'react'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  text: string
  /** Where the text is cut, `open` shows all of it. */
  onPress: (open?: () => void) => void
  onLongPress: () => void
  /** Shown whole, however long. */
  isWhole?: boolean
  hasFreeLinks?: boolean
  /** Shows all of it elsewhere: the text stays folded here. */
  onOpenWhole?: () => void
}

const foldedLines = 7

/** What a comment says. A long one is folded until the reader opens it. */
export function CommentText(props: Props) {
  const { text, onPress, onLongPress, isWhole = false, hasFreeLinks = false } = props
  const { tokens } = useTheme()
  const [isOpen, setOpen] = useState(isWhole)
  const { onOpenWhole: open = () => setOpen(true) } = props
  const token = (words: string) => ({ text: words, textColor: tokens['common-link'] })
  return (
    <MarkedText
      isComment={!hasFreeLinks}
      text={text}
      fontSize={16}
      numberOfLines={isOpen ? 0 : foldedLines}
      truncationToken={token('...全文')}
      foldToken={token('全文')}
      onPress={isCut => onPress(isCut ? open : undefined)}
      onPressTruncationToken={open}
      onLongPress={onLongPress}
      style={under}
    />
  )
}

const under = { marginTop: 4 }
