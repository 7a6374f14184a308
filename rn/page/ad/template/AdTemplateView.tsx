/*
 * Picks the layout for an ad by its template number and reports when the ad comes into view. The
 * caller keeps the state: it passes `isShown` and `isClosed` in and changes them in its own
 * callbacks. Closing takes away the padded box with its layout, while the sensor around it stays
 * mounted.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { InViewSensor } from '@/core/exposure/InViewSensor'
import { BannerLayout } from '@/page/ad/template/BannerLayout'
import { BigImageLayout } from '@/page/ad/template/BigImageLayout'
import { SingleImageLayout } from '@/page/ad/template/SingleImageLayout'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { ThreeImagesLayout } from '@/page/ad/template/ThreeImagesLayout'

/**
 * Keys are numbers, and a `Map` does not match the text `'10'` with 10, hence the `Number` at the
 * lookup. A missing id becomes NaN and finds no layout.
 */
const layouts = new Map([
  [8, ThreeImagesLayout],
  [9, BigImageLayout],
  [10, SingleImageLayout],
  [11, BannerLayout],
])

const { Padded } = makeParts(() => ({ Padded: view({ paddingHorizontal: scaleSize(40) }) }))

interface Props extends LayoutProps {
  isClosed?: boolean
  /**
   * Switches the sensor off, so that scrolling back to the ad does not report it again.
   */
  isShown?: boolean
  /** It has come into view. */
  onShow: () => void
  /** Of a banner's corners. */
  radius: number
}

/** An ad beside a content, in the layout that it asks for. Without pictures there is none. */
export function AdTemplateView({ isClosed, isShown, viewStyle, onShow, ...props }: Props) {
  // Leaves before the sensor is made, so an ad without pictures is never reported as shown.
  if (props.ad.pictures.length === 0) return null
  const Layout = layouts.get(Number(props.ad.template_id))
  return (
    <InViewSensor active={!isShown} onChange={inView => inView && onShow()}>
      {isClosed ? null : <Padded style={viewStyle}>{Layout ? <Layout {...props} /> : null}</Padded>}
    </InViewSensor>
  )
}
