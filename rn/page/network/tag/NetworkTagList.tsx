import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { getSafeBottomMargin } from '@/core/device/screen'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePageContext } from '@/core/page/PageContext'
import { TagCategories } from '@/page/network/tag/TagCategories'
import { TrendArea } from '@/page/network/tag/TrendArea'

const room = { paddingBottom: 24 + getSafeBottomMargin() }

/** Ways to people whom the member does not know yet: what moves among them, and what they have in common. */
export default function NetworkTagList() {
  const from = getReqFieldCompatibility(usePageContext().req, 'from') ?? ''
  return (
    <Page pageTitle="发现好友">
      <ExposureContainer exposureMode="scrollView">
        <ScrollView contentContainerStyle={room}>
          <TrendArea from={from} />
          <TagCategories />
        </ScrollView>
      </ExposureContainer>
    </Page>
  )
}
