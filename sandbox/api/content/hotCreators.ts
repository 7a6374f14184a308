/*
 * Lists up to thirty people as creators, each a contact card with its id renamed and a saying
 * added.
 */
import { Hono } from 'hono'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

/** Who writes best about AI. */
export const hotCreators = new Hono<ApiEnv>().basePath('/open/feed/v6/hot_rank')

const sayings = [
  '先把问题说清楚，\n再让它回答。',
  '不要问它会不会取代你。问它今天能替你做哪一件事，\n然后去做\n另一件。',
  '我只写自己试过的。',
  undefined,
]

hotCreators.get('/creators', c => {
  const { world, member } = c.var
  const creators = [...people(world).values()].slice(3, 33).map((person, index) => {
    const { id, ...card } = contactCard(person, world, member.id)
    // The sayings start again after every fourth person, so index 3 and index 7 get no desc at
    // all.
    return { ...card, uid: id, euid: `e${id}`, desc: sayings[index % sayings.length] }
  })
  return ok(c, { list: pageOf(c, creators, creators.length).items })
})
