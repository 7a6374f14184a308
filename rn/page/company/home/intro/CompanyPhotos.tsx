/*
 * Shows a company's albums as a wrapping grid of covers under a line of counts, and opens a full
 * preview at the tapped place. Albums, covers and counts come from useCompanyMedia, which fills
 * them in as its requests answer. The preview is given the covers as a list and the place of the
 * tap, so albums and covers must keep the same order and length.
 */
import { useRef } from 'react'
import type { View } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { usePageContext } from '@/core/page/PageContext'
import { previewImages } from '@/core/share/previewImages'
import { useCompanyMedia } from '@/page/company/home/intro/companyMedia'
import { IntroSection } from '@/page/company/home/intro/IntroSection'

// Three in a row, as the preview counts them.
const size = { width: vwv(212), height: vwv(160) }

/**
 * Album and Cover share one size, and the same numbers go to the preview, so a change of size has
 * to reach all three.
 */
const { Counts, Grid, Album, Cover, Caption, Words } = makeParts(tokens => ({
  Counts: text({ marginBottom: 8, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }),
  Album: touchable({ ...size, borderRadius: 6, overflow: 'hidden' }),
  Cover: netImage(size),
  Caption: view({
    position: 'absolute',
    bottom: 0,
    width: size.width,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  }),
  Words: text({ fontSize: 11, lineHeight: 16, color: '#FFFFFF' }),
}))

/** The albums of a company. A tap shows their covers. */
export function CompanyPhotos({ webcid }: { webcid?: string }) {
  const { albums, covers, photoCount, videoCount } = useCompanyMedia(webcid)
  const { react_id } = usePageContext()
  const grid = useRef<View>(null)
  // The place of an album serves as the index into covers: a tap on the third album opens image 2.
  const open = async (idx: number) => {
    if (!grid.current) return
    // Measured at each tap and not kept, because scrolling may have moved the grid since the last
    // one.
    const { pageX, pageY } = await measureLayout(grid.current)
    // A cover without an address becomes an empty url instead of being dropped, which would shift
    // the index of those after it.
    const images = covers.map(({ file_uri: url = '' }) => ({ url, x: 2 * size.width, y: 2 * size.height }))
    previewImages({ react_id, idx, images, pageX, pageY, img_width: size.width, img_height: size.height })
  }
  // Decided by albums alone: a company with videos but no album gets no section.
  if (albums.length === 0) return null
  return (
    <IntroSection title="公司相册">
      <Counts>{[`${photoCount}张照片`, videoCount && `${videoCount}个视频`].filter(Boolean).join(' · ')}</Counts>
      <Grid ref={grid}>
        {albums.map(({ cover_uri, name = '相册', num = 0 }, place) => (
          <Album key={cover_uri} accessibilityLabel={`${name}，${num}张`} onPress={() => open(place)}>
            <Cover source={{ uri: cover_uri }} resizeMode="cover" />
            <Caption>
              <Words numberOfLines={1}>{`${name} ${num}`}</Words>
            </Caption>
          </Album>
        ))}
      </Grid>
    </IntroSection>
  )
}
