/*
 * Draws a blue note with its arrow at one of four corners. It holds no state: a press on the cross
 * only calls `onClose`, and the note stays until the caller stops drawing it or empties `tips`.
 * `position` is read in two halves, its start for above or below and its end for left or right.
 */
import { useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { BlueTipParts } from '@/components/overlay/BlueTipParts'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  tips?: string
  width?: number
  /** Of what the arrow points at, which ends where the bubble ends. */
  targetWidth?: number
  /** The corner that has the arrow. */
  position?: 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight'
  /** Without it there is no close mark. */
  onClose?: () => void
  didmountCallback?: () => void
  containerStyle?: StyleProp<ViewStyle>
  arrowStyle?: StyleProp<ViewStyle>
}

export const ArrowHeight = 6
/** The nearest that the arrow comes to the bubble's edge. */
export const DistanceArrowToEdge = 12

const blue = '#1963FF'
const { TipsTxtWrapper, TipsText, TipsArrowUpView, TipsArrowDownView, TipsCloseView } = BlueTipParts
const { Place } = makeParts(() => ({ Place: view({ zIndex: 9999 }) }))

/** A blue note whose arrow points at the middle of its target. */
export function TooltipBubble({
  tips,
  width,
  targetWidth = 0,
  position = 'bottomRight',
  onClose,
  didmountCallback,
  containerStyle,
  arrowStyle,
}: Props) {
  // The effect stands before the early return, so the callback runs on mounting even when `tips`
  // is empty.
  const mounted = useEffectEvent(() => didmountCallback?.())
  useEffect(() => mounted(), [])
  if (!tips) return null

  const isAbove = position.startsWith('top')
  // The margin runs to the arrow's near side, so half its width, equal to its height, comes off. A
  // target of 64 gives 32 - 6 = 26, and the arrow's middle lies at 32. A target of 20 gives 4,
  // which is raised to 12.
  const distance = Math.max(DistanceArrowToEdge, targetWidth / 2 - ArrowHeight)
  const place: ViewStyle = position.endsWith('Left')
    ? { alignSelf: 'flex-start', marginLeft: distance }
    : { alignSelf: 'flex-end', marginRight: distance }
  return (
    <Place style={[{ width }, containerStyle]}>
      {isAbove ? <TipsArrowUpView style={[place, pointingUp, arrowStyle]} /> : null}
      <TipsTxtWrapper style={ground}>
        <TipsText style={onClose ? filling : [filling, alone]}>{tips}</TipsText>
        {onClose ? (
          <TipsCloseView accessibilityLabel="关闭" hitSlop={8} onPress={onClose} style={close}>
            <IconPicture kind="close" size={8} color="white" />
          </TipsCloseView>
        ) : null}
      </TipsTxtWrapper>
      {isAbove ? null : <TipsArrowDownView style={[place, pointingDown, arrowStyle]} />}
    </Place>
  )
}

const ground = { backgroundColor: blue }
/**
 * A triangle points away from its coloured side, so the arrow that points up colours its bottom.
 */
const pointingUp = { borderBottomColor: blue }
const pointingDown = { borderTopColor: blue }
const filling = { flexGrow: 1, paddingVertical: 9 }
/**
 * Without the cross, nothing else keeps the words off the right edge.
 */
const alone = { paddingRight: 12 }
const close = { paddingLeft: 8 }
