import { hasWords } from './hasWords'

export interface Screen {
  name: string
  /** What the phone opens: the name with its sample query, or a route. */
  target: string
}

/** The registered screens by area, those only that have every word of the search in area, name or sample. */
export function findScreens(registered: string[], samples: Record<string, Record<string, string>>, search = '') {
  const sampled = new Set(Object.values(samples).flatMap(Object.keys))
  const others = Object.fromEntries(registered.filter(name => !sampled.has(name)).map(name => [name, '']))

  return [...Object.entries(samples), ['其他', others] as const]
    .map(([area, screens]) => ({
      area,
      screens: Object.entries(screens)
        .filter(([name]) => registered.includes(name))
        .map(([name, sample]): Screen => ({ name, target: targetOf(name, sample) }))
        .filter(({ target, name }) => hasWords(`${area} ${name} ${target}`, search)),
    }))
    .filter(({ screens }) => screens.length)
}

const targetOf = (name: string, sample: string) =>
  sample.includes('://') ? sample : sample ? `${name}?${sample}` : name
