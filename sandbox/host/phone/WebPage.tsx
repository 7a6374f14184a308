/*
 * Shows a page by its address: in a frame when it shares this document's origin, otherwise as a
 * drawing with the page's request data. `WebPage` puts a title bar above `WebContent`, which also
 * works without one.
 */
import type { OpenPage } from '../native/PageStack'
import { PageButtons } from './PageButtons'
import { StandIn } from './StandIn'
import { StepButtons } from './StepButtons'
import { TitleBar } from './TitleBar'

const drawing = (
  <>
    <circle cx="60" cy="48" r="34" />
    <path d="M26 48h68M60 14c-24 22-24 46 0 68M60 14c24 22 24 46 0 68" />
  </>
)

/** A web page in the host's frame. Only what this machine serves can be shown. */
export function WebPage({ page }: { page: OpenPage }) {
  // This `host` is the host name in the address, shown when the page has no title.
  const { host } = new URL(page.target, location.href)
  return (
    <div className="native-page">
      <TitleBar title={page.title || host} />
      <WebContent page={page} />
    </div>
  )
}

export function WebContent({ page }: { page: OpenPage }) {
  const { target, title, req, react_id } = page
  // A relative target such as "/a" resolves to this document's own origin, and so gets the frame.
  const { origin } = new URL(target, location.href)
  return (
    <>
      <p className="web-address">{target}</p>
      {origin === location.origin ? (
        <iframe className="web-frame" title={title || target} src={target} />
      ) : (
        <StandIn drawing={drawing} title="这是一个网页" text="真机上会在应用内打开它。" fields={{ data: req.data }} />
      )}
      <PageButtons page={page} />
      <StepButtons react_id={react_id} />
    </>
  )
}
