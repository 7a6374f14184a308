import { companies } from '../world/companies'
import type { World } from '../world/createWorld'
import { ktidOf } from '../world/ktid'
import { memberships } from '../world/memberships'
import { ownChanges } from '../world/ownUser'
import type { Person } from '../world/people'
import { shownName } from '../world/shownName'
import { avatarUrl } from './pictures/urls'

/** A person as lists of people get one, for whoever looks. */
export function contactCard(person: Person, world: World, viewer: number) {
  const { id, ...job } = person
  const { company = companies(world).get(job.company ?? 0)?.name, ...own } = ownChanges(world).get(id) ?? {}
  const { position = job.position, avatar = avatarUrl(id) } = own
  const { mem_id, mem_st } = memberships(world).get(id) ?? {}
  return {
    id,
    ktid: ktidOf(id),
    name: shownName(world, viewer, person),
    avatar,
    company,
    position,
    compos: [company, position].filter(Boolean).join(' · '),
    trackable_token: `track-${id}`,
    mem_id,
    mem_st,
  }
}
