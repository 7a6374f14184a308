import { useEffect, useState } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'
import { type ChosenIndustry, industriesChosen } from '@/page/job/industry/industriesChosen'

interface Entry {
  code: string
  name?: string
}

interface Category {
  code: string
  name: string
}

interface Hearers {
  /** The names on the way to the position, and the class of one that was searched by another name. */
  onPosition?: (levels: string[], lv3_name?: string) => void
  /** The category itself, of a page that was opened without `showSearch`. */
  onCategory?: (category: Category) => void
  onIndustries?: (list: readonly ChosenIndustry[]) => void
  /** From the older choice. */
  onProfession?: (profession: Entry) => void
}

/** By whoever opens it without a `source`. Those that name one are for the editor that has asked. */
const professionChosen = broadcastOf({
  action: 'profession/v2',
  data: record({ source: text, profession_id: listOf(record({ code: text, name: text }, 'code')) }),
})

/** The answers name nobody: the form that was opened last has asked. */
const openForms = forRun(() => [] as object[])

const categoryOf = record({ code: text, name: text }, 'code', 'name')
const levelsOf = (position_type: object = {}) =>
  ['0', '1', '2'].map(key => Reflect.get(position_type, key)).filter(name => typeof name === 'string' && name !== '')

/** Hears what the member chooses on the pages of positions and industries, for a form of what is looked for. */
export function useChosenWishes({ onPosition, onCategory, onIndustries, onProfession }: Hearers) {
  const [form] = useState(() => ({}))
  useEffect(() => {
    const forms = openForms()
    forms.push(form)
    return () => void forms.splice(forms.indexOf(form), 1)
  }, [form])
  const hasAsked = () => openForms().at(-1) === form

  useBroadcast(positionTypeChosen, ({ position_type, searchState }) => {
    if (!hasAsked()) return
    const levels = levelsOf(position_type)
    const category = categoryOf(position_type)
    if (category) onCategory?.(category)
    else if (levels.length > 0) onPosition?.(levels, searchState?.isSeach ? searchState.lv3_name : undefined)
  })
  useBroadcast(industriesChosen, ({ industry_list }) => {
    if (hasAsked()) onIndustries?.(industry_list)
  })
  useBroadcast(professionChosen, ({ source, profession_id = [] }) => {
    const chosen = profession_id.at(-1)
    if (chosen && !source && hasAsked()) onProfession?.(chosen)
  })
}
