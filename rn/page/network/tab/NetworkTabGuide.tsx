import { useState } from 'react'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { getGuideInfo } from '@/page/network/guide/guideApi'
import { NetworkTabGuidePage } from '@/page/network/guide/NetworkTabGuidePage'
import NetworkPage from '@/page/network/tab/NetworkPage'

/** The host's tab 人脉 for new members: their guide, and from its end on the network itself. */
export default function NetworkTabGuide() {
  const guide = useRecord({ fetcher: getGuideInfo })
  const [isOver, setOver] = useState(false)
  // Nobody is kept from the network by a guide that does not load.
  if (isOver || guide.status === 'error' || guide.data?.show_guide === 0) return <NetworkPage />
  return (
    <RecordLoader record={guide}>
      {guide_info => <NetworkTabGuidePage guide_info={guide_info} goMain={() => setOver(true)} />}
    </RecordLoader>
  )
}
