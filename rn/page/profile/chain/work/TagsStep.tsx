import { uniq } from 'es-toolkit'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import type { WorkExp } from '@/core/member/WorkExp'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { recommendSkillTags } from '@/page/person/tag/recommendSkillTags'
import { advanceGuideFlow, skipOlderStep } from '@/page/profile/chain/advanceGuideFlow'
import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { useGuideParamsHandle } from '@/page/profile/chain/useGuideParamsHandle'
import { checkFun, checkV2 } from '@/page/profile/edit/check/checkFun'
import { mostTags } from '@/page/profile/edit/tag/useOwnTags'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

const guide_type = 'guide_resume_for_tags'
const fewest = 3

/** The skills that somebody has shown in a job. */
export function TagsStep(form: WorkFormProps) {
  const { exp, tags, status, ping, updateTags, onDone, getSelectedTags } = form
  const page = usePageContext()
  const { from, sub_page, progress, isOlder } = useGuideStep()
  const { onGuideSave, onGuideSaveNew } = useGuideParamsHandle('guideComplete')
  const onClosePage = useGuideStepClose()

  const toggle = (name: string) => {
    const isChosen = getSelectedTags().includes(name)
    if (!isChosen && getSelectedTags().length >= mostTags) return toast(`最多选择${mostTags}个技能标签`)
    const isKnown = tags.some(tag => tag.name === name)
    updateTags(
      isKnown
        ? tags.map(tag => (tag.name === name ? { name, checked: !isChosen } : tag))
        : [...tags, { name, checked: true }],
    )
  }

  const save = () => {
    if (getSelectedTags().length < fewest) return toast(isOlder ? '请至少选择三个标签' : '请选择3个标签')
    if (isOlder) {
      const check = () => checkFun(form, ['lv3_code'])
      return onDone(true, check, ({ res }) => onGuideSave({ res, exp, ping }))
    }
    onDone(
      true,
      () => checkV2(form, null, []),
      ({ res }) => {
        ping({ ping_type: 'new_guide_save', guide_type: from, sub_page })
        return onGuideSaveNew({ res, exp, ping, prev_guide_type: from }, progress !== 1)
      },
    )
  }
  const skip = () => {
    ping({ ping_type: 'skip' })
    if (isOlder) skipOlderStep(page, { guide_type, onClosePage })
    else advanceGuideFlow(page, { guide_type, option: 'skip', onClosePage })
  }

  return (
    <GuideStepFrame form={form} onSubmit={save} otherText="跳过" onOther={skip}>
      {status === 'finished' ? (
        <Skills exp={exp} known={tags.map(({ name }) => name)} chosen={getSelectedTags()} onToggle={toggle} />
      ) : null}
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
