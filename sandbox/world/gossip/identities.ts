import { maskUrl } from '../../api/pictures/urls'
import { worldPart } from '../worldPart'

interface Identity {
  nickname: string
  avatar_url: string
  /** A new name is looked at first. */
  isReviewed?: boolean
}

/** Under which names members write anonymously, by id. */
export const identities = worldPart(
  () =>
    new Map<number, Identity>([
      [1001, { nickname: '晚风里的水豚', avatar_url: maskUrl(1001) }],
      [1005, { nickname: '水豚', avatar_url: maskUrl(1005) }],
    ]),
)
