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
    {screens.map(screen => (
      <Fragment key={screen.name}>
        <button
          type="button"
          className="screen"
          aria-current={isFront(screen, open) || undefined}
          onClick={() => onOpen(screen.target)}
        >
          {screen.name}
          {!screen.title && screen.target !== screen.name && (
            <small>{screen.target.replace(`${screen.name}?`, '')}</small>
          )}
        </button>
        {screen.title && (
          <div className="states">
            {screen.states.map(({ title, target }) => (
              <button
                key={title}
                type="button"
                title={target}
                aria-current={target === open || undefined}
                onClick={() => onOpen(target)}
              >
                {title}
              </button>
            ))}
          </div>
        )}
      </Fragment>
    ))}
  </section>
)

export const isFront = ({ name, target }: Screen, open: string) => target === open || name === open.split('?')[0]
