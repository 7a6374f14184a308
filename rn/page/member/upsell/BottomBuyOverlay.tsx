/*
 * Pins the buy button to the foot of the page, on the card's colour with a fade above it. It
 * watches no scrolling itself: the parent decides through `visible`, and while that is false
 * nothing is drawn.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { calcPaddingBottom, scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { BuyButton } from '@/page/member/pay/part/BuyButton'

const { Band, Fade, Ground } = makeParts(tokens => ({
  Band: view({ position: 'absolute', right: 0, bottom: 0, left: 0 }),
  Fade: part(AngleGradient, { height: scaleSize(32), pointerEvents: 'none' }),
  Ground: view({ paddingHorizontal: 16, paddingBottom: calcPaddingBottom(), backgroundColor: tokens['bg-card'] }),
}))

/** Keeps the page's button in reach while its own place is scrolled away. */
export function BottomBuyOverlay({ visible }: { visible: boolean }) {
  // The fade starts from this colour with '00' appended as its alpha, so the token must be a
  // six-digit hex colour.
  const ground = useTheme().tokens['bg-card']
  if (!visible) return null
  return (
    <Band pointerEvents="box-none">
      <Fade colors={[`${ground}00`, ground]} />
      <Ground>
        <BuyButton />
      </Ground>
    </Band>
  )
}
