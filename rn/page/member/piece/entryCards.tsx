/*
 * Provides two pressable cards, each with an icon and a word side by side. They take the same
 * basic props and share the `row` layout, but differ in height, icon size and how their background
 * is set.
 */
import type { ColorValue, DimensionValue, ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable } from '@/components/parts/Part'

interface Props {
  onPress?: () => void
  source: ImageSourcePropType
  text: string
  color?: ColorValue
  /**
   * EntryCard has no background of its own and passes this on even when undefined. SizedEntryCard
   * applies it only when given, so its themed one remains otherwise.
   */
  backgroundColor?: ColorValue
}

const { Card, Sized, Icon, LargeIcon, Word, LargeWord } = makeParts((tokens, isDark) => {
  // `as const` keeps 'row' and 'center' as literal types; they would otherwise widen to string,
  // which React Native's style types do not accept. Of two cards side by side, `last` mirrors the
  // paddings from 4 and 15 to 15 and 4.
  const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 8 } as const
  return {
    Card: touchable(
      { ...row, height: 44, paddingLeft: 4, paddingRight: 15 },
      { last: { paddingLeft: 15, paddingRight: 4 } },
    ),
    Sized: touchable({ ...row, height: 56, backgroundColor: isDark ? tokens['bg-card'] : '#F8F8FA' }),
    Icon: netImage({ width: 12, height: 12, marginRight: 6 }),
    LargeIcon: netImage({ width: 16, height: 16, marginRight: 8 }),
    Word: text({ fontSize: 12, color: tokens['common-primary'] }),
    LargeWord: text({ fontSize: 13, color: tokens['common-primary'] }),
  }
})

/** One of two entries side by side. */
export const EntryCard = ({ onPress, source, text, color, backgroundColor, last }: Props & { last?: boolean }) => (
  <Card activeOpacity={0.8} last={last} style={{ backgroundColor }} onPress={onPress}>
    <Icon source={source} />
    <Word style={color ? { color } : undefined}>{text}</Word>
  </Card>
)

/** A higher one with a width of its own. */
export const SizedEntryCard = ({
  onPress,
  source,
  text,
  width,
  color,
  backgroundColor,
}: Props & { width?: DimensionValue }) => (
  <Sized activeOpacity={0.8} style={[{ width }, backgroundColor ? { backgroundColor } : null]} onPress={onPress}>
    <LargeIcon source={source} />
    <LargeWord style={color ? { color } : undefined}>{text}</LargeWord>
  </Sized>
)
