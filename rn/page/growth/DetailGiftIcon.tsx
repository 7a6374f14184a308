import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import gift from '@/resource/kit/emoji/gift.png'

interface Props {
  /** Swings a few times, for those who do not know it yet. */
  showAnimate?: boolean
  /** Gets the scene of the dialog that it opens. */
  callback: (scene: string) => void
}

const { Entry, Picture } = makeParts(() => ({
  Entry: touchable({ alignItems: 'center', justifyContent: 'center', width: 40, height: 40 }),
  Picture: image({ width: 26, height: 26 }),
}))

/** The way to give a gift, beside the input of a post. */
export const DetailGiftIcon = ({ showAnimate = false, callback }: Props) => (
  <Entry accessibilityLabel="礼物" onPress={useTapOnce(() => callback('detail_bottom'))}>
    <Animated.View style={useSwing(showAnimate)}>
      <Picture source={gift} />
    </Animated.View>
  </Entry>
)

const swings = 3

function useSwing(isOn: boolean) {
  const [turn] = useState(() => new Animated.Value(0))
  const [style] = useState(() => ({
    transform: [{ rotate: turn.interpolate({ inputRange: [-1, 1], outputRange: ['-14deg', '14deg'] }) }],
  }))
  useEffect(() => {
    if (!isOn) return
    const to = (toValue: number) => Animated.timing(turn, { toValue, duration: 160, useNativeDriver: true })
    const swing = Animated.sequence([to(1), to(-1), to(0), Animated.delay(600)])
    const animation = Animated.loop(swing, { iterations: swings })
    animation.start()
    return () => {
      animation.stop()
      turn.setValue(0)
    }
  }, [isOn, turn])
  return style
}
