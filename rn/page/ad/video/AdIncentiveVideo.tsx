import { AdOffer } from '@/page/ad/video/AdOffer'
import { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'
import { IncentiveVideoView } from '@/page/ad/video/IncentiveVideoView'
import { useIncentiveVideo } from '@/page/ad/video/useIncentiveVideo'

/** A video that pays whoever watches it. A web page opens it, and hears how it went. */
export default function AdIncentiveVideo() {
  const store = useIncentiveVideo(IncentiveVideoStore)
  return (
    <IncentiveVideoView store={store}>
      <AdOffer store={store} />
    </IncentiveVideoView>
  )
}
