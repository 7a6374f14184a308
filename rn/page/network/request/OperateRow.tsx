/*
 * Draws the two answers to a request side by side, with an optional hint above them. Both buttons
 * send their operation through one guarded function, so a quick second tap is held back even if it
 * lands on the other button.
 */
import { StyleSheet } from 'react-native'
import type { IconKind } from '@/components/icon/iconPictures'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useHintTurn } from '@/core/page/useHintTurn'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { OperateButton } from '@/page/network/request/OperateButton'

interface Operation {
  text: string
  icon?: IconKind
  /** Points at its button. */
  tip?: string
  onPress: () => void
}

export interface OperateActions {
  secondary: Operation
  primary: Operation
}

interface Props extends OperateActions {
  /** The request that they answer. */
  taskId?: number | string
  /** Two equal pills that fill the row. */
  isWide?: boolean
}

/**
 * `isApart` sets a wide row off from what is above it. With the hint shown it is not needed, since
 * the bubble brings its own margin.
 */
const { Row } = makeParts(() => ({
  Row: view(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 27, minHeight: 43 },
    { isWide: { gap: 8 }, isApart: { marginTop: 16 } },
  ),
}))
const { wide, tipPlace } = StyleSheet.create({
  wide: { flex: 1, height: 37, borderRadius: 20 },
  tipPlace: { alignSelf: 'flex-end', marginTop: 8 },
})

/** What the member can do about a request. When the next one comes, the second tap of a double tap does not answer it. */
export function OperateRow({ secondary, primary, taskId, isWide }: Props) {
  const grey = { backgroundColor: useTheme().tokens['tag-gray-bg'] }
  // The key joins request and label, such as "7301 通过", so it changes when the next request moves
  // in under the finger. Without the id, two requests with the same label could not be told apart.
  const press = useTapOnce(useDeliberateTap(`${taskId} ${primary.text}`, ({ onPress }: Operation) => onPress()))
  // The hint depends on `primary.tip` alone; a tip on `secondary` is not shown.
  const isTipShown = useHintTurn(Boolean(primary.tip))
  // Wide pills leave out the icons and share the width equally through `flex: 1`.
  return (
    <>
      {isTipShown ? (
        <TooltipBubble tips={primary.tip} targetWidth={isWide ? 150 : 78} containerStyle={tipPlace} />
      ) : null}
      <Row isWide={isWide} isApart={isWide && !isTipShown}>
        <OperateButton
          type="secondary"
          icon={isWide ? undefined : secondary.icon}
          onPress={() => press(secondary)}
          style={isWide && [wide, grey]}
        >
          {secondary.text}
        </OperateButton>
        <OperateButton icon={isWide ? undefined : primary.icon} onPress={() => press(primary)} style={isWide && wide}>
          {primary.text}
        </OperateButton>
      </Row>
    </>
  )
}
