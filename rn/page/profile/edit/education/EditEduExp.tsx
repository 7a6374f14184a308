/*
 * Chooses between two forms of studies by the `from` of the route and puts the chosen one under
 * the root that `EduExpEditorRoot` supplies.
 */
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { EditEduExpForm } from '@/page/profile/edit/education/EditEduExpForm'
import { EditEduExpHOC } from '@/page/profile/edit/education/EditEduExpHOC'
import { EduExpCertificationForm } from '@/page/profile/edit/education/EduExpCertificationForm'
import { EduExpEditorRoot } from '@/page/profile/edit/store/editorRoots'

const route = record({ from: text })

/**
 * Both forms are wrapped once, outside the component. Wrapping during a render would make a new
 * component type each time, and React would remount the form.
 */
const UsualForm = EditEduExpHOC(EditEduExpForm)
const CertificationForm = EditEduExpHOC(EduExpCertificationForm)

function EducationEditor() {
  const isCertified = useRoute(route).from === 'certification_guide'
  const Form = isCertified ? CertificationForm : UsualForm
  return <Form enableAIEducationDescription />
}

/** The editor of one entry of the studies. */
const EditEduExp = EduExpEditorRoot(EducationEditor)
export default EditEduExp
