/*
 * Draws the first ad of a slot and reports when it is shown, pressed and closed. Whether it was
 * shown or closed is kept on the ad record and not in component state, so a later mount with the
 * same record goes by it. The sensor reports the first view, and closing changes the record, after
 * which the card renders nothing.
 */
import { observer } from 'mobx-react-lite'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { InViewSensor } from '@/core/exposure/InViewSensor'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { AdBannerItem } from '@/page/ad/banner/AdBannerItem'
import { AdTrackEvent, handleAdPing } from '@/page/ad/handleAdPing'
import { heightAt } from '@/page/ad/template/templateSizes'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props {
  /** What `getAdData` brought. */
  data?: { ad_list?: readonly AdRecord[] }
  viewStyle?: StyleProp<ViewStyle>
  /** What the page keeps free beside it, left and right together. */
  sidesWidth?: number
}

/**
 * One constant object, so that renders without an ad watch the same record each time.
 */
const noAd: AdRecord = {}

/** The first ad of a slot as a banner across the page. Without one, or once it is closed, it takes no room. */
export const AdBannerCard = observer(function AdBannerCard({ data, viewStyle, sidesWidth = 32 }: Props) {
  const context = usePageContext()
  const width = useWindowDimensions().width - sidesWidth
  const ad = watchRecord(data?.ad_list?.[0] ?? noAd)
  const [picture] = ad.img_list ?? []
  // Stands after the hooks, which must run in the same order in every render, also when there is
  // no picture.
  if (!picture || ad.isClosed) return null

  const tell = (event: number) => handleAdPing(event, ad.track_list, ad.expire_time)
  const show = () => {
    if (ad.isShown) return
    // Set before the report, so that coming into view again does not count as a second showing.
    ad.isShown = true
    tell(AdTrackEvent.show)
  }
  return (
    <InViewSensor active={!ad.isShown} onChange={inView => inView && show()}>
      <View style={[centred, viewStyle]}>
        <AdBannerItem
          adData={ad}
          width={width}
          height={heightAt(width, picture)}
          isUIV6
          handleBannerPress={landing_url => {
            tell(AdTrackEvent.click)
            openSchemaThrottle(context, landing_url)
          }}
          canShowClose
          handlePressClose={() => {
            tell(AdTrackEvent.close)
            changeRecord(ad, () => Object.assign(ad, { isClosed: true }))
          }}
        />
      </View>
    </InViewSensor>
  )
})

const centred = { alignItems: 'center' } as const
