/*
 * Draws pairs of title and content as rows inside one touchable, so a press on any of them calls
 * the same callback, which is not told the row. The ground is an absolutely placed layer drawn
 * first: the rows lie over it, and it also covers the padding around them. Each content is kept to
 * a single line.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  /**
   * Missing data draws no rows, and a missing content counts as empty. Line breaks are dropped
   * without a space: "产品经理\r\n数据产品" becomes "产品经理数据产品".
   */
  data?: readonly { title: string; content?: string }[]
  clickCallback?: () => void
  styles?: {
    /**
     * Goes to the ground, which has no children, so padding set here does not move the words.
     */
    Content?: StyleProp<ViewStyle>
    Title?: StyleProp<TextStyle>
    Border?: StyleProp<ViewStyle>
    Desc?: StyleProp<TextStyle>
  }
}

const { SelectWrap, SelectContent, SelectLine, SelectTitle, SelectTitleBorder, SelectDesc } = makeParts(tokens => ({
  SelectWrap: touchable({ paddingHorizontal: 12, paddingVertical: 8 }),
  // The ground beneath the lines.
  SelectContent: view({
    position: 'absolute',
    inset: 0,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  SelectLine: view({ flexDirection: 'row', alignItems: 'center', height: 24 }),
  SelectTitle: text({ fontSize: 13, color: tokens['common-primary'] }),
  SelectTitleBorder: view({ width: 1, height: 10, marginHorizontal: 8, backgroundColor: tokens['common-disabled'] }),
  SelectDesc: text({ flex: 1, fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Titled lines, pressed as one. */
export const SelectList = ({ data = [], clickCallback, styles }: Props) => (
  <SelectWrap onPress={clickCallback}>
    <SelectContent style={styles?.Content} />
    {data.map(({ title, content = '' }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines have nothing else of their own
      <SelectLine key={index}>
        <SelectTitle style={styles?.Title}>{title}</SelectTitle>
        <SelectTitleBorder style={styles?.Border} />
        <SelectDesc numberOfLines={1} style={styles?.Desc}>
          {content.replace(/[\r\n]/g, '')}
        </SelectDesc>
      </SelectLine>
    ))}
  </SelectWrap>
)
