import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isRefused } from '@/core/request/RequestError'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { huntingChanged } from '@/page/job/jobBroadcasts'

/** What the guide asks for: the parts that the stored preference lacks. The others stay as they are. */
export const missingParts = ({ position_info = [], address_info = [], salary_info }: HuntingPreference) => [
  ...(position_info.length > 0 ? [] : (['position'] as const)),
  ...(address_info.length > 0 ? [] : (['place'] as const)),
  ...(salary_info?.salary_name ? [] : (['salary'] as const)),
]

type Part = ReturnType<typeof missingParts>[number]

const asked: Record<Part, { text: string; isFilled: (chosen: HuntingPreference) => boolean }> = {
  position: { text: '请选择期望职位', isFilled: ({ position_info = [] }) => position_info.length > 0 },
  place: { text: '请选择工作城市', isFilled: ({ address_info = [] }) => address_info.length > 0 },
  salary: { text: '请选择期望薪资', isFilled: ({ salary_info }) => Boolean(salary_info?.salary_name) },
}

/** The first thing that is still to be chosen, in words for the member. */
export const firstGap = (parts: readonly Part[], chosen: HuntingPreference) => {
  const gap = parts.find(part => !asked[part].isFilled(chosen))
  return gap && asked[gap].text
}

const fields: Record<Part, readonly (keyof HuntingPreference)[]> = {
  position: ['position_info', 'position_info2'],
  place: ['address_info'],
  salary: ['salary_info'],
}

const ending = record({
  /** Whoever is new gets something. */
  has_gift: flag,
  /** 1 where the guide goes on. */
  continue_guide: number,
})

/** Stores what was chosen for these parts. Answers how the guide ends. */
export async function saveGuidePreference(
  parts: readonly Part[],
  chosen: HuntingPreference,
  auth_info: Partial<AuthInfo>,
) {
  const infos = Object.fromEntries(parts.flatMap(part => fields[part].map(field => [field, chosen[field]])))
  const query = { ...auth_info, infos: toJson(infos) }
  try {
    const reply = await kel_get('sdk/jobs/mc/save_guide_job_info', query, AppConfig.node, { outlivesPage: true })
    huntingChanged.send({})
    return readAs(ending)(reply)
  } catch (error) {
    // It may have arrived.
    if (!isRefused(error)) huntingChanged.send({})
    throw error
  }
}
