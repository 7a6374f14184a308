import { PageSpin } from '@/components/page/PageSpin'
import { loadLater } from '@/core/util/loadLater'

const PeopleRecommendList = loadLater(
  async () => ({ default: (await import('@/page/network/people/PeopleRecommendList')).PeopleRecommendList }),
  <PageSpin />,
)
const PeopleToKnow = () => <PeopleRecommendList maxPages={1} />

/** People whom the member could know, for a board that asks for them. */
export const contactBoard = { contact_rec: PeopleToKnow }
