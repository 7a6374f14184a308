import { sortBy } from 'es-toolkit'
import { hasWords } from './hasWords'
import type { ScreenSamples } from './screens'

interface State {
  /** What the screen shows then, if it has several. */
  title: string
  /** What the phone opens: the name with its sample query, or a route. */
  target: string
}

export interface Screen extends State {
  name: string
  /** The first one is the screen's own. */
  states: State[]
}

/** The registered screens by area, with those of their states that have every word of the search in area, name or sample. */
export function findScreens(registered: string[], samples: Record<string, ScreenSamples>, search = '') {
  const sampled = new Set(Object.values(samples).flatMap(Object.keys))
  const others = Object.fromEntries(registered.filter(name => !sampled.has(name)).map(name => [name, '']))

  return [...Object.entries(samples), ['其他', others] as const]
    .map(([area, screens]) => ({
      area,
      screens: sortBy(Object.entries(screens), [0])
        .filter(([name]) => registered.includes(name))
        .flatMap(([name, sample]): Screen[] => {
          const states = statesOf(name, sample).filter(({ title, target }) =>
            hasWords(`${area} ${name} ${title} ${target}`, search),
          )
          return states[0] ? [{ name, ...states[0], states }] : []
        }),
    }))
    .filter(({ screens }) => screens.length)
}

const statesOf = (name: string, sample: ScreenSamples[string]) =>
  Object.entries(typeof sample === 'string' ? { '': sample } : sample).map(([title, query]) => ({
    title,
    target: query.includes('://') ? query : query ? `${name}?${query}` : name,
  }))
