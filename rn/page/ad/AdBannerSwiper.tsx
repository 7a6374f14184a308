/*
 * Shows the ads that have an image in a carousel that moves on by itself, all at the height worked
 * out from the first entry. If that entry has no image, nothing is drawn, whatever follows it.
 */
import { Dimensions } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { AdBannerSlide } from '@/page/ad/AdBannerSlide'
import type { StyleAdBlock, StyleAdEntry } from '@/page/record/ad/StyleAdBlock'

interface Props {
  /** The first one gives all of them their height. */
  adData?: readonly StyleAdEntry[]
}

const { Box, Dot } = makeParts(() => ({
  Box: view(
    { marginHorizontal: 12, marginVertical: 6, borderRadius: 7, overflow: 'hidden' },
    { height: (height: number) => ({ height }) },
  ),
  Dot: view(
    { width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, backgroundColor: '#FFFFFF66' },
    { active: { backgroundColor: '#FFFFFF' } },
  ),
}))

/**
 * Made once outside the component, so each render hands the carousel the same elements and style.
 */
const dot = <Dot />
const activeDot = <Dot active />
const atEdge = { bottom: 4 }
const usualHeight = 106

/**
 * Scales the picture to the window's width less half of each padding. With a window of 375,
 * paddings of 30 and a picture of 690 by 200, the height is 345 * 200 / 690 = 100. Without an
 * image ty is 0, so the usual height is taken.
 */
export function bannerHeight({ img, img_padding_left = 0, img_padding_right = 0 }: StyleAdBlock) {
  const { tx = 1, ty = 0 } = img ?? {}
  const window = Dimensions.get('window')
  const height = ((window.width - img_padding_left / 2 - img_padding_right / 2) * ty) / tx
  // A picture that does not tell its width would be as high as many screens.
  return height > 0 && height < window.height ? height : usualHeight
}

/** Wide ads that take turns. */
export function AdBannerSwiper({ adData = [] }: Props) {
  const [first] = adData
  if (!first?.style_ad?.img) return null

  // Entries without an image would leave blank slides and count towards the dots, which appear
  // only for more than one ad.
  const ads = adData.filter(({ style_ad }) => style_ad?.img)
  const height = bannerHeight(first.style_ad)
  return (
    <Box height={height}>
      <Carousel
        autoplay
        autoplayTimeout={3.5}
        showsPagination={ads.length > 1}
        dot={dot}
        activeDot={activeDot}
        paginationStyle={atEdge}
      >
        {ads.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <AdBannerSlide key={`bprofile_ad_${index}`} data={entry} height={height} />
        ))}
      </Carousel>
    </Box>
  )
}
