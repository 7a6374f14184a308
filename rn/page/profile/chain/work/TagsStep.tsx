/*
 * Lets the member pick skills for a job, from suggestions together with the tags already on the
 * form. The form props hold the choice: toggle rewrites the tag list through updateTags, and save
 * counts what getSelectedTags returns. The chips wait until status is 'finished', and only then
 * does Skills mount and ask for suggestions.
 */
import { uniq } from 'es-toolkit'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PageSpin } from '@/components/page/PageSpin'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import type { WorkExp } from '@/core/member/WorkExp'
import { toast } from '@/core/message/toast'
import { recommendSkillTags } from '@/page/person/tag/recommendSkillTags'
import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { useWorkStep } from '@/page/profile/chain/work/useWorkStep'
import { checkFun, checkV2 } from '@/page/profile/edit/check/checkFun'
import { mostTags } from '@/page/profile/edit/tag/useOwnTags'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

const fewest = 3

/** The skills that somebody has shown in a job. */
export function TagsStep(form: WorkFormProps) {
  const { exp, tags, status, ping, updateTags, getSelectedTags } = form
  const { isOlder } = useGuideStep()
  const step = useWorkStep(form)

  const toggle = (name: string) => {
    const isChosen = getSelectedTags().includes(name)
    // The limit stops only additions, so a full selection can still be reduced.
    if (!isChosen && getSelectedTags().length >= mostTags) return toast(`最多选择${mostTags}个技能标签`)
    const isKnown = tags.some(tag => tag.name === name)
    // A known tag keeps its place and flips its mark, so it stays on offer when taken back; an
    // unknown name, which comes from the suggestions, is appended as checked.
    updateTags(
      isKnown
        ? tags.map(tag => (tag.name === name ? { name, checked: !isChosen } : tag))
        : [...tags, { name, checked: true }],
    )
  }

  const save = () => {
    if (getSelectedTags().length < fewest) return toast(isOlder ? '请至少选择三个标签' : '请选择3个标签')
    // The count is settled by now: two tags stop above, three pass. The newer flow therefore names
    // no further field to check, while the older one also checks lv3_code.
    step.save({ check: () => (isOlder ? checkFun(form, ['lv3_code']) : checkV2(form, null, [])) })
  }
  const skip = () => {
    ping({ ping_type: 'skip' })
    step.skip()
  }

  return (
    <GuideStepFrame form={form} onSubmit={save} otherText="跳过" onOther={skip}>
      {status === 'finished' ? (
        <Skills exp={exp} known={tags.map(({ name }) => name)} chosen={getSelectedTags()} onToggle={toggle} />
      ) : (
        <PageSpin />
      )}
    </GuideStepFrame>
  )
}

TagsStep.pingClassName = 'TagsStep'

interface Props {
  exp: WorkExp
  /** Of the job, also those that were taken back on this page. */
  known: readonly string[]
  chosen: readonly string[]
  onToggle: (name: string) => void
}

/**
 * Suggestions come first and repeats are dropped: names [A, B] with known [B, C] give the chips A,
 * B, C.
 */
function Skills({ exp, known, chosen, onToggle }: Props) {
  const offered = useRecord({ fetcher: () => recommendSkillTags(exp) })
  return (
    <RecordLoader record={offered}>
      {names => (
        <ChoiceChips
          accessibilityLabel="技能标签"
          options={uniq([...names, ...known])}
          chosen={chosen}
          onToggle={onToggle}
          style={{ paddingHorizontal: 20 }}
        />
      )}
    </RecordLoader>
  )
}
