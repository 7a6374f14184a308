import type { World } from '../createWorld'
import { people } from '../people'
import { worldPart } from '../worldPart'
import { type AnonymousPost, gossips } from './gossips'
import { identities } from './identities'
import { veil } from './veil'

/** Somebody as readers know them who wrote under a nickname. */
export interface Identity {
  guid: string
  empid: string
  name: string
  avatar: string
  /** Which of the sample people it is, if one. Only the server knows: no reply may hold it. */
  member?: number
}

/** Many write under such a name, each of them somebody else. */
const isShared = (name: string) => /(员工|校友)$|^匿名/.test(name)

const met = worldPart(() => new Map<string, [name: string, writer: number]>())

/** The one identity behind a name, wherever it wrote. The writer tells apart those who share a name. */
export function identityOf(world: World, name: string, writer: number): Identity {
  const nicknamed = identities(world).get(writer)
  const own = nicknamed?.names.includes(name) ? nicknamed : undefined
  const [firstName = name] = own?.names ?? []
  const identity = veil(isShared(name) ? `${name}/${writer}` : firstName)
  met(world).set(identity.guid, [name, writer]).set(identity.empid, [name, writer])
  if (own) return { ...identity, name: own.nickname, avatar: own.avatar_url, member: writer }
  return { ...identity, name, member: isShared(name) && people(world).has(writer) ? writer : undefined }
}

export const postWriter = (world: World, { id, name, author = id }: Pick<AnonymousPost, 'id' | 'name' | 'author'>) =>
  identityOf(world, name, author)

/** The identity of a `guid` or an `empid`. */
export function findIdentity(world: World, token = '') {
  for (const post of gossips(world)) postWriter(world, post)
  for (const [member, { nickname }] of identities(world)) identityOf(world, nickname, member)
  const known = met(world).get(token)
  return known && identityOf(world, ...known)
}
