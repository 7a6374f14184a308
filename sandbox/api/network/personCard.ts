/*
 * Joins what the world knows about one person with what holds between that person and the member,
 * and returns it as one flat card. The order of the spreads matters, since a later field replaces
 * an earlier one of the same name: the stored facts come last and win over the computed fields.
 */
import type { Context } from 'hono'
import { collectedPeople, writtenTo } from '../../world/acquaintances'
import { cardFacts } from '../../world/cardFacts'
import { friendLevel } from '../../world/friendLevels'
import { friendRequests } from '../../world/friendRequests'
import { memberships, noMembership } from '../../world/memberships'
import { ownUser } from '../../world/ownUser'
import type { Person } from '../../world/people'
import { showcaseLine } from '../../world/showcases'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { countCommonFriends, distance } from '../profile/basic'
import { relationsTo } from './relationsTo'

/** The last name on the way to a choice, as lists show it. */
const finest = (path: unknown) => (Array.isArray(path) ? path.flat().at(-1)?.name : undefined)

/** A person as the lists of the network tell one to the member who looks. */
export function personCard(c: Context<ApiEnv>, person: Person) {
  const { world, member } = c.var
  const { id } = person
  // `lock` is taken out of the facts, because the last spread would otherwise put the stored value
  // over the one computed below.
  const { lock, ...facts } = cardFacts(world).get(id) ?? {}
  const { judge, status, figure, profession2, major2 } = ownUser(world, id)
  const dist = distance(c, id)
  // The pair runs from the member to the person, so `done` tells that the member has asked, not
  // that he was asked.
  const pair = `${member.id} ${id}`
  // Paying opens a locked card, and at distance 1 a card is neither locked nor done. `origin_lock`
  // keeps the stored state whatever the member pays.
  const isPaying = memberships(world).get(member.id)?.mem_st === 1
  return {
    ...contactCard(person, world, member.id),
    ...(memberships(world).get(id) ?? noMembership),
    judge,
    status,
    figure,
    profession: finest(profession2),
    major: finest(major2),
    dist,
    lv: dist === 1 ? friendLevel(world, member.id, id) : undefined,
    cmf: countCommonFriends(c, id),
    rel_id: `${member.id}-${id}`,
    relations: relationsTo(world, member, person).join('，'),
    is_co: Number(collectedPeople(world).has(pair)),
    is_send_direct_chat: writtenTo(world).has(pair),
    done: Number(dist > 1 && friendRequests(world).has(pair)),
    lock: Boolean(lock) && !isPaying && dist > 1,
    origin_lock: Boolean(lock),
    load_id: `load-${id}`,
    showcase: showcaseLine(world, id),
    ...facts,
  }
}
