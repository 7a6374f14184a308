/*
 * Draws a title bar whose look follows the page's scroll offset. The ground fades in over the
 * first `BAR_HEIGHT` of scrolling, while one title fades out over the first half of that way and
 * the other fades in over the second. The opacities are interpolated from the animated value,
 * whereas `isScrolled` is plain state that switches taps and screen readers from one title to the
 * other.
 */
import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame, BarTitle } from '@/components/bar/BarFrame'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { useBarTheme } from '@/components/bar/useBarTheme'
import { useClosePage } from '@/components/bar/useClosePage'
import { useIsPast } from '@/components/bar/useIsPast'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  /** The page's scroll offset. */
  animateScrollY: Animated.Value
  /** Shown while the page stands at its top. */
  title?: string
  /** Shown once it has scrolled. */
  scrollTitle?: string
  /** In the place of the scroll title. */
  scrollCenterNode?: ReactNode
  centerStyle?: StyleProp<ViewStyle>
  scrollCenterStyle?: StyleProp<ViewStyle>
  leftComponent?: ReactNode
  rightNode?: ReactNode
  /** Is told of the back button. */
  handleBackCb?: () => void
  /** The back button leaves the closing to its handler. */
  controllGoBack?: boolean
  /** The page is dark. */
  dark?: boolean
  style?: StyleProp<ViewStyle>
}

/** Lies over the top of a page, and fades in as the page scrolls. */
export function AnimatedTitleBar({ animateScrollY, title, scrollTitle, scrollCenterNode, ...bar }: Props) {
  const { centerStyle, scrollCenterStyle, leftComponent, rightNode, handleBackCb, controllGoBack, dark, style } = bar
  // Given to the parts below through `ThemeContext`; the ground reads its colour from `theme`
  // directly, as this component itself stands outside that provider.
  const theme = useBarTheme(dark)
  const close = useClosePage()
  // Half way is where both titles have an opacity of 0, so the switch is not seen.
  const isScrolled = useIsPast(animateScrollY, BAR_HEIGHT / 2)

  const goBack = () => {
    // The handler runs before the page closes. With `controllGoBack` set, nothing here closes it.
    // A `leftComponent` replaces the button, and then neither prop has an effect.
    handleBackCb?.()
    if (!controllGoBack) close()
  }
  // Without the clamp, values would run on past the range: an offset of twice `BAR_HEIGHT` would
  // give the ground an opacity of 2.
  const opacity = (inputRange: number[], outputRange: number[]) =>
    animateScrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  // Null means that there is nothing to change to: the first title then keeps its full opacity at
  // any offset and stays open to screen readers.
  const scrollCenter = scrollCenterNode ?? (scrollTitle ? <BarTitle numberOfLines={1}>{scrollTitle}</BarTitle> : null)
  return (
    <ThemeContext value={theme}>
      <BarFrame
        style={[styles.bar, style]}
        ground={
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: theme.tokens['bg-card'], opacity: opacity([0, BAR_HEIGHT], [0, 1]) },
            ]}
          />
        }
        left={leftComponent ?? <BackButton onPress={goBack} />}
        isCenterWide
        center={
          <>
            <Animated.View
              aria-hidden={isScrolled && scrollCenter !== null}
              style={[
                styles.center,
                scrollCenter !== null && { opacity: opacity([0, BAR_HEIGHT / 2], [1, 0]) },
                centerStyle,
              ]}
            >
              {title ? <BarTitle numberOfLines={1}>{title}</BarTitle> : null}
            </Animated.View>
            <Animated.View
              aria-hidden={!isScrolled}
              style={[
                styles.center,
                {
                  opacity: opacity([BAR_HEIGHT / 2, BAR_HEIGHT], [0, 1]),
                  // What cannot be seen takes no taps.
                  pointerEvents: isScrolled ? 'auto' : 'none',
                },
                scrollCenterStyle,
              ]}
            >
              {scrollCenter}
            </Animated.View>
          </>
        }
        right={rightNode}
      />
    </ThemeContext>
  )
}

/**
 * Both titles fill the same room, one over the other. Out of the flow, they give the centre no
 * width of their own, which is why the frame is told `isCenterWide`.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1 },
  center: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
