import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

/** Of a campaign that has not begun. */
export default function CampaignMainPage() {
  return (
    <Page pageTitle="活动">
      <EmptyPageView title="活动还没有开始" style={below} />
    </Page>
  )
}

const below = { marginTop: 120 }
