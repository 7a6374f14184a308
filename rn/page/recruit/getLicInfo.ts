import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { asItCame, id, listOf } from '@/core/record/values'

const team = record({
  currentTeam: record({ co_id: id, license: listOf(record({ id, role_id: listOf(asItCame<unknown>()) })) }),
})

const preferredRoles = [3, 4]
const otherRole = 1

/** The recruiter's seat in the team that is in force, for tracking records. `text` is what the host keeps of the teams. */
export function getLicInfo(text?: string | null) {
  const known = team(readJson(text, undefined))
  if (!known) return {}
  const { co_id, license = [] } = known.currentTeam ?? {}
  const lastWith = (...roles: number[]) =>
    license.findLast(({ role_id = [] }) => roles.some(role => role_id.includes(role)))
  const seat = lastWith(...preferredRoles) ?? lastWith(otherRole)
  return { license: seat ? { id: seat.id, role_id: seat.role_id } : {}, data_version: '4.1', co_id }
}
