/*
 * Renders the row through which a job's tags are chosen: plain, vanishing once nothing is lacking,
 * or wrapped in a guide. Each variant reads the selection from the form it is given and sends a
 * press through one shared handler, which pings and then calls the form's handleChooseTag. No
 * state is kept here, so a row follows from its props alone.
 */
import { isEqual } from 'es-toolkit'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { GuidedRow } from '@/page/profile/edit/form/GuidedRow'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { isGuideTagType } from '@/page/profile/edit/work/workGuides'

const line = <SeparatorLine1 />

const useChooseTag = ({ ping, handleChooseTag }: WorkFormProps) =>
  useEffectEvent(() => {
    ping({ ping_type: 'work_exp_tag_click' })
    handleChooseTag('edit_work_exp')
  })

export const TagRow = (form: WorkFormProps) => (
  <FormRow
    title="技能标签"
    valueHint="请选择"
    value={form.getSelectedTags().join('、')}
    redCheck={form.needCheckFull && !form.exp.description}
    bottomLine={line}
    onPress={useChooseTag(form)}
  />
)

/** Once the job was to be saved, the row is there only while it lacks something. */
export function CheckedTagRow(form: WorkFormProps) {
  const { needCheckFull, exp, oldExp, tags } = form
  // The order of the tags counts too: the same tags in another order are a change.
  const isChanged = !isEqual(form.getSelectedTags(), oldExp.tags ?? [])
  // Without a description, stored tags that are still selected unchanged give false, so the row
  // goes; picking one more tag makes isChanged true and it stays.
  const lacks = !exp.description && (tags.length === 0 || isChanged)
  return needCheckFull && !lacks ? null : <TagRow {...form} />
}

const fewest = 3

/** The guides of the résumé ask for more tags. */
export function GuideTagRow(form: WorkFormProps) {
  const { editor } = form
  const chosen = form.getSelectedTags()
  const isPoor = chosen.length < fewest
  return (
    <GuidedRow
      isAsked={isPoor && editor.route.guide_filed === 'tags'}
      guide={editor.route.guide_desc}
      tip={isPoor && isGuideTagType(editor) ? '标签个数少，选择3个及以上' : undefined}
    >
      <FormRow
        title="工作技能标签"
        value={chosen.slice(0, 2).join(' ')}
        bottomLine={line}
        onPress={useChooseTag(form)}
      />
    </GuidedRow>
  )
}
