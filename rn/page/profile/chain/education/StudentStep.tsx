/*
 * Joins the shared form for studies to the guide: the rows edit it, checkStudies judges it, and a
 * successful save is handed to the guide. The HOC around it owns the editor and the saving, and
 * this step only says what to check and what follows.
 */
import { useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { useGuideParamsHandle } from '@/page/profile/chain/useGuideParamsHandle'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { allFields, checkStudies } from '@/page/profile/edit/education/checkStudies'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'
import { EducationRows } from '@/page/profile/edit/education/EducationRows'

const { School, EduDepartment } = BadInputInterceptType

/** Where a student learns, and what. */
export function StudentStep(form: EducationFormProps) {
  const { exp, ping, onDone } = form
  const { from: guide_type, sub_page, progress } = useGuideStep()
  const { onGuideSaveNew } = useGuideParamsHandle('guideComplete')
  // The server checks to ask for are set once on mount, for school and department.
  const begin = useEffectEvent(() => form.initNeedCheckList([School, EduDepartment]))
  useEffect(() => begin(), [])

  const save = () =>
    onDone(
      true,
      () => checkStudies(form, { fields: allFields, fromTop: true }),
      ({ res }) => {
        // The ping goes out before the guide takes over with the saved reply. A progress of 1
        // passes false to onGuideSaveNew, and any other value passes true.
        ping({ ping_type: 'new_guide_save', guide_type, sub_page })
        const saved = { res, exp, ping, prev_guide_type: guide_type }
        return onGuideSaveNew(saved, progress !== 1, ['sus_school', 'sus_department'])
      },
    )
  return (
    <GuideStepFrame form={form} submitText="保存" onSubmit={save}>
      <EducationRows {...form} />
    </GuideStepFrame>
  )
}

StudentStep.pingClassName = 'StudentStep'
