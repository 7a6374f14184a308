import { screenRoute } from '@/core/navigation/screenRoute'

interface Opener {
  /** "img_browser" or "list". */
  from: string
  /** "feed" or "gossip". */
  type: string
}

/** The share panel as a page of its own: see-through, and risen from the bottom. */
export const sharePanelRoute = ({ from, type }: Opener) =>
  screenRoute('ContentSharePanelPage', {
    from,
    type,
    radius: -1,
    animation_disabled: 1,
    pannable_top_margin: 0,
    transparent: 1,
    translucent_statusbar: 'light',
  })
