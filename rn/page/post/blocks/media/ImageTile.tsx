/*
 * Draws one picture of a grid as a tile to tap, with a veil and a number over it when more
 * pictures follow than are shown.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { nameWith } from '@/core/util/nameWith'
import type { PostImage } from '@/page/record/feed/PostBlock'

interface Props {
  image: PostImage
  /**
   * Counted from 0, while the label counts from 1: index 0 of 5 is read as picture 1 of 5.
   */
  index: number
  /** Of all pictures, also those that the card leaves out. */
  count: number
  /** How many pictures follow that are not shown. */
  more: number
  onPress: () => void
  /**
   * Comes from the grid for a single picture, to put its own aspect ratio in place of the square
   * one.
   */
  style?: StyleProp<ViewStyle>
}

const { Tile, Picture, More, Count } = makeParts(() => ({
  Tile: touchable({ flex: 1, aspectRatio: 1 }),
  Picture: netImage(StyleSheet.absoluteFill),
  More: view({
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(21, 22, 31, 0.45)',
  }),
  Count: text({ fontSize: 22, lineHeight: 28, fontWeight: 'bold', color: '#FFFFFF' }),
}))

/**
 * An empty `turl` falls back to `url` as well. The veil lets touches through to the tile.
 */
export const ImageTile = ({ image: { turl, url }, index, count, more, onPress, style }: Props) => (
  <Tile
    accessibilityLabel={nameWith(`图片${index + 1}，共${count}张`, more > 0 ? `+${more}` : '')}
    activeOpacity={0.9}
    pressThrottle={500}
    onPress={onPress}
    style={style}
  >
    <Picture source={{ uri: turl || url }} />
    {more > 0 ? (
      <More pointerEvents="none">
        <Count>{`+${more}`}</Count>
      </More>
    ) : null}
  </Tile>
)
