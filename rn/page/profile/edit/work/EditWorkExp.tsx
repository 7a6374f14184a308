import { mapValues } from 'es-toolkit'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { flag } from '@/core/record/values'
import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { froms } from '@/page/profile/edit/store/froms'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'
import * as workForms from '@/page/profile/edit/work/workForms'

const editors = mapValues(workForms, form => EditWorkExpHOC(form))

/** Which form suits the way by which the member came. */
function formFor(req: RouteRecord): keyof typeof workForms {
  const route = (key: string) => getReqFieldCompatibility(req, key)
  const from = route('from') ?? ''
  if (from === 'certification_guide') return 'WorkExpCertificationPage'
  if (route('guide_filed') || flag(route('isGuide'))) return 'WorkExpGuideForm'
  if (froms.renderSceneGuideFrom.includes(from)) return 'WorkExpTagCheckForm'
  if (route('guideCompleteWorkExpType') || flag(route('newRegFormStyle'))) return 'WorkExpCategoryForm'
  return 'EditWorkExpForm'
}

function WorkEditor() {
  const Editor = editors[formFor(usePageContext().req)]
  return <Editor />
}

/** The editor of one job. */
const EditWorkExp = WorkExpEditorRoot(WorkEditor)
export default EditWorkExp
