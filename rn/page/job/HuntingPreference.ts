import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'

const industry = record({
  /** By the newer choice; the older one names them without `_v2`. */
  profession_code_v2: idIfAny,
  profession_name_v2: filledText,
  profession_code: idIfAny,
  profession_name: text,
  major_code: id,
  major_name: text,
})

/** An industry in which the member looks for work. */
export interface ExpectedIndustry extends Shaped<typeof industry> {}

/** One identity for both ways to name it. */
export const industryKey = ({ profession_code_v2, profession_code, major_code }: ExpectedIndustry) =>
  `${profession_code_v2 ?? profession_code ?? ''} ${major_code ?? ''}`

/** "不限" is saved as an entry without a code, which names nothing. */
const industries: Shape<ExpectedIndustry[]> = value =>
  listOf(industry)(value)?.filter(entry => entry.profession_code_v2 || entry.profession_code)

const position = record(
  {
    name: filledText,
    /** The names of its levels, joined by a comma. */
    major_level: text,
    /** The server has taken it from the profile. */
    is_from_profile: flag,
  },
  'name',
)

export interface ExpectedPosition extends Shaped<typeof position> {}

const place = record({ province: filledText, city: text, is_from_profile: flag }, 'province')

/** "全部" is all of a province, "其它" the rest of it. */
export interface ExpectedPlace extends Shaped<typeof place> {}

export const placeKey = ({ province, city }: ExpectedPlace) => `${province} ${city}`

export const huntState = record({ id: number, value: text })

export interface HuntState extends Shaped<typeof huntState> {}

export const huntingPreference = record({
  p_m_info: industries,
  /** The newest first. */
  position_info: listOf(filledText),
  /** The same with their levels. */
  position_info2: listOf(position),
  address_info: listOf(place),
  salary_info: record({ salary_name: text, salary_min: number, salary_max: number }),
  /** Whether the member looks for work at all. */
  hunt_state: huntState,
  job_hunting_entrance_enhanced: record({
    entrance_tip_type: number,
    /** When the state was last set, in seconds. */
    hunt_state_uptime: number,
  }),
})

/** What work a member looks for: `jobWantedSettings` of the pages that edit it. */
export interface HuntingPreference extends Shaped<typeof huntingPreference> {}
