import { StyleSheet, type TextProps } from 'react-native'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { isIOS } from '@/core/device/isIOS'
import { Text } from '@/core/theme/Text'

type Props = ({ rich: true } & RichTextProps) | ({ rich?: false } & TextProps)

/** A line as high as its box: the text's `style` gives the `height`. */
export function LineHeightText(props: Props) {
  const style = StyleSheet.flatten(props.style) ?? {}
  const lineHeight = Number(style.height) - (isIOS() ? 0 : 2)
  if (props.rich) return <DrefRichText {...props} style={{ ...style, lineHeight }} />

  const { rich: _, ...text } = props
  return <Text {...text} style={{ ...style, lineHeight }} />
}
