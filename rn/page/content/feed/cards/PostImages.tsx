/*
 * Lays out the pictures of a post by their number: none draws nothing, one stands alone at 66% of
 * the width, more fill rows of squares. Both forms prefer the turl address and fall back to url.
 */
import { KTImage } from '@/components/image/KTImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { PostImage } from '@/page/content/feed/model/PostBlock'

interface Props {
  images: PostImage[]
}

const { Grid, Row, Single, Cell, Gap } = makeParts(() => ({
  Grid: view({ gap: 4, borderRadius: 8, overflow: 'hidden' }),
  Row: view({ flexDirection: 'row', gap: 4 }),
  Single: part(KTImage, { width: '66%', borderRadius: 8 }),
  Cell: part(KTImage, { flex: 1, aspectRatio: 1 }),
  Gap: view({ flex: 1 }),
}))

/** A single picture keeps its shape, within reason; several stand in a grid of squares. */
export function PostImages({ images }: Props) {
  const [first] = images
  if (!first) return null
  if (images.length === 1) {
    const { w = 1, h = 1 } = first
    // Missing sizes count as 1, and a picture of 0 by 0 gives NaN, which becomes a square. One of
    // 3000 by 1000 is held at 1.8, one of 500 by 1000 at 0.75.
    const aspectRatio = Math.min(Math.max(w / h || 1, 0.75), 1.8)
    return <Single source={{ uri: first.turl ?? first.url }} style={{ aspectRatio }} />
  }

  // Four pictures make two rows of two. Five make rows of three and two, where a gap of flex 1
  // keeps the last two as narrow as those above.
  const columns = images.length === 2 || images.length === 4 ? 2 : 3
  const rows = Array.from({ length: Math.ceil(images.length / columns) }, (_, row) =>
    images.slice(row * columns, (row + 1) * columns),
  )
  return (
    <Grid>
      {rows.map(row => (
        <Row key={row[0]?.url}>
          {row.map(({ turl, url }) => (
            <Cell key={url} source={{ uri: turl ?? url }} />
          ))}
          {row.length < columns && <Gap style={{ flex: columns - row.length }} />}
        </Row>
      ))}
    </Grid>
  )
}
