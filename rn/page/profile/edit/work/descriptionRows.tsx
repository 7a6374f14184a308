/*
 * Offers the job's description for editing in two forms: ContentRow hands the form's fields to
 * WorkContentFields, while GuideDescriptionRow wraps a single row in a guide. Both show
 * sus_description before description and write back through updateInfo, and both report clicks
 * through pingItem.
 */
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { DescriptionRow } from '@/page/profile/edit/description/DescriptionRow'
import { WorkContentFields } from '@/page/profile/edit/description/WorkContentFields'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import { GuidedRow } from '@/page/profile/edit/form/GuidedRow'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { isGuideDescType } from '@/page/profile/edit/work/workGuides'

/**
 * Takes the form first and the item later, so that the result can be handed down as a callback.
 */
const pingItem =
  ({ ping }: WorkFormProps) =>
  (item: { type: string }) =>
    ping({ ping_type: 'item_click', ...item })

export const ContentRow = (form: WorkFormProps) => (
  <WorkContentFields
    exp={form.exp}
    oldExp={form.oldExp}
    description={form.exp.sus_description || form.exp.description}
    refill_desc={Boolean(form.exp.refill_desc)}
    allowSave={mayGoToReview(form.exp)}
    aiWorkDescriptionWorkExp={form.aiWorkDescriptionWorkExp}
    aiWorkDescriptionEnabled={form.aiWorkDescriptionEnabled}
    samples={form.samples}
    isHideDescription={form.isHideDescription}
    isHideWorkExpTag={form.isHideWorkExpTag}
    needCheckFull={form.needCheckFull}
    getSelectedTags={form.getSelectedTags}
    updateInfo={form.updateInfo}
    ping={form.ping}
    pingItem={pingItem(form)}
  />
)

const fewestLetters = 30

/** The guides of the résumé ask for more words. */
export function GuideDescriptionRow(form: WorkFormProps) {
  const { exp, oldExp, editor, ping } = form
  if (form.isHideDescription) return null
  const description = exp.sus_description || exp.description || ''
  // Line breaks and tabs do not count, but spaces do. Ten letters, a line break and nineteen more
  // make 29, which is poor; one more letter is enough.
  const isPoor = description.replace(/[\r\n\t]/g, '').length < fewestLetters
  // Being asked depends on the route's guide_filed, the tip on isGuideDescType, so one can show
  // without the other. Neither shows once the text is long enough.
  return (
    <GuidedRow
      isAsked={isPoor && editor.route.guide_filed === 'desc'}
      guide={editor.route.guide_desc}
      tip={isPoor && isGuideDescType(editor) ? '工作内容描述较少，填写30字以上' : undefined}
    >
      <DescriptionRow
        rowTitle="经历描述"
        description={description}
        workExp={form.aiWorkDescriptionWorkExp}
        aiOptimizeEnabled={form.aiWorkDescriptionEnabled}
        badInputInterceptType={BadInputInterceptType.WorkDesc}
        allowSave={mayGoToReview(exp)}
        examples={form.samples?.examples}
        redForce={Boolean(exp.refill_desc && exp.description && exp.description === oldExp.description)}
        bottomLine={reviewLine(oldExp.sus_description)}
        onOpen={() => pingItem(form)({ type: 'descriptionA' })}
        onSave={description => {
          ping({ ping_type: 'work_exp_desc_save' })
          // Sets both fields, because sus_description is read first: an older text left there
          // would hide the new one.
          form.updateInfo({ description, sus_description: description })
        }}
      />
    </GuidedRow>
  )
}
