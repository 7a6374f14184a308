import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { AssignUniqNameModal } from '@/page/content/anonymous/identity/AssignUniqNameModal'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import CompanyCirclePage from '@/page/content/circle/company/CompanyCirclePage'
import { GeneralCirclePage } from '@/page/content/circle/general/GeneralCirclePage'

/** A circle as a page of its own: that of a company, unless its route names another kind. */
export default function GossipCircleRoot(props: object) {
  const { req } = usePageContext()
  const Circle = getReqFieldCompatibility(req, 'general_circle_id') ? GeneralCirclePage : CompanyCirclePage
  return (
    <>
      <Circle {...props} />
      <MiniProfileModal />
      <AssignUniqNameModal />
    </>
  )
}
