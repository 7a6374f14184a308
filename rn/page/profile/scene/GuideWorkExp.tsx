/*
 * Wraps the work form for the guide: SceneSection supplies the button's text and what follows a
 * save, and SceneWorkForm adds the check that must pass first.
 */
import type { ComponentProps } from 'react'
import { toast } from '@/core/message/toast'
import { checkFun } from '@/page/profile/edit/check/checkFun'
import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { GuideDescriptionRow } from '@/page/profile/edit/work/descriptionRows'
import { EditWorkExpHOC, type WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { GuideTagRow } from '@/page/profile/edit/work/tagRows'
import { WorkForm } from '@/page/profile/edit/work/WorkForm'
import { SceneSection } from '@/page/profile/scene/SceneSection'

/**
 * The check is left out because SceneWorkForm makes it from the form's current state.
 */
type Guided = Omit<NonNullable<ComponentProps<typeof WorkForm>['guided']>, 'check'>

const fewestTags = 3

function SceneWorkForm({ guided, ...form }: WorkFormProps & { guided: Guided }) {
  const check = () => {
    const fields = ['company', 'position', 'profession', 'lv3_code', 'start_date', 'end_date'] as const
    if (!checkFun({ ...form, isStudent: false, needCheckFull: true }, fields)) return false
    const { description, sus_description } = form.exp
    // A description of either kind is enough by itself; without one it takes three tags. Two tags
    // and no description bring the toast and return false, and a missing field has already stopped
    // the check above.
    const saysEnough = Boolean(description || sus_description) || form.getSelectedTags().length >= fewestTags
    if (!saysEnough) toast('请选择3个标签')
    return saysEnough
  }
  return <WorkForm {...form} Description={GuideDescriptionRow} Tags={GuideTagRow} guided={{ ...guided, check }} />
}
SceneWorkForm.pingClassName = 'SceneWorkForm'

const Editor = EditWorkExpHOC(SceneWorkForm)

/** The job, for who is about to send a résumé that lacks one. */
const GuideWorkExp = WorkExpEditorRoot(() => (
  <SceneSection section="work">{guided => <Editor guided={guided} />}</SceneSection>
))
export default GuideWorkExp
