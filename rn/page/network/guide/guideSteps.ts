const steps = 7

/** What a friend is worth; one that is added counts for the whole part of it. */
const perFriend = 30 / steps
export const perAdd = Math.floor(perFriend)

/** From here on the network is open. */
export const unlockedFrom = 98

/** How many of the seven steps are done. */
export const stepAt = (progress: number) => Math.round(steps - (100 - progress) / perFriend)

/** The line above the steps: an "@" in it is where the large number stands, and what follows another one is left out. */
export function splitTip(tip: string) {
  const [before = '', after] = tip.split('@')
  return { before, after, number: after === undefined ? '' : String(steps) }
}
