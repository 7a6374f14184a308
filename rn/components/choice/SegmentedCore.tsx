/*
 * Draws options as a bar of segments and lights the one whose value equals the given one. The
 * selection belongs to the caller: a press reports the option and its index, and the bar changes
 * once a new `value` comes in. The theme arrives as a prop and is put into `ThemeContext` for
 * whatever is drawn inside the bar.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

export interface Segment {
  /**
   * Is the React key and is compared strictly, so it must be unique, and 1 does not match '1'.
   */
  value: string | number
  labelName: string
}

export interface SegmentedProps<Option extends Segment> {
  options: readonly Option[]
  /**
   * If it is missing or fits no option, no segment is lit.
   */
  value?: Option['value']
  /** Also called for the segment that is selected already. */
  onChange: (option: Option, index: number) => void
  /**
   * Stretches the track over its parent and gives the segments equal shares. The right margin
   * goes, as it would push a track of 100% past the edge.
   */
  fullWidth?: boolean
  /**
   * Goes to each segment, not to the track.
   */
  itemStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/**
 * Background and words are separate parts, so `Item` and `Label` each need the `selected` flag,
 * from the same comparison.
 */
const { Track, Item, Label } = makeParts(tokens => ({
  Track: view(
    {
      flexDirection: 'row',
      marginRight: px2dpBy393(12),
      padding: px2dpBy393(2),
      borderRadius: px2dpBy393(6),
      backgroundColor: tokens['common-border'],
    },
    { fullWidth: { width: '100%', marginRight: 0 } },
  ),
  Item: touchable(
    {
      alignItems: 'center',
      paddingHorizontal: px2dpBy393(6),
      paddingVertical: px2dpBy393(3),
      borderRadius: px2dpBy393(5),
    },
    { fullWidth: { flex: 1 }, selected: { backgroundColor: tokens['bg-card'] } },
  ),
  Label: text(
    { fontSize: 12, lineHeight: 17, fontWeight: '400', color: tokens['common-secondary'] },
    { selected: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

/** For class components, which hand on the theme themselves. */
export const SegmentedCore = <Option extends Segment>({
  semanticTheme,
  options,
  value,
  onChange,
  fullWidth = false,
  itemStyle,
  labelStyle,
}: SegmentedProps<Option> & { semanticTheme: Theme }) => (
  <ThemeContext value={semanticTheme}>
    <Track accessibilityRole="tablist" fullWidth={fullWidth}>
      {options.map((option, index) => (
        <Item
          key={option.value}
          accessibilityRole="tab"
          aria-selected={option.value === value}
          fullWidth={fullWidth}
          selected={option.value === value}
          activeOpacity={0.8}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => onChange(option, index)}
          style={itemStyle}
        >
          <Label selected={option.value === value} numberOfLines={1} style={labelStyle}>
            {option.labelName}
          </Label>
        </Item>
      ))}
    </Track>
  </ThemeContext>
)
