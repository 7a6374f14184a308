/*
 * Looks a gift up by its id in the catalogue and draws its icon, or nothing where the catalogue
 * has none.
 */
import { Image, type ImageProps, StyleSheet } from 'react-native'
import { useGiftCatalogue } from '@/page/growth/useGiftCatalogue'

interface Props extends Omit<ImageProps, 'source'> {
  giftId: number | string
}

/** The picture of a gift, as large as its box. */
export function GiftIcon({ giftId, style, ...image }: Props) {
  const { icon, name } = useGiftCatalogue()[giftId] ?? {}
  return icon ? (
    <Image accessibilityLabel={name} resizeMode="cover" {...image} source={{ uri: icon }} style={[styles.all, style]} />
  ) : null
}

/**
 * Comes before the caller's style, which can therefore override the size.
 */
const styles = StyleSheet.create({ all: { width: '100%', height: '100%' } })
