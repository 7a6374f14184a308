import { isNewExp } from '@/core/member/experiences'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { DescriptionRow } from '@/page/profile/edit/description/DescriptionRow'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'

/** What somebody did in the studies, beside studying. */
export const EducationDescription = ({ exp, oldExp, updateInfo, ...form }: EducationFormProps) => (
  <DescriptionRow
    rowTitle="在校经历"
    title="在校经历"
    placeholder={'主修课程、项目、奖项、社团……\n建议30字以上'}
    description={exp.sus_description || exp.description}
    workExp={form.aiEducationDescriptionExp}
    aiOptimizeEnabled={form.aiEducationDescriptionEnabled}
    badInputInterceptType={BadInputInterceptType.EduDesc}
    allowSave={mayGoToReview(exp)}
    examples={form.samples?.examples}
    redForce={Boolean(exp.refill_desc && exp.description && exp.description === oldExp.description)}
    bottomLine={reviewLine(oldExp.sus_description)}
    onSave={description => updateInfo({ description, sus_description: isNewExp(oldExp) ? '' : description })}
  />
)
