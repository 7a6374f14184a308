import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'

interface Props {
  pictures?: readonly { url?: string; turl?: string }[]
  /** Width by height, of a single one. */
  ratio?: number
}

const { Grid, Picture } = makeParts(tokens => ({
  // What is stretched in rows that wrap loses its ratio on the device, and with it its height.
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 4, marginTop: 12 }),
  Picture: part(
    FramedImage,
    { width: '32%', aspectRatio: 1, borderRadius: 6, backgroundColor: tokens['common-border'] },
    { alone: (aspectRatio: number) => ({ width: '100%' as const, aspectRatio }) },
  ),
}))

/** Of pictures in a shared picture, a single one is as wide as the frame; several lie three by three. */
export const SnapshotPictures = ({ pictures = [], ratio = 1 }: Props) =>
  pictures.length > 0 ? (
    <Grid>
      {pictures.map(({ url, turl }, index) => (
        <Picture
          // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand there twice
          key={index}
          uri={url || turl}
          alone={pictures.length === 1 ? Math.min(Math.max(ratio, 0.6), 2) : undefined}
        />
      ))}
    </Grid>
  ) : null
