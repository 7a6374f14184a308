/*
 * Opens the rewarded video screens with each sample slot and lists the broadcasts that come back.
 * Two cards offer the same slots for two screens, and a third shows what was heard, the newest on
 * top. The page only listens: the results reach it through the two broadcasts, not from the call
 * that opens a screen.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { closeIncentiveVideo, incentiveVideoEnd } from '@/page/ad/video/videoBroadcasts'
import { CheckCard } from './CheckCard'

/** The slots of the sample world. */
const slots = {
  可以跳过: 'skip',
  不能跳过: 'whole',
  没有奖励地址和时间: 'bare',
  视频坏了: 'broken',
  没有广告: 'none',
  奖励被拒绝: 'refused',
  应用是网页: 'page',
  先引导下载: 'guide_early',
  得奖后引导下载: 'guide_late',
}

/** Stands for the web pages that open rewarded videos, and hear how they went. */
export default function RewardVideosPage() {
  const page = usePageContext()
  const [heard, setHeard] = useState<string[]>([])
  // The name is fixed when the page subscribes, and the data comes with each broadcast. The number
  // is taken from the list as it was before: with two lines there, the next begins with "3.".
  const note = (name: string) => (data: object) =>
    setHeard(before => [`${before.length + 1}. ${name} ${JSON.stringify(data)}`, ...before])
  useBroadcast(incentiveVideoEnd, note('IncentiveVideoEnd'))
  useBroadcast(closeIncentiveVideo, note('CloseIncentiveVideo'))

  const buttons = (screen: string) =>
    Object.fromEntries(
      Object.entries(slots).map(([title, id]) => [title, () => openSchemaThrottle(page, screenRoute(screen, { id }))]),
    )
  return (
    <Page pageTitle="看视频得奖励">
      <ScrollView>
        <CheckCard title="看广告" buttons={buttons('AdIncentiveVideo')} />
        <CheckCard title="会员看广告" buttons={buttons('MemberIncentiveVideo')} />
        <CheckCard title="听到的广播" lines={heard.length ? heard : ['还没有']} buttons={{}} />
      </ScrollView>
    </Page>
  )
}
