/*
 * Draws one area of screens as buttons, with a row of further buttons for a screen whose states
 * are named. Both sorts call onOpen with a target, and the page in front is marked through
 * aria-current. isFront is looser than the mark on a state: the screen matches by name, a state
 * only by its whole target.
 */
import { Fragment } from 'react'
import type { Screen } from './findScreens'

interface Props {
  title: string
  screens: Screen[]
  /** The page in front. */
  open: string
  onOpen: (target: string) => void
}

export const ScreenArea = ({ title, screens, open, onOpen }: Props) => (
  <section aria-label={title}>
    <h2>
      {title}
      <small>{screens.length}</small>
    </h2>
    {screens.map(screen => {
      const { name, title, states } = screen
      // The main button opens the first state. After a search that is the first state that
      // matched, not always the first in the sample. An empty shows means a single unnamed state,
      // which gets no row of its own.
      const [{ shows, target }] = states
      return (
        <Fragment key={name}>
          <button
            type="button"
            className="screen"
            title={target}
            aria-current={isFront(screen, open) || undefined}
            onClick={() => onOpen(target)}
          >
            {title}
            <small>{name}</small>
          </button>
          {shows && (
            <div className="states">
              {states.map(({ shows, target }) => (
                <button
                  key={shows}
                  type="button"
                  title={target}
                  aria-current={target === open || undefined}
                  onClick={() => onOpen(target)}
                >
                  {shows}
                </button>
              ))}
            </div>
          )}
        </Fragment>
      )
    })}
  </section>
)

/**
 * For the name Feed, an open of "Feed?id=7" is cut to "Feed" and matches, whatever the query. A
 * full route has no such name before its question mark, so it has to equal the first target.
 */
export const isFront = ({ name, states }: Screen, open: string) =>
  states[0].target === open || name === open.split('?')[0]
