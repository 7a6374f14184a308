/*
 * Checks whether the step that opened the page belongs to this component, and shows the form for
 * studies or the page for unknown steps.
 */
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { StudentStep } from '@/page/profile/chain/education/StudentStep'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { getNextComponent } from '@/page/profile/chain/guideTypes'
import { UnknownStep } from '@/page/profile/chain/UnknownStep'
import { EditEduExpHOC } from '@/page/profile/edit/education/EditEduExpHOC'
import { EduExpEditorRoot } from '@/page/profile/edit/store/editorRoots'

/**
 * Wrapped once outside of rendering: a component made anew on each render would be mounted afresh
 * and lose its state.
 */
const StudentGuide = EditEduExpHOC(StudentStep)

function EduGuide() {
  const isKnown = getNextComponent(useGuideStep().from) === 'GlobalEduGuide'
  const closeStep = useGuideStepClose()
  return isKnown ? <StudentGuide closeStep={() => closeStep()} /> : <UnknownStep />
}

/** The steps of the guide that are about studies. */
const GlobalEduGuide = EduExpEditorRoot(EduGuide)
export default GlobalEduGuide
