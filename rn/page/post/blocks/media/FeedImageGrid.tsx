import { memo, useRef } from 'react'
import type { DimensionValue, StyleProp, View, ViewStyle } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { openImage } from '@/page/post/actions/openImage'
import { gap, gridOf, shapeOf } from '@/page/post/blocks/media/gridOf'
import { ImageTile } from '@/page/post/blocks/media/ImageTile'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostImage } from '@/page/record/feed/PostBlock'

interface Props {
  /** All of them: the viewer shows also those that the card leaves out. */
  images?: readonly PostImage[]
  /** One row is shown, and says how many more there are. */
  isHidden?: boolean
  /** False leaves that number out. */
  showMore?: boolean
  /** The room that the card has for them; without it, all there is. */
  list_width?: number
  /** "square" cuts a single picture too. */
  single_mode?: string
  feed_data?: FeedItem
  /** The bar below the pictures in the viewer, asked for at a tap; without it, that of the post. */
  getActionBarData?: () => object
  clickPings?: string[]
  /** Comes before the viewer opens. */
  onPress?: () => void
  imageStyle?: StyleProp<ViewStyle>
}

const { Grid, Row, Missing } = makeParts(() => ({
  Grid: view(
    { gap, borderRadius: 8, overflow: 'hidden' },
    { isRow: { flexDirection: 'row' }, width: (width: DimensionValue) => ({ width }) },
  ),
  Row: view({ flexDirection: 'row', gap }),
  Missing: view({}, { count: (count: number) => ({ flex: count, marginLeft: gap * (count - 1) }) }),
}))

/** The pictures of a post. A tapped one grows into the host's viewer. */
export const FeedImageGrid = memo(function FeedImageGrid({
  images = [],
  isHidden = true,
  showMore = true,
  list_width,
  single_mode,
  feed_data,
  getActionBarData,
  clickPings,
  onPress,
  imageStyle,
}: Props) {
  const context = usePageContext()
  const grid = useRef<View>(null)
  const [first] = images
  if (!first) return null

  const { columns, rows, more, ...all } = gridOf(images, isHidden)
  const single = images.length === 1 ? shapeOf(first, single_mode) : undefined
  const { share } = single ?? all
  const open = async (idx: number) => {
    onPress?.()
    logSchema(context, clickPings)
    if (!grid.current) return
    const { pageX, pageY, ...size } = await measureLayout(grid.current)
    const cell = (size.width - gap * (columns - 1)) / columns
    openImage({
      context,
      idx,
      images,
      pageX,
      pageY,
      img_width: cell,
      img_height: single ? size.height : cell,
      isHidden,
      feed_data,
      actionBarData: getActionBarData?.(),
    })
  }

  const inRow = ({ from, pictures }: (typeof rows)[number]) => (
    <>
      {pictures.map((image, column) => (
        <ImageTile
          // biome-ignore lint/suspicious/noArrayIndexKey: a post may show one picture twice
          key={`${image.url}_${column}`}
          image={image}
          index={from + column}
          count={images.length}
          more={showMore && column === columns - 1 ? more : 0}
          onPress={() => open(from + column)}
          style={single && { aspectRatio: single.aspectRatio }}
        />
      ))}
      {pictures.length < columns ? <Missing count={columns - pictures.length} /> : null}
    </>
  )
  const [firstRow, ...otherRows] = rows
  const isRow = firstRow && otherRows.length === 0
  return (
    <Grid
      ref={grid}
      collapsable={false}
      isRow={isRow}
      width={list_width === undefined ? `${share * 100}%` : list_width * share}
      style={imageStyle}
    >
      {isRow ? inRow(firstRow) : rows.map(row => <Row key={row.from}>{inRow(row)}</Row>)}
    </Grid>
  )
})
