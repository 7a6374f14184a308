import type { World } from './createWorld'
import { people } from './people'
import { worldPart } from './worldPart'

/** Friends who do not work together. */
const pairs = [
  [1001, 1005],
  [1001, 1016],
  [1001, 1025],
  [1001, 1039],
  [1001, 1040],
  [1002, 1028],
  [1003, 1027],
  [1004, 1018],
  [1039, 1040],
] as const

/** A member's friends by id: colleagues know each other. */
export const friends = worldPart((world: World) => {
  const all = [...people(world).values()]
  return new Map(
    all.map(({ id, company }) => {
      const colleagues = all.filter(other => company && other.company === company && other.id !== id)
      const others = pairs.flatMap(([one, other]) => (one === id ? [other] : other === id ? [one] : []))
      return [id, new Set([...colleagues.map(colleague => colleague.id), ...others])]
    }),
  )
})
