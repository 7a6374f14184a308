/*
 * Runs a game whose whole state is one number per member: how many of `hiddenPeople` have been
 * wiped so far. A request may move that number on by one, and the reply shows the card at the new
 * place together with the profile steps that are still open.
 */
import { Hono } from 'hono'
import { ownUser } from '../../world/ownUser'
import { people, samplePeople } from '../../world/people'
import { hiddenPeople, wipedCards } from '../../world/wipeCards'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'

/** A game: whoever has completed the profile wipes cards, and finds people. */
export const cardWipe = new Hono<ApiEnv>().basePath('/web/sdk/network')

cardWipe.get('/card_wipe', c => {
  const { world, member, params } = c.var
  const wiped = wipedCards(world)
  const seen = wiped.get(member.id) ?? 0
  // Only the id of the card that is due moves the game on. With `seen` at 2, wiping
  // `hiddenPeople[2]` gives 3, while a repeated id, a later one or none at all leaves it at 2.
  const next = hiddenPeople[seen] === Number(params.wiped) ? seen + 1 : seen
  wiped.set(member.id, next)

  const { figure, work_exp = [], education = [] } = ownUser(world, member.id)
  const steps = [
    { isDone: Boolean(figure), guide_type: 'profile_completion_for_avatar' },
    { isDone: work_exp.length > 0, guide_type: 'profile_completion_for_non_exp' },
    { isDone: education.length > 0, guide_type: 'profile_completion_for_education' },
  ]
  // The rate below divides by one more than the number of steps, so a new member does not start at
  // zero: three open steps give 25, one gives 75 and none gives 100.
  const open = steps.filter(({ isDone }) => !isDone)
  const hidden = people(world).get(hiddenPeople[next] ?? 0)
  return ok(c, {
    can_wipe: open.length === 0,
    profile_completion: {
      completion_rate: Math.round(100 * (1 - open.length / (steps.length + 1))),
      base_info_complete: 1,
    },
    profile_completion_context: open.map(({ guide_type }) => ({ guide_type })),
    card: hidden && contactCard(hidden, world, member.id),
    remain: hiddenPeople.length - next,
  })
})

cardWipe.get('/random_avatars', c => ok(c, { avatars: samplePeople.slice(5).map(({ id }) => avatarUrl(id)) }))
