/*
 * Shows what is being shared and a row of buttons for where to send it. Without a given channel
 * these are the four fixed ones; with one, they are that channel and an extra button per named
 * outcome. A press closes the panel and hands onShare the state of the button, which is undefined
 * for a plain channel.
 */
import { decideChannle } from '@/core/share/getShareOptions'
import { ShareConfig } from '@/core/share/ShareConfig'
import type { SharePanel } from '../native/Overlay'
import { CancelButton } from './CancelButton'
import { host } from './host'

const channels = [
  { name: '好友', colour: '#14A66B', sign: 'M4 7h16v10H10l-4 3v-3H4z' },
  { name: '动态', colour: '#0052FF', sign: 'M12 4a8 8 0 1 0 8 8M12 8a4 4 0 1 0 4 4M12 12 19 5' },
  { name: '短信', colour: '#F08A24', sign: 'M4 6h16v12H4zM4 7l8 6 8-6' },
  {
    name: '复制链接',
    colour: '#6E727A',
    sign: 'M10 14a4 4 0 0 1 0-5l3-3a3.6 3.6 0 0 1 5 5l-1 1M14 10a4 4 0 0 1 0 5l-3 3a3.6 3.6 0 0 1-5-5l1-1',
  },
]

/**
 * The order of names is the order of preference. With an empty title and a card_title of "A" the
 * result is "A"; values that are not strings are passed over too.
 */
const firstText = (share: SharePanel['share'], names: string[]) =>
  names.map(name => share[name]).find((value): value is string => typeof value === 'string' && value !== '')

/** The app names a channel by its number, or by a word. */
const nameOf = (channel: string) =>
  Object.values(ShareConfig).find(({ id }) => String(id) === channel || decideChannle(id) === channel)?.text ?? channel

export function ShareView({ panel }: { panel: SharePanel }) {
  const { share, channel, states = {}, onShare } = panel
  const title = firstText(share, ['title', 'card_title']) ?? '链接'
  const text = firstText(share, ['desc', 'content', 'card_url', 'url'])
  const own = (name: string, state?: number) => ({ name, state, colour: '#0052FF', sign: 'M4 12 20 5l-6 15-3-6z' })
  // Lets whoever tests choose the result: states of { failed: 2 } adds a button "failed" that
  // reports 2.
  const outcomes = Object.entries(states).map(([name, state]) => own(name, state))
  // The names serve as React keys, so an outcome must not be called the same as the channel.
  // Without a channel, states has no effect.
  const ways: (Omit<ReturnType<typeof own>, 'state'> & { state?: number })[] = channel
    ? [own(nameOf(channel)), ...outcomes]
    : channels

  return (
    <div className="sheet" role="dialog" aria-label="分享">
      <h2 className="sheet-title">分享到</h2>
      <div className="share-card">
        {title}
        {text && <p className="share-text">{text}</p>}
      </div>
      <div className="channels">
        {ways.map(({ name, state, colour, sign }) => (
          <button
            key={name}
            type="button"
            className="channel"
            onClick={() => host.overlays.close(panel, () => onShare?.(state))}
          >
            <svg
              className="channel-sign"
              viewBox="-10 -10 44 44"
              style={{ backgroundColor: colour }}
              aria-hidden="true"
            >
              <path d={sign} />
            </svg>
            {name}
          </button>
        ))}
      </div>
      <CancelButton overlay={panel} />
    </div>
  )
}
