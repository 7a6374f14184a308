/*
 * Joins the general experience editor to what is special about studies and passes the result to a
 * form as props. `course` holds that special part: the row handlers, the answers to listen for,
 * the card flag, and what follows a save. The wrapper runs the hook with it, adds values derived
 * from the current entry, and renders whichever form it was given.
 */
import type { ComponentType } from 'react'
import { hasSubject } from '@/core/member/degrees'
import { isMemberStudent } from '@/core/member/experiences'
import { isSameId } from '@/core/util/isSameId'
import type { Described } from '@/page/profile/edit/description/aiDescription'
import { asked, tagsAnswered } from '@/page/profile/edit/editor/answers'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { getAIDescriptionContext } from '@/page/profile/edit/editor/getAIDescriptionContext'
import { type EditorCourse, useExperienceEditor } from '@/page/profile/edit/editor/useExperienceEditor'
import { afterEducationSave } from '@/page/profile/edit/education/afterEducationSave'
import { educationFields, isEduTimeTest } from '@/page/profile/edit/education/educationFields'
import { tellPredictedTags, updatePredictEducation } from '@/page/profile/edit/education/tellPredictions'

/** Who has no job has a card with the studies, the only ones or those that go on. */
function isAutoBindExpToCardByNoCard({ state: { exp, myInfo }, isSet, isInFullScreenGuideFlow }: ExperienceEditor) {
  // Missing lists count as empty. With no studies stored, `every` is true, so the entry at hand
  // counts as the only one.
  const { work_exp = [], education = [] } = myInfo
  if (isSet('newRegFormStyle') || isInFullScreenGuideFlow || work_exp.length > 0 || !exp.end_date) return false
  const isOnly = education.every(({ id }) => isSameId(id, exp.id))
  // `parseInt` stops at the dash, so '2026-06' gives 2026. In 2025 that entry still goes on, while
  // one ending '2024-06' qualifies only if it is the sole one. Text that gives no number compares
  // as false.
  return isOnly || Number.parseInt(exp.end_date, 10) >= new Date().getFullYear()
}

/**
 * An answer to `major/v2` without `major_id` sets `major2` to an empty list, so the earlier choice
 * does not stay.
 */
const course: EditorCourse<ReturnType<typeof educationFields>> = {
  kind: 'education',
  fields: educationFields,
  heard: {
    tag_select_result: tagsAnswered,
    'major/v2': asked((editor, { major_id = [] }) => editor.updateInfo({ major2: major_id })),
  },
  // Worked out from the editor's state at the time of the call and sent as 1 or 0.
  fieldsOf: editor => ({ set_current: Number(isAutoBindExpToCardByNoCard(editor)) }),
  tellSaved(editor, saved) {
    tellPredictedTags(editor, saved)
    // The studies are saved, whatever becomes of this.
    updatePredictEducation(editor, saved).catch(() => {})
  },
  leadOn: afterEducationSave,
}

const useEducationEditor = (formName?: string, closeStep?: () => void) =>
  useExperienceEditor(course, formName, closeStep)

/** What a form of studies draws and calls. */
export type EducationFormProps = ReturnType<typeof useEducationEditor> & {
  /**
   * This and `deleteInfoV1` are the editor's `onDelete` and `onDeleteV1` under the names that the
   * forms use.
   */
  deleteInfo: () => void
  deleteInfoV1: () => void
  isStudent: boolean
  isEduTimeTest: boolean
  /** Schools teach no subject. */
  showDepartment: boolean
  aiEducationDescriptionExp: Described
  /**
   * On only if the caller passes `enableAIEducationDescription` as true; left out, it is off.
   */
  aiEducationDescriptionEnabled: boolean
}

/** A form with its name in the records. */
type EducationFormComponent<Props> = ComponentType<Props> & { pingClassName?: string }

/**
 * Each call makes a new component type, so call it at module level.
 */
function withEducationEditor<Props extends object>(Form: EducationFormComponent<Props & EducationFormProps>) {
  // The caller's props are spread last and win over editor values of the same name. The subject
  // row needs both a degree that has a subject and `hideDepart` unset.
  return function EditedStudies(props: Props & { enableAIEducationDescription?: boolean; closeStep?: () => void }) {
    const editing = useEducationEditor(Form.pingClassName, props.closeStep)
    const { editor, exp, myInfo } = editing
    return (
      <Form
        {...editing}
        deleteInfo={editing.onDelete}
        deleteInfoV1={editing.onDeleteV1}
        isStudent={isMemberStudent(myInfo)}
        isEduTimeTest={isEduTimeTest(editor)}
        showDepartment={hasSubject(exp.degree) && !editor.isSet('hideDepart')}
        aiEducationDescriptionExp={getAIDescriptionContext(editor)}
        aiEducationDescriptionEnabled={props.enableAIEducationDescription === true}
        {...props}
      />
    )
  }
}

/** The editor of studies around any form. It stands in a page with the store `edu_exp`. */
export const EditEduExpHOC = withEducationEditor
