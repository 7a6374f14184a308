/*
 * Runs an open panel with two levels side by side in a strip twice as wide as the panel. One
 * animated value, level, moves the strip and changes the panel's height together. A tap on an
 * entry without sub-entries chooses it; a tap on a group fills the second level and slides there.
 * A choice is kept in a ref while the panel closes and is handed to onGone once it has been
 * dismissed.
 */
import { useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import type { Motion } from '@/components/overlay/useReveal'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'
import { toChoice } from '@/page/post/bar/unwill/toChoice'
import { getUnwillItemDetailHeight, UnwillItemDetail } from '@/page/post/bar/unwill/UnwillItemDetail'
import { getUnwillItemListHeight, UnwillItemList } from '@/page/post/bar/unwill/UnwillItemList'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  items: UnwillEntry[]
  /** The panel has closed: with the chosen reason, and the words by which its group thanks for it, or without. */
  onGone: (choice?: UnwillEntry, toast?: string) => void
}

const spring = { tension: 50, friction: 7 }
/**
 * Leaving is given 300 ms, and a choice is told only after that.
 */
const motion: Motion = {
  enter: { fade: { duration: 300, easing: Easing.in(Easing.ease) }, spring },
  leave: { fade: { duration: 300, easing: Easing.linear }, spring, lasts: 300 },
}

/**
 * The strip is 200% wide and each level half of it, so a level is as wide as the panel. Both stand
 * on the bottom edge, and the panel cuts off what is higher than its present height.
 */
const { Panel, Levels, Level } = makeParts(tokens => ({
  Panel: animatedView({ borderRadius: 16, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Levels: animatedView({
    position: 'absolute',
    left: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '200%',
  }),
  Level: view({ width: '50%' }),
}))

const dimmed = { backgroundColor: 'rgba(0, 0, 0, 0.8)' }

/** An open panel: its reasons and, beside them, those of the group that was tapped. */
export function UnwillLevels({ items, onGone }: Props) {
  // At -1 no group is open: items[-1] is undefined, and so is group.
  const [selectIndex, select] = useState(-1)
  const [isOpen, setOpen] = useState(true)
  // Read when the panel is dismissed. Nothing drawn depends on it, so it needs no state.
  const chosen = useRef<[choice?: UnwillEntry, toast?: string]>([])
  /** 0 at the first level, 1 at the second. */
  const [level] = useState(() => new Animated.Value(0))
  const group = items[selectIndex]

  const move = (toValue: number, easing: (value: number) => number) =>
    // Heights are no affair of the native driver.
    Animated.timing(level, { toValue, duration: 200, easing, useNativeDriver: false })
  const jumpAnimating = () => move(1, Easing.in(Easing.ease)).start()
  // The group stays until the slide has finished, or its rows would vanish while still in sight. A
  // slide that another one interrupts reports finished as false and leaves the group alone.
  const backAnimating = () =>
    move(0, Easing.out(Easing.ease)).start(({ finished }) => {
      if (finished) select(-1)
    })

  const close = (...choice: typeof chosen.current) => {
    // Taps that land while the panel is leaving are dropped, so they cannot replace the first
    // choice.
    if (!isOpen) return
    chosen.current = choice
    setOpen(false)
  }
  const choose = (entry: UnwillEntry, toast?: string) => close(toChoice(entry), toast)

  // With the first level of 224 and a group of three at 206, the height is 215 halfway.
  const height = level.interpolate({
    inputRange: [0, 1],
    outputRange: [getUnwillItemListHeight(items), getUnwillItemDetailHeight(group)],
  })
  // Percentages refer to the strip itself: half of its double width is one panel.
  const translateX = level.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-50%'] })

  return (
    <ModalPanel
      visible={isOpen}
      motion={motion}
      onClose={() => close()}
      onDismiss={() => onGone(...chosen.current)}
      maskStyle={dimmed}
      style={{ marginHorizontal: 16, paddingBottom: ifIphoneX(34, 16) }}
    >
      <Panel style={{ height }}>
        <Levels style={{ transform: [{ translateX }] }}>
          {/* On its way out it opens no second group. */}
          <Level pointerEvents={group ? 'none' : 'auto'}>
            <UnwillItemList
              data={{ items }}
              onClickItem={({ item, index }) => {
                // An empty list of sub-entries counts as none, so such an entry is a reason
                // itself.
                if (!item.sub_items?.length) return choose(item)
                // Set before the slide starts, so that the second level has its rows and the
                // height its target.
                select(index)
                jumpAnimating()
              }}
            />
          </Level>
          <Level>
            {group ? (
              <UnwillItemDetail
                data={{ item: group, index: selectIndex }}
                onClickItem={({ item }) => choose(item, group.toast)}
                onClickBack={backAnimating}
              />
            ) : null}
          </Level>
        </Levels>
      </Panel>
    </ModalPanel>
  )
}
