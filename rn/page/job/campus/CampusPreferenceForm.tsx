/*
 * Lets a student choose cities, industries and positions as chips. The choice lives with the
 * caller: each tap goes to `onToggle`, whose outcome is passed to `tellOutcome`. Only whether all
 * cities are shown is kept here.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { Outcome } from '@/page/job/campus/CampusJobs'
import type { CampusOptions, CampusPreference, OptionValue, PreferenceField } from '@/page/job/campus/campusRecords'
import { tellOutcome } from '@/page/job/campus/tellOutcome'

interface Props {
  preference: CampusPreference
  options: CampusOptions
  /**
   * Answers at once, not with a promise. The form counts nothing itself; the limits in the hints
   * are mere text, and a refusal has to come from here.
   */
  onToggle: (field: PreferenceField, value: OptionValue) => Outcome
  /** Shows all cities, or few again. */
  onExpand?: () => void
}

const { Form } = makeParts(tokens => ({ Form: view({ gap: 28, padding: 16, backgroundColor: tokens['bg-card'] }) }))

/**
 * How many cities stand there before the group is expanded.
 */
const firstCities = 8

/** What a student looks for. */
export function CampusPreferenceForm({ preference, options, onToggle, onExpand }: Props) {
  const [isExpanded, setExpanded] = useState(false)
  // Ties options, choice and toggling to the same field, so a group cannot show one and change
  // another.
  const groupOf = (field: PreferenceField) => ({
    options: options[field],
    chosen: preference[field],
    onToggle: (value: OptionValue) => tellOutcome(onToggle(field, value)),
  })
  const expand = () => {
    setExpanded(!isExpanded)
    onExpand?.()
  }
  return (
    <Form>
      <ChoiceChips
        title="意向城市"
        hint="可多选"
        collapsedCount={firstCities}
        isExpanded={isExpanded}
        onExpand={expand}
        {...groupOf('cities')}
      />
      <ChoiceChips title="期望行业" hint="最多选择3项" {...groupOf('industries')} />
      <ChoiceChips title="岗位方向" hint="最多选择3项" {...groupOf('positions')} />
    </Form>
  )
}
