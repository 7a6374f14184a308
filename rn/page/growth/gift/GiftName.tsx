/*
 * Shows a gift's name from the catalogue, or nothing while the catalogue has none for its id.
 */
import type { TextProps } from 'react-native'
import { Text } from '@/core/theme/Text'
import { useGiftCatalogue } from '@/page/growth/useGiftCatalogue'

interface Props extends Omit<TextProps, 'children'> {
  giftId: number | string
}

/** What a gift is called. */
export function GiftName({ giftId, ...text }: Props) {
  const { name } = useGiftCatalogue()[giftId] ?? {}
  return name ? <Text {...text}>{name}</Text> : null
}
