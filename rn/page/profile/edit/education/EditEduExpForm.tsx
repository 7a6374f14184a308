/*
 * Draws the usual page for one entry of studies and decides how strictly it is checked. Values and
 * handlers come in as props from `EditEduExpHOC`; the page lays them out and hands a check to
 * `form.onDone` when the button is pressed. With `guided` the same page checks more fields, shows
 * another button text and passes on its own `afterSave`.
 */
import { useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { EditorPage } from '@/page/profile/edit/editor/EditorPage'
import type { AfterSave } from '@/page/profile/edit/editor/saveEdited'
import { allFields, checkStudies } from '@/page/profile/edit/education/checkStudies'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'
import { EducationDescription } from '@/page/profile/edit/education/EducationDescription'
import { EducationRows } from '@/page/profile/edit/education/EducationRows'
import { EduExpNormalBottomButton } from '@/page/profile/edit/education/EduExpNormalBottomButton'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { GuideHeading } from '@/page/profile/edit/form/GuideHeading'
import { eduFroms } from '@/page/profile/edit/store/froms'

const { School, EduDepartment, EduDesc } = BadInputInterceptType

interface Props {
  /** A guide asks for all that a résumé needs, and leads on. */
  guided?: { buttonText: string; afterSave: AfterSave }
}

/** The usual form of studies. */
export function EditEduExpForm({ guided, ...form }: EducationFormProps & Props) {
  const { oldExp, editor } = form
  const scroll = useRef<ScrollView>(null)
  const chooseTag = useEffectEvent(() => form.handleChooseTag('edit_edu_exp'))
  const begin = useEffectEvent(() => form.initNeedCheckList([School, EduDepartment, EduDesc]))
  // The empty list makes this run on mount and not on later renders.
  useEffect(() => begin(), [])

  const onDoneByChance = () => {
    scroll.current?.scrollTo({ y: 0 })
    // Unguided, only degree and school can stop a save, so an entry without dates passes this
    // check. A guide asks for each rule that `checkStudies` has.
    const fields = guided ? allFields : (['degree', 'school'] as const)
    form.onDone(false, () => checkStudies(form, { fields }), guided?.afterSave)
  }
  // A guide counts as a scene by itself; otherwise the origin in the route decides. The flag also
  // reaches the bottom button, which then leaves more room below.
  const isScene = Boolean(guided) || eduFroms.renderSceneGuideFrom.includes(editor.route.from ?? '')
  // The delete link depends on `oldExp.id`, so an entry that has no id yet cannot be deleted. One
  // setting hides the description and the tags together.
  return (
    <EditorPage
      title="教育经历"
      status={form.status}
      isScene={isScene}
      route={editor.route}
      onClosePage={form.onClosePage}
      reload={form.reload}
      scroll={scroll}
    >
      <GuideHeading route={editor.route} />
      <EducationRows {...form} />
      {editor.isSet('isHideDescriptionAndTagItem') ? null : (
        <>
          <EducationDescription {...form} />
          <FormRow title="技能标签" valueHint="请选择" value={form.getSelectedTags().join('、')} onPress={chooseTag} />
        </>
      )}
      <EduExpNormalBottomButton
        showFixedTitleBar={isScene}
        text={guided?.buttonText}
        isSending={form.isSending}
        onDone={onDoneByChance}
        showDel={Boolean(oldExp.id)}
        onDelete={form.deleteInfoV1}
      />
    </EditorPage>
  )
}

// `EditEduExpHOC` reads this name and gives it to the editor hook.
EditEduExpForm.pingClassName = 'EditEduExpForm'
