import { Dimensions } from 'react-native'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'

/** A title or tabs stand above every list. */
const bar = 44

/** How many rows the list begins with: those that fill the screen. */
export function countFirst<Item>(data: ArrayLike<Item>, leastHeight: (item: Item) => number) {
  let room = Dimensions.get('window').height - STATUS_BAR_HEIGHT - bar
  let count = 0
  while (count < data.length && room > 0) room -= leastHeight(data[count++] as Item)
  return Math.max(count, 1)
}
