/*
 * Builds the short card of a person from several parts of the world; the name depends on who
 * looks, the rest on the person alone.
 */
import type { World } from '../world/createWorld'
import { ktidOf } from '../world/ktid'
import { memberships } from '../world/memberships'
import { avatarOf } from '../world/ownUser'
import type { Person } from '../world/people'
import { shownName } from '../world/shownName'
import { employerOf, workOf } from '../world/workplace'

/** A person as lists of people get one, for whoever looks. */
export function contactCard(person: Person, world: World, viewer: number) {
  const { id, position } = person
  // People without a membership still get a card, with both fields undefined.
  const { mem_id, mem_st } = memberships(world).get(id) ?? {}
  return {
    id,
    ktid: ktidOf(id),
    name: shownName(world, viewer, person),
    avatar: avatarOf(world, id),
    company: employerOf(world, person),
    position,
    compos: workOf(world, person),
    trackable_token: `track-${id}`,
    mem_id,
    mem_st,
  }
}
