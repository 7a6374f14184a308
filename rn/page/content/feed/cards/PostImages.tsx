import { KTImage } from '@/components/image/KTImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { PostImage } from '@/page/content/feed/model/FeedItem'

interface Props {
  images: PostImage[]
}

const { Grid, Single, Cell } = makeParts(() => ({
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4, borderRadius: 8, overflow: 'hidden' }),
  Single: part(KTImage, { width: '66%', borderRadius: 8 }),
  Cell: part(KTImage, { width: '32.8%', aspectRatio: 1 }, { half: { width: '49.4%' } }),
}))

/** A single picture keeps its shape, within reason; several stand in a grid of squares. */
export function PostImages({ images }: Props) {
  const [first] = images
  if (!first) return null
  if (images.length === 1) {
    const aspectRatio = Math.min(Math.max(first.w / first.h || 1, 0.75), 1.8)
    return <Single source={{ uri: first.turl }} style={{ aspectRatio }} />
  }
  const inPairs = images.length === 2 || images.length === 4
  return (
    <Grid>
      {images.map(({ turl }) => (
        <Cell key={turl} source={{ uri: turl }} half={inPairs} />
      ))}
    </Grid>
  )
}
