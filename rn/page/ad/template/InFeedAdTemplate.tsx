import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { scaleSize } from '@/components/scale/design750'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { addQueryStr } from '@/core/util/urls'
import { type AdTemplateData, adTemplateData } from '@/page/ad/template/AdTemplateData'
import { AdTemplateView } from '@/page/ad/template/AdTemplateView'
import type { TemplateLook } from '@/page/ad/template/TemplateLook'
import { adBatchPing, adPing } from '@/page/post/ad/adPing'

interface Props extends TemplateLook {
  adData?: AdTemplateData | null
  /** After each press, and after it was closed. */
  onClickPing?: () => void
  onClosePing?: () => void
}

const noAd: AdTemplateData = {}

/** An ad beside a content, told to an older server by its own address. */
const InFeedAdTemplate = observer(function InFeedAdTemplate({ adData, onClickPing, onClosePing, ...look }: Props) {
  const context = usePageContext()
  const data = watchRecord(adData ?? noAd)
  // No request of ours brings it: pages hand on what they were given.
  const ad: AdTemplateData = adTemplateData(data) ?? noAd
  const { img_list = [], w: width, h: height, content, ad_url, track = {}, isClosed, isShown } = ad

  const tell = (at: number) => track.base_url && adPing({ url: addQueryStr(track.base_url, `at=${at}`), context })
  const tellOthers = (urlArray?: string[]) => adBatchPing({ urlArray, context })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each ad
  useEffect(() => {
    if (data.isAnnounced) return
    data.isAnnounced = true
    tellOthers(track.third_party_imp_list)
  }, [data])

  return (
    <AdTemplateView
      {...look}
      // A picture without a size asks for no height.
      autoSetHeight={look.autoSetHeight && Boolean(width && height)}
      ad={{ ...ad, text: content, pictures: img_list.map(url => ({ url, width, height })) }}
      isClosed={isClosed}
      isShown={isShown}
      radius={scaleSize(8)}
      onShow={() => {
        if (data.isShown) return
        data.isShown = true
        tell(1)
      }}
      onPress={() => {
        openSchemaThrottle(context, ad_url)
        tell(2)
        tellOthers(track.third_party_click_list)
        onClickPing?.()
      }}
      onClose={() => {
        changeRecord(data, () => Object.assign(data, { isClosed: true }))
        tellOthers(track.third_party_close_list)
        onClosePing?.()
      }}
    />
  )
})
export default InFeedAdTemplate
