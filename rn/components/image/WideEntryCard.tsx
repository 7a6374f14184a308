/*
 * Draws a touchable card with an icon at the top and, below it, a row of label and arrow. The
 * height is fixed and the owner gives the width, so cards can be set side by side; a press
 * anywhere calls the owner's handler.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

interface Props {
  source: ImageSourcePropType
  text: string
  width: number
  onPress: () => void
}

/**
 * Padding, icon and margin take 14 + 24 + 34 = 72 of the height of 102, which leaves 30 for the
 * row. The label may shrink, so a long name is cut and the arrow keeps its place.
 */
const { Card, Icon, Label } = makeParts((tokens, isDark) => ({
  Card: touchable({
    height: 102,
    paddingTop: 14,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
  }),
  Icon: image({ width: 24, height: 24, marginBottom: 34 }),
  Label: text({ flexShrink: 1, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
}))

/** A way to another page, as high as two small ones. */
export const WideEntryCard = ({ source, text: label, width, onPress }: Props) => (
  <Card activeOpacity={0.8} onPress={onPress} style={{ width }}>
    <Icon source={source} />
    <View style={styles.row}>
      <Label numberOfLines={1}>{label}</Label>
      <EntryArrow />
    </View>
  </Card>
)

/**
 * The free width goes between the two, which holds the arrow at the right edge however short the
 * label is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
