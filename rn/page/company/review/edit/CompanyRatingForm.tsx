/*
 * Lays out the rating form: scores, work history, free text, the name to publish under, and a
 * footer with quick words and the send button. The values live in useRatingForm; inputs hand
 * partial changes to `set`, and the new values come back down as props. The name row opens the
 * dialog once names are loaded and asks for them again while there are none. While the keyboard is
 * up, the footer keeps the quick words and drops the send button.
 */
import { memo, type RefObject, useRef } from 'react'
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { useKeyboardHeight } from '@/components/hook/useKeyboardHeight'
import { InputRow } from '@/components/input/InputRow'
import { TextRow } from '@/components/input/TextRow'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { isIOS } from '@/core/device/isIOS'
import { QuickInputBar } from '@/page/company/review/edit/QuickInputBar'
import type { RatingForm } from '@/page/company/review/edit/ratingDraft'
import { identityOf } from '@/page/company/review/edit/ratingNames'
import { ScoreRows } from '@/page/company/review/edit/ScoreRows'
import { useRatingForm } from '@/page/company/review/edit/useRatingForm'

interface Props {
  webcid: string
  fr?: string
  /**
   * Passed on to useRatingForm, which reads it at unmount. As a ref it can change right before
   * closing without a render.
   */
  cancelRating: RefObject<boolean>
}

/**
 * Where PADDING_BOTTOM is 0, the send button still keeps 12 below it.
 */
const { Fields, Gap, Section, Foot, Send } = makeParts(tokens => ({
  Fields: part(ScrollView, { flex: 1 }),
  Gap: view({ marginTop: 8 }),
  Section: view({ gap: 20, marginTop: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  Foot: view({ backgroundColor: tokens['bg-card'] }),
  Send: view({ paddingTop: 8, paddingHorizontal: 16, paddingBottom: PADDING_BOTTOM || 12 }),
}))

/** What somebody says of a company. */
export function CompanyRatingForm(props: Props) {
  // `name` is the one the rating would go out under now. It is undefined when a chosen name is no
  // longer offered; the button then reads just 发布, and the form's check stops the submit with a
  // toast.
  const { values, isSending, set, submit, names, name, loadNames } = useRatingForm(props)
  const { keyboard_height } = useKeyboardHeight()
  const choice = useRef<OverlayHandle>(null)
  // Taken apart so that memoised children get only their own fields: typing changes `comment` and
  // leaves the score and work props equal. `identity` is taken out because the rest is spread into
  // ScoreRows.
  const { comment, on_job, on_job_time, identity: _, ...scores } = values
  return (
    <>
      <Fields keyboardShouldPersistTaps="handled">
        <ScoreRows {...scores} set={set} />
        <WorkChoices on_job={on_job} on_job_time={on_job_time} set={set} />
        <Gap>
          <TextRow
            title="写下你的感受"
            placeholder="工作内容、同事、加班……说说真实的情况"
            value={comment}
            maxLength={2000}
            onChangeText={comment => set({ comment })}
          />
        </Gap>
        <Gap>
          <InputRow
            title="发布身份"
            value={name?.display_name}
            valueHint={names.length > 0 ? '请选择' : '点击重新获取'}
            redCheck
            onPress={() => (names.length > 0 ? choice.current?.show() : loadNames())}
          />
        </Gap>
      </Fields>
      {/* Android makes the window smaller by itself. */}
      <Foot style={{ marginBottom: isIOS() ? keyboard_height : 0 }}>
        <QuickInputBar set={set} />
        {keyboard_height > 0 ? null : (
          <Send>
            <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
              {name ? `以“${name.display_name}”发布` : '发布'}
            </Button>
          </Send>
        )}
      </Foot>
      <SelectionDialog
        ref={choice}
        title="以哪个身份发布"
        options={names.map(({ display_name = '' }, value) => ({ value, label: display_name }))}
        value={name && names.indexOf(name)}
        onConfirm={({ value }) => set({ identity: identityOf(names[value] ?? {}) })}
      />
    </>
  )
}

/**
 * Values begin at 1, so the 0 that WorkChoices falls back to matches no chip, and quitRecord
 * counts it as not filled in.
 */
const states = [
  { value: 1, label: '在职' },
  { value: 2, label: '已离职' },
]
/**
 * The index plus one is what gets stored: 不到1年 is 1 and 5年以上 is 4, with 0 left free for no answer.
 */
const lengths = ['不到1年', '1-3年', '3-5年', '5年以上'].map((label, index) => ({ value: index + 1, label }))

interface Choices extends Pick<RatingForm, 'on_job' | 'on_job_time'> {
  set: (changes: Partial<RatingForm>) => void
}

/**
 * The memo holds as long as `set` stays the same function. Both answers are optional: the form's
 * check asks only for a total, a comment and a name.
 */
const WorkChoices = memo(({ on_job = 0, on_job_time = 0, set }: Choices) => (
  <Section>
    <ChoiceChips
      isSingle
      title="你在这家公司"
      options={states}
      chosen={[on_job]}
      onToggle={on_job => set({ on_job })}
    />
    <ChoiceChips
      isSingle
      title="工作了多久"
      options={lengths}
      chosen={[on_job_time]}
      onToggle={on_job_time => set({ on_job_time })}
    />
  </Section>
))
