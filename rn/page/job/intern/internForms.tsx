/*
 * Draws the two steps in which a student says what internship is wanted, and picks one by the
 * store's `onboardingStep`. The choices live in the store: a tap on a chip calls an action or a
 * method of the store, and the observer draws the form again with what has changed. A student who
 * has a preference already gets other words, and finishes the direction step by saving instead of
 * going on to the requirements.
 */
import { observer } from 'mobx-react-lite'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FormFrame } from '@/page/job/campus/FormFrame'
import type { InternshipZoneStore } from '@/page/job/intern/InternshipZoneStore'
import type { InternActions } from '@/page/job/intern/internActions'

export interface InternStepProps {
  store: InternshipZoneStore
  actions: InternActions
}

const { Form } = makeParts(tokens => ({ Form: view({ gap: 28, padding: 16, backgroundColor: tokens['bg-card'] }) }))

/**
 * The chips take a list of chosen values even where one can be chosen. Only undefined means
 * nothing: `one(0)` is [0], `one(undefined)` is [].
 */
const one = (value?: string | number) => (value === undefined ? [] : [value])

/** What kind of work the student would like to try. */
function directionForm({ store, actions }: InternStepProps) {
  // This flag picks the words of the button as well as its handler below; the two must change
  // together, or the button says one thing and does another.
  const { hasPreference: isEdit, options } = store
  return (
    <FormFrame
      title="想尝试哪些方向？"
      step={isEdit ? '最多选择2个' : '第1步，共2步'}
      button={isEdit ? '完成' : '下一步'}
      isSending={store.isSaving}
      onSubmit={isEdit ? actions.completeDirectionEdit : actions.goRequirementStep}
    >
      <Form>
        <ChoiceChips
          title="职位方向"
          hint="最多选择2个方向"
          options={options.interest_options?.map(({ code, label = code }) => ({ value: code, label }))}
          chosen={store.selectedInterestCodes}
          onToggle={actions.toggleInterest}
        />
      </Form>
    </FormFrame>
  )
}

/** Where, how often and how long. */
function requirementForm({ store, actions }: InternStepProps) {
  // Here the flag changes only the line under the title; both cases submit through
  // `completeRequirements`. The store's methods go to the chips as bare functions, so they have to
  // work without being called on the store.
  const { hasPreference: isEdit, options } = store
  return (
    <FormFrame
      title="对实习有什么要求？"
      step={isEdit ? '城市可多选' : '第2步，共2步'}
      button="完成"
      isSending={store.isSaving}
      onSubmit={actions.completeRequirements}
    >
      <Form>
        <ChoiceChips
          title="实习城市"
          hint="可多选"
          options={options.city_options?.default}
          chosen={store.selectedCities}
          onToggle={store.toggleCity}
        />
        <ChoiceChips
          title="每周到岗"
          isSingle
          options={options.days_options}
          chosen={one(store.selectedDays)}
          onToggle={store.setDays}
        />
        <ChoiceChips
          title="实习时长"
          isSingle
          options={options.duration_options}
          chosen={one(store.selectedDuration)}
          onToggle={store.setDuration}
        />
      </Form>
    </FormFrame>
  )
}

/** One of the two: both stand in the same frame. */
export const InternForm = observer(function InternForm(props: InternStepProps) {
  // Both forms are called as plain functions, so what they read from the store is tracked by this
  // observer. They must stay free of hooks, because which of them runs changes with the step. Any
  // step but 'direction' draws the requirements.
  return props.store.onboardingStep === 'direction' ? directionForm(props) : requirementForm(props)
})
