import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { type Branch, readBranches } from '@/core/member/Branch'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { ping_profile } from '@/core/tracking/ping'
import { CategoryColumns } from '@/page/job/choose/CategoryColumns'
import { getPositionCategories } from '@/page/job/choose/getPositionCategories'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'

async function fetchCategories() {
  const categories = readBranches(await getPositionCategories(), 'data')
  return categories.length > 0 ? categories : undefined
}

/** The choice of a position's category. It answers with the broadcast "broadcast_position_type". */
export default function PositionTypeChooser() {
  const { req, react_id } = usePageContext()
  const categories = useRecord({ fetcher: fetchCategories })

  const { send } = useSending((category: Branch) => {
    ping_profile({ event_name: 'job_category_choose', ping_type: 'save', req, category })
    positionTypeChosen.send({ position_type: category, searchState: { isSeach: false } })
    goBack(react_id)
  })
  return (
    <Page pageTitle="选择职位类别">
      <RecordLoader record={categories}>{found => <CategoryColumns categories={found} onChoose={send} />}</RecordLoader>
    </Page>
  )
}
