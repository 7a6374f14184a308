import { isAnySalary } from '@/page/job/filter/salaryRanges'
import { chosenLabels, listKinds, type MoreOptions } from '@/page/job/home/filter/MoreOptions'
import { type Place, placeName } from '@/page/job/home/filter/places'

/** A field of work near a position, by which its jobs can be narrowed. */
export interface RelatedMajor {
  name: string
  checked?: boolean
}

/** By expected position, in the order of their tabs. */
export type DreamPositions = Readonly<Record<string, readonly RelatedMajor[]>>

export interface ChosenCities {
  city: readonly Place[]
  hasFilter: boolean
}

export interface ChosenOptions {
  options: MoreOptions
  hasFilterCount: number
}

type Slots<Entry> = Readonly<Partial<Record<string, Entry>>>

export type ActiveFilter =
  | { name: string; type: 'mutual_major'; sourceData: RelatedMajor }
  | { name: string; type: 'city'; sourceData: Place }
  | { name: string; type: 'salary'; sourceData: MoreOptions['salaryInfo'] }
  | { name: string; type: (typeof listKinds)[number]['name']; sourceData: string }

/** Industries are named last, whatever the order in which they are sent. */
const shownKinds = [...listKinds.filter(({ name }) => name !== 'pr'), ...listKinds.filter(({ name }) => name === 'pr')]

/** All that narrows the jobs of a position, to be shown and taken away one by one. */
export function collectActiveFilters(
  position: string,
  lv3Position: DreamPositions,
  selectCitys: Slots<ChosenCities>,
  moreOptions: Slots<ChosenOptions>,
): ActiveFilter[] {
  const majors = lv3Position[position]?.filter(({ checked }) => checked) ?? []
  const cities = selectCitys[position]
  const { options, hasFilterCount = 0 } = moreOptions[position] ?? {}
  const chosen = hasFilterCount > 0 ? options : undefined

  const salary = chosen && !isAnySalary(chosen.salaryInfo.range) ? [chosen.salaryInfo] : []
  return [
    ...majors.map(major => ({ name: major.name, type: 'mutual_major' as const, sourceData: major })),
    ...(cities?.hasFilter ? cities.city : []).map(place => ({
      name: placeName(place),
      type: 'city' as const,
      sourceData: place,
    })),
    ...salary.map(info => ({ name: info.text, type: 'salary' as const, sourceData: info })),
    ...shownKinds.flatMap(kind =>
      (chosen ? chosenLabels(chosen, kind) : []).map(label => ({ name: label, type: kind.name, sourceData: label })),
    ),
  ]
}
