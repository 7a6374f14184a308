import { worldPart } from './worldPart'

/** How many strangers members may still write to, by member. Others have one such message. */
const tickets = worldPart(
  () =>
    new Map([
      [1003, 2],
      [1004, 3],
    ]),
)

type World = Parameters<typeof tickets>[0]

export const ticketsOf = (world: World, member: number) => tickets(world).get(member) ?? 1

/** People who cost more than one ticket. */
const dear = new Map([[1104, 5]])

export const priceOf = (person: number) => dear.get(person) ?? 1

/** False when the member has too few. */
export function spendTickets(world: World, member: number, price: number) {
  const left = ticketsOf(world, member)
  if (left < price) return false
  tickets(world).set(member, left - price)
  return true
}
