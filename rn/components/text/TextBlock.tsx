import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props {
  text?: string | null
  /** Nothing follows it. */
  isLast?: boolean
  style?: StyleProp<TextStyle>
}

const { Block } = makeParts(tokens => ({
  Block: text(
    { marginBottom: 12, fontSize: 15, lineHeight: 25, color: tokens['common-primary'] },
    { isLast: { marginBottom: 0 } },
  ),
}))

/** A long text of many lines, such as the description of a position. */
export const TextBlock = ({ text, isLast, style }: Props) =>
  text?.trim() ? (
    <Block isLast={isLast} style={style}>
      {text.trim()}
    </Block>
  ) : null
