/*
 * Shows the title found in an ad's `newAdStyle`, inside a View that takes the outer style. AdWords
 * turns a missing title into empty text and stops at five lines unless told otherwise.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import type { AdItem } from '@/page/ad/AdItem'
import { AdWords } from '@/page/ad/card/AdWords'

interface Props {
  data: AdItem
  numberOfLines?: number
  onPressCard?: (press: GestureResponderEvent) => void
  style?: StyleProp<ViewStyle>
}

/** The title of an ad. */
export default function AdTitleText({ data, numberOfLines, onPressCard, style }: Props) {
  return (
    <View style={style}>
      <AdWords text={data.newAdStyle?.title} numberOfLines={numberOfLines} onPress={onPressCard} />
    </View>
  )
}
