/*
 * Draws the head of a membership page: a title picture, a centred subtitle made of coloured runs,
 * and below them a carousel that plays by itself. Each of the three is left out when its data is
 * empty, so no gap is kept for it. The pieces carry fixed sizes that have to fit the height given
 * to the carousel.
 */
import { Carousel } from '@/components/carousel/Carousel'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

interface Props {
  /** The address of a picture. */
  title?: string
  subtitle?: readonly { text?: string; color?: string }[]
  carousel?: readonly { img_url?: string; title?: string }[]
}

/**
 * `Untouched` takes no touches, so the pictures can't be swiped by hand and a finger on them does
 * not stop the page from scrolling.
 */
const { Head, Title, Subtitle, Run, Untouched, Slide, SlideTitle, Picture, Dot, ActiveDot } = makeParts(
  (tokens, isDark) => {
    // Shared by both dots. ActiveDot names its width after the spread, so 12 wins over 4 and it
    // becomes a short bar of the same height.
    const dot = { width: 4, height: 4, marginHorizontal: 2, borderRadius: 2 }
    return {
      Head: view({ alignItems: 'center', paddingHorizontal: 16 }),
      Title: netImage({ width: 240, height: 34 }),
      Subtitle: text({
        marginTop: 8,
        fontSize: 14,
        lineHeight: 20,
        textAlign: 'center',
        color: tokens['common-primary'],
      }),
      Run: text({}),
      Untouched: view({ pointerEvents: 'none' }),
      Slide: view({ alignItems: 'center', paddingTop: 16, paddingHorizontal: 16 }),
      SlideTitle: text({ marginBottom: 8, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
      Picture: netImage({ width: '100%', height: 150, borderRadius: 8 }),
      Dot: view({ ...dot, backgroundColor: isDark ? tokens['common-tertiary'] : '#d1d3de' }),
      ActiveDot: view({ ...dot, width: 12, backgroundColor: '#edcd9f' }),
    }
  },
)

/** What a membership is about: a title that is drawn, coloured words, and pictures that turn by themselves. */
export const CarouselHeader = ({ title = '', subtitle = [], carousel = [] }: Props) => (
  <>
    <Head>
      {title ? <Title source={{ uri: title }} resizeMode="contain" /> : null}
      {subtitle.length > 0 ? (
        <Subtitle>
          {subtitle.map(({ text, color }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may be the same
            <Run key={place} style={{ color }}>
              {text}
            </Run>
          ))}
        </Subtitle>
      ) : null}
    </Head>
    {carousel.length > 0 ? (
      <Untouched>
        <Carousel autoplay dot={<Dot />} activeDot={<ActiveDot />} style={slideHeight}>
          {carousel.map(({ img_url, title }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same title
            <Slide key={place}>
              {title ? <SlideTitle numberOfLines={1}>{title}</SlideTitle> : null}
              <Picture source={{ uri: img_url }} />
            </Slide>
          ))}
        </Carousel>
      </Untouched>
    ) : null}
  </>
)

/**
 * Has to hold the tallest slide: 16 padding + 21 title + 8 margin + 150 picture = 195. It may
 * stand below the component because it is read only when that renders.
 */
const slideHeight = { height: 224 }
