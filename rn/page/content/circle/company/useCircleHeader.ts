/*
 * Hides and shows the header of a circle page by animating one value between 0 and 1, which the
 * hook turns into opacity and height. Scrolling, the drawer and the number of circles all go
 * through set, which tells the store once the change is done. The reactions run from mounting
 * until unmounting.
 */
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { Animated, type LayoutChangeEvent, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

/** The header of a member with one circle says little: it makes room while they read. */
class CollapsingHeader {
  readonly circleHeaderAnim = new Animated.Value(1)
  private isVisible = true
  private isHiddenBeforeDrawer = false
  private running?: Animated.CompositeAnimation
  private offset = 0

  constructor(private readonly store: CompanyCircleRootStore) {}

  readonly set = (visible: boolean, animated = true, duration = 150) => {
    // Compares with the state aimed at, not the one reached, so repeated scroll events do not
    // restart a running animation.
    if (visible === this.isVisible) return
    this.isVisible = visible
    this.running?.stop()
    // Told late, so a call that has meanwhile turned the other way must not be overruled.
    const tell = () => this.isVisible === visible && this.store.setCircleHeaderVisible(visible)
    if (!animated) {
      this.circleHeaderAnim.setValue(Number(visible))
      requestAnimationFrame(tell)
      return
    }
    // The value also drives maxHeight, which the native driver cannot animate.
    this.running = Animated.timing(this.circleHeaderAnim, {
      toValue: Number(visible),
      duration,
      useNativeDriver: false,
    })
    this.running.start(({ finished }) => finished && tell())
  }

  readonly follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset
    const isDown = y > this.offset
    this.offset = y
    if (!this.store.isSingleCircle) return
    // Scrolling from 0 to 8 changes nothing and on to 14 hides the header. Back at 5 it stays
    // hidden, and at 0 it returns at once.
    if (isDown && y > 10) this.set(false, true, 100)
    if (!isDown && y <= 0) this.set(true, false)
  }

  /** All circles unfold below the header, which has to be there for them. */
  readonly listen = () => {
    const stopDrawer = reaction(
      () => this.store.drawerVisible,
      isOpen => {
        if (!this.store.isSingleCircle) return
        if (isOpen && !this.isVisible) {
          // Remembered so that closing the drawer hides only a header that the drawer had brought
          // back.
          this.isHiddenBeforeDrawer = true
          this.set(true, true, 250)
        } else if (!isOpen && this.isHiddenBeforeDrawer) {
          this.isHiddenBeforeDrawer = false
          this.set(false, true, 250)
        }
      },
    )
    const stopCircles = reaction(
      () => this.store.isSingleCircle,
      isSingle => {
        if (isSingle) return
        this.isHiddenBeforeDrawer = false
        this.set(true, false)
      },
    )
    return () => {
      this.running?.stop()
      stopDrawer()
      stopCircles()
    }
  }
}

/**
 * Used until the layout is measured, since a height of 0 would leave the header no room.
 */
const unknownHeight = 50

/** What the header of the page is drawn with, and what makes it go and come back. */
export function useCircleHeader(store: CompanyCircleRootStore) {
  const [header] = useState(() => new CollapsingHeader(store))
  const [height, setHeight] = useState(0)
  useEffect(() => header.listen(), [header])

  const { circleHeaderAnim: opacity } = header
  return {
    style: {
      overflow: 'hidden',
      opacity,
      maxHeight: opacity.interpolate({ inputRange: [0, 1], outputRange: [0, height || unknownHeight] }),
    } as const,
    /** Its natural height is measured once. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(known => known || nativeEvent.layout.height),
    follow: header.follow,
  }
}
