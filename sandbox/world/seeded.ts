/** A row of numbers from 0 up to 1 that is the same for the same seed. */
export function seeded(seed: number) {
  let state = Math.imul(seed ^ 0x9e3779b9, 0x85ebca6b)

  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

export type Chance = ReturnType<typeof seeded>

export const pick = <T>(chance: Chance, list: readonly T[]) => list[Math.floor(chance() * list.length)] as T

/** The same things in another order. */
export function shuffled<T>(chance: Chance, list: readonly T[]) {
  return list
    .map(item => ({ item, place: chance() }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item)
}
