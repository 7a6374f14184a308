import { newPeople } from './newPeople'
import { samplePeople } from './people'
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
  ...newPeople.flatMap(({ id, knows }) => knows.map(other => [id, other])),
]

/** A member's friends by id: colleagues know each other, unless one is new. */
export const friends = worldPart(() => {
  const areNew = new Set(newPeople.map(({ id }) => id))
  return new Map(
    [...samplePeople, ...newPeople].map(({ id, company }) => {
      const colleagues = areNew.has(id)
        ? []
        : samplePeople.filter(other => company && other.company === company && other.id !== id)
      const others = pairs.flatMap(([one = 0, other = 0]) => (one === id ? [other] : other === id ? [one] : []))
      return [id, new Set([...colleagues.map(colleague => colleague.id), ...others])]
    }),
  )
})
