/*
 * Draws a touchable column with an icon over a label of one line, which is cut when it is too
 * long. A press anywhere on it calls the owner's handler; the card does not know where it leads.
 */
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

interface Props {
  source: ImageSourcePropType
  text: string
  onPress: () => void
}

const { Card, Icon, Label } = makeParts((tokens, isDark) => ({
  Card: touchable({ alignItems: 'center' }),
  Icon: image({ width: 44, height: 44, marginBottom: 8 }),
  Label: text({ fontSize: 12, color: isDark ? tokens['common-primary'] : '#1C1E21' }),
}))

/** A way to another page: its icon over its name. */
export const EntryCard = ({ source, text: label, onPress }: Props) => (
  <Card activeOpacity={0.8} onPress={onPress}>
    <Icon source={source} />
    <Label numberOfLines={1}>{label}</Label>
  </Card>
)
