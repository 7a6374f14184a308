/*
 * Gives the tag editor a page of its own: the form holds the choice, the editor answers each tap
 * with a whole new list, and a save needs at least three tags.
 */
import { InterestTagEditor } from '@/page/profile/edit/soulmate/InterestTagEditor'
import { SoulmateStep } from '@/page/profile/edit/soulmate/SoulmateStep'
import { hasEnoughTags, useSoulmateForm } from '@/page/profile/edit/soulmate/useSoulmateForm'

/** The step of the tags. */
export default function EditSoulmateTags() {
  const { info, values, isChanged, set, submit } = useSoulmateForm({ fr: 'soulmate_tags', check: hasEnoughTags })
  return (
    <SoulmateStep title="选择标签" info={info} isChanged={isChanged} onSave={submit}>
      <InterestTagEditor selected_tags={values.selected_tags} onChange={selected_tags => set({ selected_tags })} />
    </SoulmateStep>
  )
}
