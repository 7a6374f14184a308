/*
 * Shows banners in a Carousel that turns by itself, inside a rounded frame that clips them. With
 * no banners nothing is drawn, and a single one gets no dots. Each slide keeps its picture hidden
 * over a gray ground until it has loaded.
 */
import { useState } from 'react'
import { Dimensions } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

export interface Banner {
  /** A picture's address. */
  image: string
  /** What the picture says. */
  title?: string
}

interface Props<Item> {
  /**
   * Slides are keyed by picture address, so no two banners should share one.
   */
  banners?: readonly Item[]
  /**
   * Gets the caller's whole item back, with any fields beyond those of Banner.
   */
  onPress?: (banner: Item, index: number) => void
}

/**
 * Measured once when the module loads: a window 393 wide gives 369, and a later change of the
 * window does not alter it.
 */
const width = Dimensions.get('window').width - 24
const height = px2dpBy393(68)
const borderRadius = px2dpBy393(8)

const { Wrapper, Slide, Picture, Dot, ActiveDot } = makeParts(tokens => ({
  Wrapper: view({ alignSelf: 'center', width, borderRadius, overflow: 'hidden' }),
  Slide: touchable({ borderRadius, overflow: 'hidden', backgroundColor: tokens['tag-gray-bg'] }),
  Picture: image({ width: '100%', height }, { hidden: { opacity: 0 } }),
  Dot: view({ width: 8, height: 3, marginHorizontal: 2, borderRadius: 1.5, backgroundColor: '#D1D3DE' }),
  ActiveDot: view({ width: 16, height: 3, marginHorizontal: 2, borderRadius: 1.5, backgroundColor: '#FFFFFF' }),
}))

const atEdge = { bottom: 4 }

/** Pictures as wide as the screen's content that take turns. */
export const BannerCarousel = <Item extends Banner>({ banners = [], onPress }: Props<Item>) =>
  banners.length > 0 ? (
    <Wrapper>
      <Carousel
        autoplay
        showsPagination={banners.length > 1}
        dot={<Dot />}
        activeDot={<ActiveDot />}
        paginationStyle={atEdge}
      >
        {banners.map((banner, index) => (
          <BannerSlide key={banner.image} {...banner} onPress={() => onPress?.(banner, index)} />
        ))}
      </Carousel>
    </Wrapper>
  ) : null

function BannerSlide({ image, title, onPress }: Banner & { onPress: () => void }) {
  // Belongs to one drawn slide, so the copies that Carousel puts at its ends wait for their own
  // pictures. If loading fails, the gray ground stays.
  const [isLoaded, setLoaded] = useState(false)
  return (
    <Slide activeOpacity={0.9} accessibilityLabel={title} onPress={onPress}>
      <Picture hidden={!isLoaded} source={{ uri: image }} onLoad={() => setLoaded(true)} />
    </Slide>
  )
}
