/*
 * Takes a text's line height from the `height` in its style and hands it on to the rich or the
 * plain text component, as `rich` tells.
 */
import { StyleSheet, type TextProps } from 'react-native'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { isIOS } from '@/core/device/isIOS'
import { makeStyles } from '@/core/theme/makeStyles'
import { Text } from '@/core/theme/Text'

type Props = ({ rich: true } & RichTextProps) | ({ rich?: false } & TextProps)

const useStyles = makeStyles(tokens => ({ plain: { color: tokens['common-primary'] } }))

/** A line as high as its box: the text's `style` gives the `height`. */
export function LineHeightText(props: Props) {
  const { plain } = useStyles()
  // A style may be an array, whose `height` can be read only once it is flattened.
  const style = StyleSheet.flatten(props.style) ?? {}
  const lineHeight = Number(style.height) - (isIOS() ? 0 : 2)
  if (props.rich) return <DrefRichText {...props} style={{ ...style, lineHeight }} />

  // `rich` is taken out so that it does not reach Text as a prop.
  const { rich: _, ...text } = props
  return <Text {...text} style={{ ...plain, ...style, lineHeight }} />
}
