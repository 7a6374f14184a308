import { EditEduExpForm } from '@/page/profile/edit/education/EditEduExpForm'
import { EditEduExpHOC } from '@/page/profile/edit/education/EditEduExpHOC'
import { EduExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { SceneSection } from '@/page/profile/scene/SceneSection'

const Editor = EditEduExpHOC(EditEduExpForm)

/** The studies, for who is about to send a résumé that lacks them. */
const GuideEduExp = EduExpEditorRoot(() => (
  <SceneSection section="education">{guided => <Editor enableAIEducationDescription guided={guided} />}</SceneSection>
))
export default GuideEduExp
