import { type RefObject, useRef, useState } from 'react'
import { Dimensions, type GestureResponderEvent, type View } from 'react-native'
import { frameOf } from '@/components/menu/placeMenu'
import { getStatusBarHeight } from '@/core/device/screen'
import { LikeKinds } from '@/page/post/bar/like/LikeKinds'
import type { LikeOffer } from '@/page/post/bar/like/LikeOffer'
import { type KindsPlace, kindAt, placeKinds } from '@/page/post/bar/like/placeKinds'

interface Popup {
  button: RefObject<View | null>
  offers: readonly LikeOffer[]
  chosen?: number
  isShowTips?: boolean
  onOpen?: () => void
  onChoose: (offer: LikeOffer) => void
}

/**
 * The like kinds at a button. The finger that opened them with a long press can slide on to one and let go; lifted
 * before, it leaves them open for a tap.
 */
export function useKindsPopup({ button, offers, chosen, isShowTips, onOpen, onChoose }: Popup) {
  const [place, setPlace] = useState<KindsPlace>()
  const [pointed, setPointed] = useState(-1)
  /** Known before the next drawing: a finger moves faster. */
  const isOpen = useRef(false)

  const open = async () => {
    const frame = await frameOf(button.current)
    if (!frame || isOpen.current) return
    isOpen.current = true
    setPointed(-1)
    setPlace(placeKinds(frame, offers.length, Dimensions.get('window'), getStatusBarHeight()))
    onOpen?.()
  }
  const close = () => {
    isOpen.current = false
    setPlace(undefined)
  }
  const choose = (offer: LikeOffer) => {
    // Two fingers make one choice.
    if (!isOpen.current) return
    close()
    onChoose(offer)
  }

  const at = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => (place ? kindAt(pageX, pageY, place) : -1)
  return {
    open,
    /** For the view around the button: it takes the finger over from the button, and from a list that would scroll. */
    gesture: {
      onMoveShouldSetResponderCapture: () => isOpen.current,
      onResponderGrant: () => true,
      onResponderTerminationRequest: () => false,
      onResponderMove: (event: GestureResponderEvent) => setPointed(at(event)),
      onResponderRelease(event: GestureResponderEvent) {
        const offer = offers[at(event)]
        setPointed(-1)
        if (offer) choose(offer)
      },
    },
    popup: place ? (
      <LikeKinds
        offers={offers}
        place={place}
        chosen={chosen}
        pointed={pointed}
        isShowTips={isShowTips}
        onChoose={choose}
        onClose={close}
      />
    ) : null,
  }
}
