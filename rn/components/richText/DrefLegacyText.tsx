import type { ColorValue } from 'react-native'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { NodePressEvent, RichTextProps } from '@/components/richText/RichTextProps'

interface Props extends Omit<RichTextProps, 'onPress'> {
  textColor?: ColorValue
  /** A press that no link of the text takes. */
  callback?: (event: NodePressEvent) => void
  /** The same, under the name that headers give. */
  onClickContent?: (event: NodePressEvent) => void
}

/** `DrefRichText` with the properties of its older callers. */
export const DrefLegacyText = ({ textColor, style, callback, onClickContent = callback, ...props }: Props) => (
  <DrefRichText
    {...props}
    style={textColor === undefined ? style : [style, { color: textColor }]}
    onPress={onClickContent && (event => event.navigated || onClickContent(event))}
  />
)
