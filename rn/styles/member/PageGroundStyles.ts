import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { DEVICE_HEIGHT, scaleSize, vw393, vwv } from '@/components/scale/design750'

/** Grounds of pages about memberships, and what lies freely on them. */
export const PageGroundStyles = makeParts(tokens => ({
  /** At the top right of a header. */
  HeaderImage: netImage(
    { position: 'absolute', top: 0, right: 0, width: vwv(750), height: vwv(644) },
    { isEquity: { width: vw393(393), height: vw393(337) } },
  ),
  /** Pulled up over the header. */
  GreyBody: view({
    flex: 1,
    marginTop: -scaleSize(28),
    borderTopLeftRadius: scaleSize(28),
    borderTopRightRadius: scaleSize(28),
    backgroundColor: tokens['bg-page'],
  }),
  GreyContent: view({ padding: scaleSize(24) }),
  /** At least as high as the screen below the title bar. */
  Column: view({ minHeight: DEVICE_HEIGHT - BAR_HEIGHT }),
  ComponentWrap: view({ borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: tokens['bg-page'] }),
  Cover: view({ position: 'absolute', inset: 0 }),
  Figure: netImage({ position: 'absolute', width: vwv(130), height: vwv(178) }),
  FigureLine: netImage({ position: 'absolute', width: vwv(4), height: vwv(89) }),
}))
