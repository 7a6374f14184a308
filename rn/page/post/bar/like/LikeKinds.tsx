/*
 * Draws a row of like kinds in a transparent modal, over a full-screen pressable that closes it.
 * The caller works out the row's place and the index under the finger; nothing here follows the
 * finger, the item at that index only grows. A press on an item goes out through `onChoose`, and
 * taking the row off the screen is left to the caller. On mount the box fades and scales in as a
 * whole, while its items spring up one after another.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Modal, Pressable, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'
import { iconOf, type LikeOffer } from '@/page/post/bar/like/LikeOffer'
import { type KindsPlace, kindsHeight } from '@/page/post/bar/like/placeKinds'

interface Props {
  offers: readonly LikeOffer[]
  place: KindsPlace
  /** The code of the member's like, if it has a kind. */
  chosen?: number
  /** The one under the finger, by its place in the row. */
  pointed: number
  /** Tells how to choose. */
  isShowTips?: boolean
  /**
   * Also called for the kind that is already chosen: nothing here filters it out.
   */
  onChoose: (offer: LikeOffer) => void
  onClose: () => void
}

/**
 * `TipText` is 24 high by its line height, so a `top` of -32 leaves 8 between the tip and the row.
 * `Mark` is absolute, so the dot does not push the picture and name upwards.
 */
const { Box, Kind, Rise, Picture, Name, Mark, Tip, TipText } = makeParts((tokens, isDark) => ({
  Box: animatedView({
    position: 'absolute',
    flexDirection: 'row',
    height: kindsHeight,
    paddingHorizontal: 8,
    borderRadius: kindsHeight / 2,
    // Shadows do not show on dark ground.
    backgroundColor: isDark ? tokens['tag-gray-bg'] : tokens['bg-card'],
    boxShadow: `0 0 0 1px ${tokens['common-border']}, 0 8px 24px rgba(21, 22, 31, 0.18)`,
  }),
  Kind: touchable({ alignItems: 'center', justifyContent: 'center', height: kindsHeight }),
  Rise: animatedView({ alignItems: 'center', gap: 4 }),
  Picture: image({ width: 32, height: 32 }),
  Name: text({ fontSize: 11, lineHeight: 14, color: tokens['common-secondary'] }),
  Mark: view({
    position: 'absolute',
    bottom: 5,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: tokens['common-blue'],
  }),
  Tip: view({ position: 'absolute', top: -32, left: 0, right: 0, alignItems: 'center' }),
  TipText: text({
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 12,
    lineHeight: 24,
    color: '#FFFFFF',
    backgroundColor: 'rgba(21, 22, 31, 0.72)',
  }),
}))

/** The like kinds, above all else. A choice, a tap beside them and the back button close them. */
export function LikeKinds({ offers, place, chosen, pointed, isShowTips, onChoose, onClose }: Props) {
  const [coming] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.spring(coming, { toValue: 1, tension: 140, friction: 10, useNativeDriver: true }).start()
  }, [coming])

  // `kindWidth` belongs to the single items; the rest of the place is style for the box.
  const { kindWidth, ...box } = place
  // A spring may run past 1, and the scale follows it: 0.5 gives 0.85, and 1.1 would give 1.03.
  const scale = coming.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] })
  return (
    <Modal transparent visible onRequestClose={onClose}>
      <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={onClose} />
      <Box accessibilityRole="menu" style={[box, { opacity: coming, transform: [{ scale }] }]}>
        {isShowTips && pointed < 0 ? (
          <Tip pointerEvents="none">
            <TipText>滑动选择你的态度</TipText>
          </Tip>
        ) : null}
        {offers.map((offer, index) => (
          <Kind
            key={offer.type}
            accessibilityRole="menuitem"
            accessibilityLabel={offer.name}
            accessibilityState={{ selected: offer.type === chosen }}
            style={{ width: kindWidth }}
            onPress={() => onChoose(offer)}
          >
            <Rising isPointed={index === pointed} delay={index * 25}>
              <Picture source={{ uri: iconOf(offer) }} />
              <Name numberOfLines={1}>{offer.name}</Name>
            </Rising>
            {offer.type === chosen ? <Mark /> : null}
          </Kind>
        ))}
      </Box>
    </Modal>
  )
}

/** Each kind jumps into its place, and towards the eye while the finger is on it. */
function Rising({ isPointed, delay, children }: { isPointed: boolean; delay: number; children: ReactNode }) {
  const [{ place, size }] = useState(() => ({ place: new Animated.Value(16), size: new Animated.Value(1) }))
  useEffect(() => {
    // Later items wait longer: the third, at index 2, starts after 50 ms.
    Animated.spring(place, { toValue: 0, delay, tension: 160, friction: 7, useNativeDriver: true }).start()
  }, [place, delay])
  useEffect(() => {
    // Starts from the present size, so a finger that leaves halfway turns the growth round without
    // a jump.
    Animated.spring(size, { toValue: isPointed ? 1.4 : 1, tension: 200, friction: 9, useNativeDriver: true }).start()
  }, [size, isPointed])
  const lift = size.interpolate({ inputRange: [1, 1.4], outputRange: [0, -14] })
  // The shifts stand before the scale and so are not scaled: at 1.4 the lift is 14, where the
  // other order would make it 19.6.
  return <Rise style={{ transform: [{ translateY: place }, { translateY: lift }, { scale: size }] }}>{children}</Rise>
}
