/*
 * Stacks entry cards in a column of fixed height. Each entry brings its picture, its label and its
 * own press handler, and `EntryArrow` closes the row.
 */
import { Image, type ImageSourcePropType, View } from 'react-native'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Entry {
  source: ImageSourcePropType
  /**
   * Is also the React key, so it must differ between the entries of a column.
   */
  text: string
  onPress: () => void
}

interface Props {
  /**
   * Meant for two: 2 × 47 of the 102 are cards, and `space-between` turns the other 8 into the
   * gap. A third card would run out of the column.
   */
  params: Entry[]
  width: number
}

const { Card, Label } = makeParts((tokens, isDark) => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 47,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
  }),
  Label: text({
    flex: 1,
    marginLeft: 4,
    fontSize: 13,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#222',
  }),
}))

const logo = { width: 16, height: 16 }

/** Two entries, one above the other, as high as the wide card beside them. */
export const EntryCardColumn = ({ params, width }: Props) => (
  <View style={{ justifyContent: 'space-between', width, height: 102 }}>
    {params.map(entry => (
      <Card key={entry.text} activeOpacity={0.8} onPress={entry.onPress}>
        <Image source={entry.source} style={logo} />
        <Label numberOfLines={1}>{entry.text}</Label>
        <EntryArrow />
      </Card>
    ))}
  </View>
)
