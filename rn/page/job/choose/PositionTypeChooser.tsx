import { useClosePage } from '@/components/bar/useClosePage'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { type Branch, readBranches } from '@/core/member/Branch'
import { usePageContext } from '@/core/page/PageContext'
import { ping_profile } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CategoryColumns } from '@/page/job/choose/CategoryColumns'
import { getPositionCategories } from '@/page/job/choose/getPositionCategories'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'

async function fetchCategories() {
  const categories = readBranches(await getPositionCategories(), 'data')
  return categories.length > 0 ? categories : undefined
}

/** The choice of a position's category. It answers with the broadcast "broadcast_position_type". */
export default function PositionTypeChooser() {
  const { req } = usePageContext()
  const categories = useRecord({ fetcher: fetchCategories })
  const close = useClosePage()

  const choose = useTapOnce((category: Branch) => {
    ping_profile({ event_name: 'job_category_choose', ping_type: 'save', req, category })
    positionTypeChosen.send({ position_type: category, searchState: { isSeach: false } })
    close()
  })
  return (
    <Page pageTitle="选择职位类别">
      <RecordLoader record={categories}>
        {found => <CategoryColumns categories={found} onChoose={choose} />}
      </RecordLoader>
    </Page>
  )
}
