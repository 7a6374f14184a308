import { worldPart } from '../worldPart'
import { nicknames } from './nicknames'
import { veil } from './veil'

interface OwnIdentity {
  nickname: string
  avatar_url: string
  /** What it was called at first, and since. */
  names: string[]
  introduction?: string
  /** A new name is looked at first. */
  isReviewed?: boolean
}

export const newIdentity = (nickname = ''): OwnIdentity => ({
  nickname,
  avatar_url: veil(nickname).avatar,
  names: nickname ? [nickname] : [],
})

/** Under which names members write anonymously, by id. */
export const identities = worldPart(
  () => new Map(Object.entries(nicknames).map(([id, nickname]) => [Number(id), newIdentity(nickname)])),
)
