import { companies } from '../world/companies'
import type { World } from '../world/createWorld'
import { memberships } from '../world/memberships'
import type { Person } from '../world/people'
import { avatarUrl } from './pictures/urls'

/** A person as lists of people get one. */
export function contactCard({ id, name, company: employer = 0, position }: Person, world: World) {
  const company = companies(world).get(employer)?.name
  const { mem_id, mem_st } = memberships(world).get(id) ?? {}
  return {
    id,
    ktid: String(id),
    name,
    avatar: avatarUrl(id),
    company,
    position,
    compos: [company, position].filter(Boolean).join(' · '),
    trackable_token: `track-${id}`,
    mem_id,
    mem_st,
  }
}
