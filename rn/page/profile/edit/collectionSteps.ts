import { withStep } from '@/page/profile/edit/editor/withStep'
import { EditEduExpHOC } from '@/page/profile/edit/education/EditEduExpHOC'
import { EducationStepForm as EducationForm } from '@/page/profile/edit/education/EducationStepForm'
import { EduExpEditorRoot, WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'
import { WorkStepForm as WorkForm } from '@/page/profile/edit/work/WorkStepForm'
import { WorkTimeStepForm as WorkTimeForm } from '@/page/profile/edit/work/WorkTimeStepForm'

// The steps of a page on which a member completes the profile. They may stand side by side.

export const WorkStepForm = withStep(WorkExpEditorRoot(EditWorkExpHOC(WorkForm)))
export const EducationStepForm = withStep(EduExpEditorRoot(EditEduExpHOC(EducationForm)))
export const WorkTimeStepForm = withStep(WorkTimeForm)
