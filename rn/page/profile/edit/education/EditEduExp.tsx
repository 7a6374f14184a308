import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { EditEduExpForm } from '@/page/profile/edit/education/EditEduExpForm'
import { EditEduExpHOC } from '@/page/profile/edit/education/EditEduExpHOC'
import { EduExpCertificationForm } from '@/page/profile/edit/education/EduExpCertificationForm'
import { EduExpEditorRoot } from '@/page/profile/edit/store/editorRoots'

const UsualForm = EditEduExpHOC(EditEduExpForm)
const CertificationForm = EditEduExpHOC(EduExpCertificationForm)

function EducationEditor() {
  const { req } = usePageContext()
  const isCertified = getReqFieldCompatibility(req, 'from') === 'certification_guide'
  const Form = isCertified ? CertificationForm : UsualForm
  return <Form enableAIEducationDescription />
}

/** The editor of one entry of the studies. */
const EditEduExp = EduExpEditorRoot(EducationEditor)
export default EditEduExp
