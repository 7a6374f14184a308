/*
 * Connects the first ad of a slot's reply to the view that draws it. The record itself carries
 * `isShown` and `isClosed`, and the component watches it, so a close redraws the ad without any
 * local state. Each action of the user changes the record or opens the page and is then reported
 * through `tell`.
 */
import { observer } from 'mobx-react-lite'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { AdTrackEvent, handleAdPing } from '@/page/ad/handleAdPing'
import { AdTemplateView } from '@/page/ad/template/AdTemplateView'
import type { TemplateLook } from '@/page/ad/template/TemplateLook'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props extends TemplateLook {
  /** The ads of a slot. The first is drawn. */
  adData?: readonly AdRecord[]
  onClickPing?: () => void
  /** First of all when it is closed, and last. */
  onClose?: () => void
  onClosePing?: () => void
}

/**
 * One shared object instead of a new one for each render, so the watched record stays the same. It
 * has no pictures, so the view draws nothing and none of the handlers below gets to write into it.
 */
const noAd: AdRecord = {}

/** An ad beside a content, out of the reply for a slot. */
const InFeedAdListTemplate = observer(function InFeedAdListTemplate(props: Props) {
  const { adData, autoSetHeight = true, onClickPing, onClose, onClosePing, ...look } = props
  const context = usePageContext()
  const ad = watchRecord(adData?.[0] ?? noAd)
  // Reads the addresses and the expiry from the current record, so every event is sent with the
  // same two values.
  const tell = (event: number) => handleAdPing(event, ad.track_list, ad.expire_time)

  return (
    <AdTemplateView
      {...look}
      autoSetHeight={autoSetHeight}
      ad={{ ...ad, text: plainRunText(ad.title), pictures: ad.img_list ?? [] }}
      isClosed={ad.isClosed}
      isShown={ad.isShown}
      radius={8}
      onShow={() => {
        // The flag is set before the report, so a second call for the same record ends at this
        // check.
        if (ad.isShown) return
        ad.isShown = true
        tell(AdTrackEvent.show)
      }}
      onPress={() => {
        openSchemaThrottle(context, ad.landing_url)
        tell(AdTrackEvent.click)
        onClickPing?.()
      }}
      onClose={() => {
        onClose?.()
        // Goes through `changeRecord`, unlike `isShown` above, because closing has to redraw
        // whoever watches the record.
        changeRecord(ad, () => Object.assign(ad, { isClosed: true }))
        tell(AdTrackEvent.close)
        onClosePing?.()
      }}
    />
  )
})
export default InFeedAdListTemplate
