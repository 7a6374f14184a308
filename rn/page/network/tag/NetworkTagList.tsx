/*
 * Draws the page that leads a member to new people: trends among tags above the categories of
 * tags, in one scroll view. Two records load side by side, and each is handed down whole to its
 * block, with status, data and retry. The page itself steps in while a record has its first data
 * still to come, and when both have failed.
 */
import { ScrollView } from 'react-native'
import { Page } from '@/components/page/Page'
import { getSafeBottomMargin } from '@/core/device/screen'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useRecord } from '@/core/list/useRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { AiTagLoadFailedView } from '@/page/network/tag/AiTagLoadFailedView'
import { fetchAllAiTagCategoryList } from '@/page/network/tag/aiTagApi'
import { fetchTagTrends } from '@/page/network/tag/fetchTagTrends'
import { TagCategories } from '@/page/network/tag/TagCategories'
import { TrendArea } from '@/page/network/tag/TrendArea'

const route = record({ from: text })

/**
 * The padding goes on the content, not on the scroll view, so the last block can be scrolled clear
 * of the bottom edge while the list still runs behind it.
 */
const room = { paddingBottom: 24 + getSafeBottomMargin() }

/** Ways to people whom the member does not know yet: what moves among them, and what they have in common. */
export default function NetworkTagList() {
  const { from = '' } = useRoute(route)
  const trends = useRecord({ fetcher: fetchTagTrends, filter: { from } })
  const categories = useRecord({ fetcher: fetchAllAiTagCategoryList })
  const reload = () => {
    trends.retry()
    categories.retry()
  }
  // If one record fails, the page still shows the other, and the failed record goes down to its
  // block with its own retry. Two failures would give two failure views, so one takes their place
  // and reloads both.
  if (trends.status === 'error' && categories.status === 'error') {
    return (
      <Page pageTitle="发现好友">
        <AiTagLoadFailedView onReload={reload} />
      </Page>
    )
  }
  // One loader for both: what comes later would push the other one down.
  const isLoading = [trends, categories].some(({ status, data }) => status === 'loading' && !data)
  return (
    <Page pageTitle="发现好友" loaderStatus={isLoading ? 'loading' : 'success'}>
      <ExposureContainer exposureMode="scrollView">
        <ScrollView contentContainerStyle={room}>
          <TrendArea trends={trends} from={from} />
          <TagCategories categories={categories} />
        </ScrollView>
      </ExposureContainer>
    </Page>
  )
}
