import { Platform, StyleSheet, type TextProps } from 'react-native'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { Text } from '@/core/theme/Text'

type Props = ({ rich: true } & RichTextProps) | ({ rich?: false } & TextProps)

/** A line as high as its box: the text's `style` gives the `height`. */
export function LineHeightText(props: Props) {
  const style = StyleSheet.flatten(props.style) ?? {}
  const lineHeight = Number(style.height) - (Platform.OS === 'android' ? 2 : 0)
  if (props.rich) return <DrefRichText {...props} style={{ ...style, lineHeight }} />

  const { rich: _, ...text } = props
  return <Text {...text} style={{ ...style, lineHeight }} />
}
