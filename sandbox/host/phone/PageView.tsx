import { type ReactNode, useMemo, useState } from 'react'
import { AppRegistry } from 'react-native-web'
import type { OpenPage } from '../native/PageStack'
import { PageFrame } from '../platform/pageFrame'
import { ErrorBoundary } from './ErrorBoundary'
import { host } from './host'
import { NativePage } from './NativePage'
import { SegmentPage } from './SegmentPage'
import { WebPage } from './WebPage'

interface PageViewProps {
  page: OpenPage
  /** Nothing of it is in sight. */
  covered: boolean
  motion?: 'in' | 'out'
  onMoved?: () => void
  /** What it holds, where that is none of the usual kinds. */
  children?: ReactNode
}

export function PageView({ page, covered, motion, onMoved, children }: PageViewProps) {
  const [frame, setFrame] = useState<HTMLElement | null>(null)
  const { react_id } = page
  // Made once: what is set on the page later is none of the screen's properties.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page keeps its id for life
  const content = useMemo(() => contentOf(page), [react_id])

  return (
    <div
      className="page"
      data-id={react_id}
      data-page={page.req.component || page.target}
      data-transparent={page.transparent}
      data-under-bar={page.underBar}
      data-keeps-height={page.keepsHeight}
      data-covered={covered}
      data-motion={motion}
      inert={covered}
      onAnimationEnd={({ target, currentTarget }) => target === currentTarget && onMoved?.()}
    >
      <PageFrame value={frame}>
        <ErrorBoundary>{frame && (children || content)}</ErrorBoundary>
      </PageFrame>
      <div ref={setFrame} className="modals" />
    </div>
  )
}

/** Its screen is one that the app has. */
export const isRegistered = ({ kind, target }: OpenPage) =>
  kind === 'screen' && AppRegistry.getAppKeys().includes(target)

function contentOf(page: OpenPage): ReactNode {
  const { kind, target, req, react_id } = page
  if (kind === 'web') return <WebPage page={page} />
  if (target.startsWith('vornkelto://websegment')) return <SegmentPage page={page} />
  if (!isRegistered(page)) return <NativePage page={page} />
  const initialProps = { auth_info: host.member, req, react_id, webviewUserAgent: host.webviewUserAgent }
  return AppRegistry.getApplication(target, { initialProps }).element
}
