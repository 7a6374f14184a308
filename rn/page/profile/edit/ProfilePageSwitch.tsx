/*
 * Chooses the form to show by the page name in the route. The forms look after themselves, except
 * that the one for work time is told here how to leave once it is saved.
 */
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ResumePage } from '@/page/profile/collection/ResumePage'
import SubMajorTagsPage from '@/page/profile/edit/profession/SubMajorTagsPage'
import EditWorkExp from '@/page/profile/edit/work/EditWorkExp'
import { WorkTimeForm } from '@/page/profile/edit/work/WorkTimeForm'

const route = record({ pageName: text })

/** What a member is asked to add to the profile, by the name that the opener gives. */
export default function ProfilePageSwitch() {
  const { react_id } = usePageContext()
  const { pageName } = useRoute(route)
  switch (pageName) {
    case 'work_time':
      return <WorkTimeForm onSaved={() => goBack(react_id, 0, '保存成功')} />
    case 'resume':
      return <ResumePage />
    // Two names lead to the same page.
    case 'major_tags':
    case 'work_exp_sub_mj':
      return <SubMajorTagsPage />
    // A missing or unknown name lands here too, so a misspelt one shows the work form and no
    // error.
    default:
      return <EditWorkExp />
  }
}
