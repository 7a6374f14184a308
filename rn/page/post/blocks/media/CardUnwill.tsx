import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { square } from '@/components/scale/square'
import { UnwillButton, type UnwillButtonProps } from '@/page/post/UnwillButton'

interface Props extends Omit<UnwillButtonProps, 'style'> {
  /** "panel" is the older control. The newer one is a "button", a "lowButton", or at the "corner" of a notice. */
  control?: 'panel' | 'button' | 'lowButton' | 'corner'
  /** The author has a line below the name. */
  hasDesc?: boolean
  /** A line stands above the author. */
  hasNote?: boolean
}

const { Place } = makeParts(() => ({
  Place: view(
    { position: 'absolute', zIndex: 1 },
    { top: (top: number) => ({ top }), right: (right: number) => ({ right }) },
  ),
}))

/** Beside the author's name. Posts in the newer design begin higher. */
function topOfPanel({ hasDesc, hasNote, isV6 }: Omit<Props, 'data'>) {
  if (!isV6) return hasDesc ? -10 : -2
  if (hasNote) return -14.5
  return hasDesc ? -7 : 2.5
}

/** The not-interested control over the upper right corner of a card. It shows where the card has reasons to choose from. */
export function CardUnwill({ control = 'panel', hasDesc, hasNote, isV6, ...button }: Props) {
  const [top, right] = {
    panel: [topOfPanel({ hasDesc, hasNote, isV6 }), 6.5],
    button: [-10, 3.5],
    lowButton: [0, 3.5],
    corner: [-17, -14],
  }[control] as [number, number]
  const style = {
    panel: hasNote && (isV6 ? inNoteLine : inLowerLine),
    button: besideButton,
    lowButton: besideButton,
    corner: isV6 && scaled,
  }[control]
  return (
    <Place top={top} right={right}>
      <UnwillButton {...button} isV6={control !== 'panel'} style={style} />
    </Place>
  )
}

// The icon stands in the line of the note, and the touch area ends above the author's own button.
const inNoteLine = { height: 35, paddingTop: 15 }
const inLowerLine = { height: 31 }

/** The header may end with a button of its own, which keeps its touches. */
const besideButton = { width: 30 }

/** The newer notice grows with the screen. */
const scaled = square(px2dpBy393(41))
