/*
 * Lets the member set a salary by a slider or by ready-made chips, and shows the result as text
 * beside the title. Both ways end in a range, from which salaryOf builds the whole salary value
 * for onChange. The section keeps no copy: text, range and marked chip are read from chosen.
 */
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { RangeSlider } from '@/components/picker/RangeSlider'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type SalaryRange, salaryRangeOf } from '@/page/job/filter/salaryRanges'
import { SubscriptionFormSection } from '@/page/job/subscription/SubscriptionFormSection'
import { type SubscriptionForm, salaryOf } from '@/page/job/subscription/subscriptionCondition'
import {
  modal_salary_max,
  modal_salary_min,
  modal_salary_step,
  SALARY_RANGE_BUTTONS,
} from '@/page/job/subscription/subscriptionConstants'

type Salary = SubscriptionForm['salary']

interface Props {
  chosen: Salary
  onChange: (salary: Salary) => void
}

const { Range, Ends, End } = makeParts(tokens => ({
  Range: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  Ends: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  End: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * The chips go by their labels, so salaryRangeOf has to understand each label here, the added
 * first one included.
 */
const names = ['全部', ...SALARY_RANGE_BUTTONS.map(({ label }) => label)]

/** A salary a month. */
export function SalarySection({ chosen: salary, onChange }: Props) {
  // Range, text and button value are made together, so they cannot drift apart. Dragging to 10 and
  // 20 gives choose([10, 20]).
  const choose = useEffectEvent((range: SalaryRange) => onChange(salaryOf(range)))
  // A chip gives just its name. It is turned into a range first and then takes the slider's way.
  const press = useEffectEvent((name: string) => choose(salaryRangeOf(name)))
  const [low, high] = salary.range
  return (
    <SubscriptionFormSection title="薪资" titleExtra={<Range>{salary.text}</Range>}>
      <RangeSlider
        min={modal_salary_min}
        max={modal_salary_max}
        step={modal_salary_step}
        defaultLow={low}
        defaultHigh={high}
        onChange={(from, to) => choose([from, to])}
      />
      <Ends>
        <End>{`${modal_salary_min}K`}</End>
        <End>{`${modal_salary_max}K`}</End>
      </Ends>
      <ChoiceChips size="s" isSingle options={names} chosen={[salary.buttonValue]} onToggle={press} />
    </SubscriptionFormSection>
  )
}
