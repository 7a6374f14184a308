import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import CompanyCirclePage from '@/page/content/circle/company/CompanyCirclePage'
import { GeneralCirclePage } from '@/page/content/circle/general/GeneralCirclePage'

const route = record({ general_circle_id: text })

/** A circle as a page of its own: that of a company, unless its route names another kind. */
export default function GossipCircleRoot(props: object) {
  const Circle = useRoute(route).general_circle_id ? GeneralCirclePage : CompanyCirclePage
  return (
    <>
      <Circle {...props} />
      <MiniProfileModal />
      <AssignUniqNameModal />
    </>
  )
}
