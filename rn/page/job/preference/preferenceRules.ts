import { differenceBy, isEqual } from 'es-toolkit'
import {
  type ExpectedIndustry,
  type ExpectedPosition,
  type HuntingPreference,
  industryKey,
  placeKey,
} from '@/page/job/HuntingPreference'
import type { SavedPreference } from '@/page/job/huntingPreferenceApi'
import type { ChosenIndustry } from '@/page/job/industry/industriesChosen'
import { addPlace } from '@/page/job/preference/places'

/** Of positions, places and industries each. */
export const mostWishes = 3

interface Marked {
  is_from_profile?: boolean | number
}

/** Once the member changes a list, none of it counts as taken from the profile. */
export const unmarked = <Entry extends Marked>(entries: readonly Entry[] = []) =>
  entries.map(({ is_from_profile, ...entry }) => entry) as Entry[]

const isMarked = ({ is_from_profile }: Marked) => Boolean(is_from_profile)

/** The chosen positions, each with what is known of it. */
export const positionsOf = ({ position_info = [], position_info2 = [] }: HuntingPreference) =>
  position_info.map((name): ExpectedPosition => position_info2.find(known => known.name === name) ?? { name })

/** Puts the position at the end of this way in front. One that is there already stays. */
export function addPosition(wishes: HuntingPreference, levels: readonly string[]): HuntingPreference {
  const { position_info = [], position_info2 = [] } = wishes
  const name = levels.at(-1)
  if (!name || position_info.includes(name)) return wishes
  const added = { name, major_level: levels.join(','), is_from_profile: false }
  return { ...wishes, position_info: [name, ...position_info], position_info2: [added, ...position_info2] }
}

export function removePosition(wishes: HuntingPreference, name: string): HuntingPreference {
  const { position_info = [], position_info2 = [] } = wishes
  return {
    ...wishes,
    position_info: position_info.filter(known => known !== name),
    position_info2: unmarked(position_info2.filter(known => known.name !== name)),
  }
}

/** What a tag calls it. */
export const industryText = ({ profession_name_v2, profession_name = '', major_name }: ExpectedIndustry) =>
  [profession_name_v2 ?? profession_name, major_name].filter(Boolean).join('.')

/** What the picker answers takes the place of all before. What stays keeps the field of work that it was chosen with. */
export const takeIndustries = (known: readonly ExpectedIndustry[], chosen: readonly ChosenIndustry[]) =>
  chosen
    .filter(({ name }) => name !== '不限行业')
    .map(({ code, name, parent_code, parent_name }): ExpectedIndustry => {
      const profession_code_v2 = parent_code || code
      const before = known.find(entry => entry.profession_code_v2 === profession_code_v2)
      return before ?? { profession_code_v2, profession_name_v2: parent_name || name }
    })

/**
 * What the member has changed since the preference was loaded, applied to what the server has now: neither a failed load
 * nor another page's change is undone by it.
 */
export function rebase(mine: HuntingPreference, before: HuntingPreference, now: HuntingPreference): HuntingPreference {
  const merged = <Entry>(key: (entry: Entry) => unknown, ...lists: (readonly Entry[] | undefined)[]) => {
    const [own = [], old = [], stored = []] = lists
    const added = differenceBy(own, old, key)
    const removed = differenceBy(old, own, key)
    return [...added, ...differenceBy(stored, [...added, ...removed], key)]
  }
  /** A list that the member has changed here stays unmarked, though the server still marks it. */
  const keepUnmarked = <Entry extends Marked>(
    own: readonly Entry[] = [],
    old: readonly Entry[] = [],
    entries: Entry[],
  ) => (old.some(isMarked) && !own.some(isMarked) ? unmarked(entries) : entries)
  const { address_info: own = [] } = mine
  const { address_info: old = [] } = before
  const keptPlaces = differenceBy(now.address_info ?? [], differenceBy(old, own, placeKey), placeKey)
  const places = differenceBy(own, old, placeKey).reduceRight((places, place) => addPlace(places, place), keptPlaces)
  const positions = merged(({ name }) => name, mine.position_info2, before.position_info2, now.position_info2)
  return {
    ...now,
    p_m_info: merged(industryKey, mine.p_m_info, before.p_m_info, now.p_m_info),
    position_info: merged(String, mine.position_info, before.position_info, now.position_info),
    position_info2: keepUnmarked(mine.position_info2, before.position_info2, positions),
    address_info: keepUnmarked(own, old, places),
    salary_info: isEqual(mine.salary_info, before.salary_info) ? now.salary_info : mine.salary_info,
  }
}

/** What the form edits. A field that is missing compares as one that holds nothing. */
export const wishesOf = (preference: HuntingPreference) => {
  const { p_m_info, position_info, position_info2, address_info, salary_info } = preference
  return { p_m_info, position_info, position_info2, address_info, salary_info }
}

interface Sent {
  /** The state of the search; none is sent for 0. */
  stateId?: number
  /** The member wants no industry, not even any. */
  hideExpectIndustryEmpty?: boolean
  /** With "1" who has chosen no state only watches. */
  saveModeExp?: string
}

/** What is stored. Any industry is an entry that names none. */
export function infosOf(wishes: HuntingPreference, { stateId, hideExpectIndustryEmpty, saveModeExp }: Sent) {
  const infos: SavedPreference = wishesOf(wishes)
  if (infos.p_m_info?.length === 0 && !hideExpectIndustryEmpty) infos.p_m_info = [{}]
  const hunt_state = stateId || (saveModeExp === '1' ? 3 : undefined)
  return hunt_state ? { ...infos, hunt_state } : infos
}

/** Why these cannot be stored, in words for the member. */
export function tooMany({ position_info = [], address_info = [] }: HuntingPreference) {
  if (position_info.length > mostWishes) return `最多选择${mostWishes}个期望职位`
  if (address_info.length > mostWishes) return `最多选择${mostWishes}个期望城市`
}
