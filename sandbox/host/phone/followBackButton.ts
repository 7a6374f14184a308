import { reaction } from 'mobx'
import { host } from './host'

const aboveFirst = 'above the first page'

/** The browser's back button and the Escape key, as the phone's. */
export function followBackButton() {
  const { pages, overlays } = host
  const canGoBack = () =>
    pages.pages.length > 1 || overlays.shown.length > 0 || Boolean(overlays.progress || overlays.keyboard)

  // While there is something to go back to, the browser's history holds one step more than the page itself.
  const stepAhead = () => {
    if (canGoBack() && history.state !== aboveFirst) history.pushState(aboveFirst, '')
  }
  reaction(canGoBack, stepAhead, { fireImmediately: true })

  addEventListener('popstate', () => {
    if (!canGoBack()) return history.back()
    host.back()
    // Perhaps the app used the button for something else, or there are more pages.
    stepAhead()
  })

  addEventListener('keydown', event => {
    if (event.key === 'Escape') host.back()
  })
}
