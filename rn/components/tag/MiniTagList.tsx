/*
 * Draws a row of tiny outlined tags from plain texts or from objects that bring their own colours.
 * Both forms are brought to one shape before drawing, and colours in the data win over the styles
 * that the caller gives for all tags.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export type MiniTag = string | { label?: string; color?: string; bg_color?: string }

interface Props {
  data?: readonly MiniTag[] | null
  /** The row's. */
  style?: StyleProp<ViewStyle>
  tagStyle?: StyleProp<ViewStyle>
  tagTextStyle?: StyleProp<TextStyle>
}

const { Row, Tag, Label } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row' }),
  Tag: view(
    {
      paddingHorizontal: 2,
      marginRight: 4,
      borderWidth: StyleSheet.hairlineWidth,
      borderRadius: 3,
      borderColor: tokens['common-tertiary'],
    },
    // Where room is short, the short tags stay whole.
    { long: { flexShrink: 1 } },
  ),
  Label: text({ fontSize: 10, lineHeight: 14, letterSpacing: 0, color: tokens['common-tertiary'] }),
}))

export function MiniTagList({ data, style, tagStyle, tagTextStyle }: Props) {
  if (!data?.length) return null
  // The row is drawn even when no entry has a label, so its own style can still take up room.
  return (
    <Row style={style}>
      {data.map((tag, index) => {
        const { label, color, bg_color } = typeof tag === 'string' ? { label: tag } : tag
        // Entries without a label are skipped here and not filtered out before, so the keys of the
        // others remain their places in data.
        if (!label) return null
        // Up to four characters a tag keeps its width; from five on it may shrink and its text is
        // cut at the end.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
          <Tag key={index} long={label.length > 4} style={[tagStyle, bg_color ? { backgroundColor: bg_color } : null]}>
            <Label numberOfLines={1} style={[tagTextStyle, color ? { color } : null]}>
              {label}
            </Label>
          </Tag>
        )
      })}
    </Row>
  )
}
