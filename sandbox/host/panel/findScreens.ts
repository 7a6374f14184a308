import { sortBy } from 'es-toolkit'
import { hasWords } from './hasWords'
import { type ScreenSample, type ScreenSamples, screen } from './ScreenSample'

interface State {
  /** What the screen shows then, if it has several. */
  shows: string
  /** What the phone opens: the name with its sample query, or a route. */
  target: string
}

export interface Screen {
  name: string
  title: string
  /** The first one is the screen's own. */
  states: [State, ...State[]]
}

/** The registered screens by area, with those of their states that have every word of the search in area, title, name or sample. */
export function findScreens(registered: string[], samples: Record<string, ScreenSamples>, search = '') {
  const sampled = new Set(Object.values(samples).flatMap(Object.keys))
  const others = Object.fromEntries(registered.filter(name => !sampled.has(name)).map(name => [name, screen(name)]))

  return [...Object.entries(samples), ['其他', others] as const]
    .map(([area, screens]) => ({
      area,
      screens: sortBy(Object.entries(screens), [0])
        .filter(([name]) => registered.includes(name))
        .flatMap(([name, sample]): Screen[] => {
          const { title } = sample
          const [first, ...further] = statesOf(name, sample).filter(({ shows, target }) =>
            hasWords(`${area} ${title} ${name} ${shows} ${target}`, search),
          )
          return first ? [{ name, title, states: [first, ...further] }] : []
        }),
    }))
    .filter(({ screens }) => screens.length)
}

const isRoute = (opened: string) => /^[a-z]+:\/\//.test(opened)

const statesOf = (name: string, { opened }: ScreenSample) =>
  Object.entries(typeof opened === 'string' ? { '': opened } : opened).map(([shows, query]) => ({
    shows,
    target: isRoute(query) ? query : query ? `${name}?${query}` : name,
  }))
