/*
 * Shows avatars in fixed slots and moves them one place along at each turn. The turn count goes
 * into `computeSlotPlan`, which says who is visible and who is queued, and `makeSlotMotion` gives
 * the animated values that carry each avatar from its slot. After a stay the progress runs to 1,
 * then the count goes up, which brings a new plan, a new motion and the next stay. All this rests
 * while the view is not shown.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react'
import { Animated, Image, type StyleProp, View, type ViewStyle } from 'react-native'
import { computeSlotPlan } from '@/components/carousel/computeSlotPlan'
import { makeSlotMotion, type SlotConfig } from '@/components/carousel/slotMotion'
import { useIsShown } from '@/components/carousel/useIsShown'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

interface Avatar<Item> {
  item: Item
  index: number
  state: 'visible' | 'queued'
  cfg: SlotConfig
  is_first_position: boolean
  base_size: number
}

interface Props<Item> {
  items: readonly Item[]
  /** The slots, the one in front first. */
  position_configs: readonly SlotConfig[]
  /** The side of an avatar before it is scaled to its slot. */
  base_size: number
  /**
   * Cannot exceed the number of slots; a larger value is cut down to it.
   */
  visible_count?: number
  renderAvatar?: (avatar: Avatar<Item>) => ReactNode
  /** An item's picture is there, where `renderAvatar` draws none of its own. */
  onAvatarLoad?: (index: number) => void
  /** The avatar in the first slot was pressed. */
  onPress?: (item: Item, index: number) => void
  /** Milliseconds between two turns, and of one. */
  stayTime?: number
  duration?: number
  style?: StyleProp<ViewStyle>
}

/** Avatars that move up along fixed slots while others wait for theirs. */
export function AvatarSlotsView<Item extends { icon: string; name?: string }>({
  items,
  position_configs,
  base_size,
  visible_count = position_configs.length,
  onAvatarLoad,
  renderAvatar = ({ item, index }) => (
    <Image source={{ uri: item.icon }} style={roundOf(base_size)} onLoad={() => onAvatarLoad?.(index)} />
  ),
  onPress,
  stayTime = 2000,
  duration = 800,
  style,
}: Props<Item>) {
  const [turn, setTurn] = useState(0)
  const plan = computeSlotPlan(turn, items.length, Math.min(visible_count, position_configs.length))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn has its own
  const motion = useMemo(() => makeSlotMotion(position_configs, base_size), [position_configs, base_size, turn])

  const { view, isShown } = useIsShown()
  // A negative entering index means that nobody is there to move in, so no timer is started.
  const isMoving = isShown && plan.entering_index >= 0
  useEffect(() => {
    if (!isMoving) return
    const advance = Animated.timing(motion.progress_anim, {
      toValue: 1,
      duration,
      useNativeDriver: true,
      isInteraction: false,
    })
    // A stopped animation reports `finished` as false, so a turn that was cut short by hiding or
    // unmounting is not counted. With the defaults a full turn takes 2000 + 800 milliseconds.
    const begin = () => advance.start(({ finished }) => finished && setTurn(turn => turn + 1))
    const timer = setTimeout(begin, stayTime)
    return () => {
      clearTimeout(timer)
      advance.stop()
    }
  }, [isMoving, motion, stayTime, duration])

  const entrySlot = plan.visible_indices.length - 1
  const renderAt = (index: number, order: number) => {
    // `order` runs through the visible avatars and on into the queue. With three visible the last
    // slot is 2, and orders from 3 on wait in that same slot.
    const isQueued = order > entrySlot
    const slot = isQueued ? entrySlot : order
    const item = items[index]
    const cfg = position_configs[slot]
    const way = motion.slot_interpolations[slot]
    // With nobody visible the slot is -1, which finds no config, so nothing is drawn.
    if (!item || !cfg || !way) return null

    // Queued avatars only take the size of the last slot and stay put until a turn makes them
    // visible.
    const moves = isQueued
      ? [{ scale: cfg.width / base_size }]
      : [{ translateX: way.translate_x_anim }, { translateY: way.translate_y_anim }, { scale: way.scale_anim }]
    // Scaling works from the centre, so the unscaled box is shifted to share its centre with the
    // slot. With a base of 40 and a slot 24 wide at left 10, the box starts at 2 and both centres
    // are at 22.
    const place: Animated.WithAnimatedValue<ViewStyle> = {
      position: 'absolute',
      left: cfg.left - Math.ceil((base_size - cfg.width) / 2),
      top: cfg.top - Math.ceil((base_size - cfg.height) / 2),
      zIndex: items.length - order,
      // Who comes next shows as soon as the last slot is left.
      opacity: order === 0 ? motion.opacity_anim : Number(order <= entrySlot + 1),
      transform: moves,
    }
    const is_first_position = order === 0
    return (
      <Animated.View key={`avatar-${index}`} pointerEvents={is_first_position ? 'auto' : 'none'} style={place}>
        <KTTouchableOpacity
          activeOpacity={1}
          aria-hidden={!is_first_position || !onPress}
          accessibilityLabel={item.name || '头像'}
          disabled={!is_first_position || !onPress}
          onPress={() => onPress?.(item, index)}
        >
          {renderAvatar({ item, index, state: isQueued ? 'queued' : 'visible', cfg, is_first_position, base_size })}
        </KTTouchableOpacity>
      </Animated.View>
    )
  }
  // The children are absolutely placed and give the view no size, so it is taken from the furthest
  // edges of the slots. The 0 keeps an empty list from yielding -Infinity.
  const size = {
    width: Math.max(0, ...position_configs.map(({ left, width }) => left + width)),
    height: Math.max(0, ...position_configs.map(({ top, height }) => top + height)),
  }
  return (
    <View ref={view} style={[size, style]}>
      {[...plan.visible_indices, ...plan.queue_indices].map(renderAt)}
    </View>
  )
}

const roundOf = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })
