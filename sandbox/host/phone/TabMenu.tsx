/*
 * Draws a three-dot button that shows a sheet through the host's overlays, with one option for
 * each entry; pressing an option opens that entry's target in the host.
 */
import { host } from './host'

interface Props {
  entries: readonly { text: string; target: string }[]
}

/** The native application's own ways above a tab. */
export const TabMenu = ({ entries }: Props) => (
  <button
    type="button"
    className="home-search"
    aria-label="更多"
    onClick={() =>
      host.overlays.show({
        kind: 'sheet',
        options: entries.map(({ text, target }) => ({ text, onPress: () => host.open(target) })),
      })
    }
  >
    <svg viewBox="0 0 24 24" aria-hidden="true">
      <path d="M5 12h.01M12 12h.01M19 12h.01" strokeWidth="3" />
    </svg>
  </button>
)
