import { Children, type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, Dimensions, type StyleProp, View, type ViewStyle } from 'react-native'
import { CarouselButton } from '@/components/carousel/CarouselButton'
import { CarouselDots } from '@/components/carousel/CarouselDots'
import { useIsShown } from '@/components/carousel/useIsShown'
import { PaneState } from '@/components/tab/PaneState'
import { usePager } from '@/components/tab/usePager'
import { InView } from '@/core/exposure/InView'
import { InViewContext } from '@/core/exposure/InViewContainer'

interface Props {
  /** One slide each. */
  children?: ReactNode
  /** The first slide follows the last. */
  loop?: boolean
  /** Without a loop, the ends give way to the finger on iPhones. */
  bounces?: boolean
  /** Turns by itself while it can be seen. */
  autoplay?: boolean
  /** Seconds that a slide stays. */
  autoplayTimeout?: number
  /** Told each time another slide has come. */
  onIndexChanged?: (index: number) => void
  showsButtons?: boolean
  showsPagination?: boolean
  dot?: ReactElement
  activeDot?: ReactElement
  paginationStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** Slides that follow the finger and turn by themselves. */
export function Carousel({ children, ...props }: Props) {
  const slides = Children.toArray(children)
  // Others begin anew.
  return slides.length > 0 ? <Slides key={slides.length} {...props} slides={slides} /> : null
}

interface SlidesProps extends Omit<Props, 'children'> {
  slides: ReactNode[]
}

/** Where the copy of a slide was reached, the slide itself takes its place as soon as nothing moves any more. */
const silence = 100

function Slides({
  slides,
  loop = true,
  bounces,
  autoplay = false,
  autoplayTimeout = 3,
  onIndexChanged,
  showsButtons = false,
  showsPagination = true,
  dot,
  activeDot,
  paginationStyle,
  style,
}: SlidesProps) {
  const count = slides.length
  const isRing = loop && count > 1
  // A ring has a copy of the last slide before the first, and one of the first after the last.
  const before = isRing ? 1 : 0
  const slideAt = (page: number) => (page - before + count) % count

  const [width, setWidth] = useState(Dimensions.get('window').width)
  const { scrollProps, scrollValue, activeTab } = usePager({
    initialPage: before,
    width,
    count: count + 2 * before,
    onChangeTab: ({ i }) => slideAt(i) !== index && onIndexChanged?.(slideAt(i)),
  })
  const index = slideAt(activeTab)
  const scrollTo = (page: number, animated = true) => scrollProps.ref.current?.scrollTo({ x: page * width, animated })
  const turn = (step: number) => scrollTo(isRing ? activeTab + step : slideAt(activeTab + step))
  const latest = useRef({ turn, scrollTo })
  latest.current = { turn, scrollTo }

  const isCopy = activeTab !== index + before
  useEffect(() => {
    if (!isCopy) return
    const timer = setTimeout(() => latest.current.scrollTo(index + before, false), silence)
    return () => clearTimeout(timer)
  }, [isCopy, index, before])

  const { view, isShown } = useIsShown()
  const isHeld = useRef(false)
  const turns = autoplay && isShown && count > 1
  // biome-ignore lint/correctness/useExhaustiveDependencies: each slide has its full time
  useEffect(() => {
    if (!turns) return
    const timer = setInterval(() => isHeld.current || latest.current.turn(1), autoplayTimeout * 1000)
    return () => clearInterval(timer)
  }, [turns, autoplayTimeout, index])

  const page = { width, height: '100%' } as const
  const copy = (slide: ReactNode) => (
    <View aria-hidden style={page}>
      <InViewContext value={null}>
        <PaneState isActive={false}>{slide}</PaneState>
      </InViewContext>
    </View>
  )
  return (
    <View
      ref={view}
      style={[clipping, style]}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
    >
      <InView mode="scrollView">
        <Animated.ScrollView
          {...scrollProps}
          horizontal
          pagingEnabled
          bounces={bounces}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScrollBeginDrag={() => {
            isHeld.current = true
          }}
          onScrollEndDrag={() => {
            isHeld.current = false
          }}
        >
          {isRing ? copy(slides.at(-1)) : null}
          {slides.map((slide, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
            <View key={place} aria-hidden={place !== index} style={page}>
              <PaneState isActive={place === index}>{slide}</PaneState>
            </View>
          ))}
          {isRing ? copy(slides[0]) : null}
        </Animated.ScrollView>
      </InView>
      {showsPagination ? (
        <CarouselDots
          count={count}
          place={Animated.subtract(scrollValue, before)}
          dot={dot}
          activeDot={activeDot}
          style={paginationStyle}
        />
      ) : null}
      {showsButtons && count > 1 ? (
        <>
          {isRing || index > 0 ? <CarouselButton side="left" onPress={() => turn(-1)} /> : null}
          {isRing || index < count - 1 ? <CarouselButton side="right" onPress={() => turn(1)} /> : null}
        </>
      ) : null}
    </View>
  )
}

const clipping = { overflow: 'hidden' } as const
