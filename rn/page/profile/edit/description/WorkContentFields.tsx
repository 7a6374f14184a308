/*
 * Shows the job description as one row of a form, with an optional guide text above it and a hint
 * or review line below. The route and the props together decide whether it shows at all and how it
 * is marked. The text is not kept here: DescriptionRow hands a new one to save, which passes it up
 * through updateInfo, and the row shows whatever description the props bring. The only state is
 * whether the hint for short texts may show.
 */
import { useEffect, useState } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isNewExp } from '@/core/member/experiences'
import type { WorkExp } from '@/core/member/WorkExp'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { checkValue } from '@/page/profile/edit/check/checkValue'
import type { Described } from '@/page/profile/edit/description/aiDescription'
import { DescriptionRow } from '@/page/profile/edit/description/DescriptionRow'
import { ResumeSenceGuideText } from '@/page/profile/edit/form/ResumeSenceGuideText'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'
import type { Samples } from '@/page/profile/edit/store/experienceReducer'

const route = record({ isHideDescription: flag, work_guide_type: words, guide_filed: words, guide_desc: words })

interface Props {
  exp: WorkExp
  /**
   * The experience to compare with: it tells whether the job is new, whether a refused text has
   * been changed, and what the review line is made from.
   */
  oldExp: WorkExp
  description?: string
  getSelectedTags: () => readonly string[]
  updateInfo: (exp: WorkExp) => void
  ping?: (fields: { ping_type: string; [field: string]: unknown }) => void
  pingItem?: (item: { type: string }) => void
  /** The stored text was refused. */
  refill_desc?: boolean
  needCheckFull?: boolean
  saveTip?: boolean
  refillTip?: boolean
  callSaveTip?: () => void
  showFeedBack?: boolean
  /** False while too much of the job is under review. */
  allowSave?: boolean
  aiWorkDescriptionWorkExp?: Described
  aiWorkDescriptionEnabled?: boolean
  samples?: Samples
  isHideDescription?: boolean
  isHideWorkExpTag?: boolean
}

const { Guide, Suggestion } = makeParts(tokens => ({
  Guide: view({ paddingTop: 12, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Suggestion: text({
    paddingHorizontal: 16,
    paddingBottom: 10,
    fontSize: 13,
    textAlign: 'right',
    color: tokens['common-link'],
    backgroundColor: tokens['bg-card'],
  }),
}))

const poor = (
  <>
    <Suggestion>建议丰富工作描述</Suggestion>
    <SeparatorLine1 />
  </>
)
const placeholder = '请描述【负责业务/取得业绩】\n建议30字以上，详细的描述更易展现工作能力'
const leastLetters = 10

/** What somebody does in a job. */
export function WorkContentFields({ exp, oldExp, description = '', ping, ...form }: Props) {
  const given = useRoute(route)
  // Either source can hide the row, and neither can bring back what the other hides.
  const isHidden = Boolean(given.isHideDescription || form.isHideDescription)

  // The two records are independent: with the description hidden, the one for the tags can still
  // be sent, since effects run even when the component returns null.
  const begin = useEffectEvent(() => {
    const work_guide_type = given.work_guide_type ?? ''
    if (!isHidden) ping?.({ ping_type: 'description_show', work_guide_type })
    if (!form.isHideWorkExpTag) ping?.({ ping_type: 'work_exp_tag_show', work_guide_type })
  })
  useEffect(() => begin(), [])

  // Once the category is known, the server has other words for what is missing.
  const [showSuggestion, suggest] = useState(true)
  // Nothing sets it back, so the hint stays away until the component mounts anew.
  useBroadcast(positionTypeChosen, () => suggest(false))

  const { needCheckFull, saveTip, refillTip, callSaveTip, getSelectedTags } = form
  // refillTip marks the row by itself, while saveTip counts only together with needCheckFull.
  const isChecked = Boolean((needCheckFull && saveTip) || refillTip)
  const tellChecked = useEffectEvent(() => callSaveTip?.())
  // Depends on isChecked alone: callSaveTip runs when the marking starts, also on mount, and not
  // at each render while it lasts.
  useEffect(() => {
    if (isChecked) tellChecked()
  }, [isChecked])

  // Must stay below the hooks, which React needs to run in the same order at every render.
  if (isHidden) return null
  const guide = given.guide_filed === 'desc' ? given.guide_desc : ''
  // The length counts blanks and punctuation too: 1 to 9 show the hint, 0 and 10 do not. While it
  // shows, it takes the place of the review line.
  const isPoor = showSuggestion && description.length > 0 && description.length < leastLetters
  const save = (description: string) => {
    ping?.({ ping_type: 'work_exp_desc_save' })
    // A new job gets an empty sus_description; for any other the new text goes into both fields.
    form.updateInfo({ description, sus_description: isNewExp(oldExp) ? '' : description })
  }
  // redForce marks a refused text until it differs from the one in oldExp; an empty text is not
  // marked by it.
  return (
    <>
      {guide ? (
        <Guide>
          <ResumeSenceGuideText>{guide}</ResumeSenceGuideText>
        </Guide>
      ) : null}
      <DescriptionRow
        rowTitle="工作内容"
        title="工作内容"
        placeholder={placeholder}
        description={description}
        workExp={form.aiWorkDescriptionWorkExp}
        aiOptimizeEnabled={form.aiWorkDescriptionEnabled}
        badInputInterceptType={BadInputInterceptType.WorkDesc}
        hiddenfooter
        examples={form.samples?.examples}
        allowSave={form.allowSave}
        redCheck={isChecked && checkValue({ key: 'description', exp, getSelectedTags, refillTip })}
        redForce={Boolean(form.refill_desc && exp.description && exp.description === oldExp.description)}
        showFeedBack={form.showFeedBack}
        bottomLine={isPoor ? poor : reviewLine(oldExp.sus_description)}
        onOpen={() => form.pingItem?.({ type: 'descriptionA' })}
        onSave={save}
      />
    </>
  )
}
