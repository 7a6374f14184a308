import fc from 'fast-check'

type Damage = (value: unknown) => unknown

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** What servers have sent in the place of a sound value. */
const damages: Record<string, Damage> = {
  'is missing': () => undefined,
  'is null': () => null,
  'is an empty text': () => '',
  'is a text': () => '字',
  'is a number': () => 42,
  'is below zero': () => -1,
  'is true': () => true,
  'is an empty list': () => [],
  'is a list': () => [null, 42, '字', {}],
  'is an empty record': () => ({}),
  'is a record': () => ({ id: '字', name: 42, toString: 0 }),
  'holds something else too': value =>
    Array.isArray(value) ? [null, ...value, '字'] : isRecord(value) ? { ...value, more: [null] } : [value],
  'is a text of the same': value => (isRecord(value) ? JSON.stringify(value) : String(value)),
  'is huge': value =>
    Array.isArray(value)
      ? Array.from({ length: 100 }, () => value).flat()
      : typeof value === 'string'
        ? value.repeat(500)
        : 1e21,
}

export interface Wound {
  /** Which of all places in the reply, as far as there are so many. */
  place: number
  damage: string
}

/** One to three places, each with its damage. */
export const wounds = fc.array(fc.record({ place: fc.nat(), damage: fc.constantFrom(...Object.keys(damages)) }), {
  minLength: 1,
  maxLength: 3,
})

/**
 * Damages a copy of the reply, and names what was done: `reply.feeds.0.style1.text is null`. Where only such deep places
 * are damaged, the rest is sound.
 */
export function woundReply(reply: unknown, given: readonly Wound[]) {
  const root = { reply: structuredClone(reply) }
  const done: string[] = []
  let isDeep = true
  for (const { place, damage } of given) {
    const places = placesIn(root)
    const { holder, key, way } = places[place % places.length] as Place
    holder[key] = damages[damage]?.(holder[key])
    done.push(`${way.join('.')} ${damage}`)
    isDeep &&= way.length > 3 || /^\d+$/.test(key)
  }
  return { reply: root.reply, done: done.join(' and '), isDeep }
}

interface Place {
  holder: Record<string, unknown>
  key: string
  /** From the reply down to it. */
  way: string[]
}

const placesIn = (holder: object, above: string[] = []): Place[] =>
  Object.entries(holder).flatMap(([key, value]) => {
    const way = [...above, key]
    return [{ holder: holder as Place['holder'], key, way }, ...(isRecord(value) ? placesIn(value, way) : [])]
  })
