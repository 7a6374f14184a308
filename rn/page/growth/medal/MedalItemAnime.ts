import { Animated, Easing, type View } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { DEVICE_HEIGHT } from '@/components/scale/design750'
import { MEDAL_ITEM_WIDTH } from '@/page/growth/medal/medalSizes'

const clamp = { extrapolate: 'clamp' } as const

/** How a new medal lights up, once: the grey one shrinks away, and the lit one springs in. */
export class MedalItemAnime {
  canShowAnime = true
  /** The drawn medal, while it is mounted. */
  view: Pick<View, 'measureInWindow'> | null = null
  private running?: Animated.CompositeAnimation
  private readonly value = new Animated.Value(0)

  readonly greyMedalStyle = {
    opacity: this.value.interpolate({ inputRange: [0, 500], outputRange: [1, 0], ...clamp }),
    transform: [{ scale: this.value.interpolate({ inputRange: [0, 500], outputRange: [1, 0.5] }) }],
  }

  readonly medalStyle = {
    opacity: this.value.interpolate({ inputRange: [500, 750], outputRange: [0, 1.06], ...clamp }),
    transform: [
      {
        scale: this.value.interpolate({
          inputRange: [500, 750, 880, 1000],
          outputRange: [0.5, 1.05, 0.95, 1],
          ...clamp,
        }),
      },
    ],
  }

  readonly attach = (view: View | null) => {
    this.view = view
  }

  /** Only a medal that is wholly in sight lights up. */
  readonly startAnimeIfValid = () => {
    if (!this.canShowAnime) return
    this.view?.measureInWindow((_x, top) => {
      const isInSight = top > BAR_HEIGHT && top + MEDAL_ITEM_WIDTH < DEVICE_HEIGHT
      if (!isInSight || !this.canShowAnime) return
      this.canShowAnime = false
      this.play()
    })
  }

  private play() {
    this.running = Animated.timing(this.value, {
      toValue: 1000,
      duration: 1000,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    })
    this.running.start()
  }

  readonly dispose = () => this.running?.stop()
}
