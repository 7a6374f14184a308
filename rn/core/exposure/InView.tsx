import { isValidElement, type ReactNode, use, useEffect, useState } from 'react'
import { HostContainer } from '@/core/exposure/HostContainer'
import { type InViewContainer, InViewContext, type InViewOptions } from '@/core/exposure/InViewContainer'
import { Marker } from '@/core/exposure/Marker'
import { ScrollViewContainer } from '@/core/exposure/ScrollViewContainer'
import { useInView } from '@/core/exposure/useInView'
import { VirtualListContainer } from '@/core/exposure/VirtualListContainer'
import { type ListElement, WatchedScrollView, WatchedVirtualList } from '@/core/exposure/watchedLists'
import { PageStateContext } from '@/core/page/PageStateContext'

export interface InViewProps extends InViewOptions {
  /** Makes it a container around a scroll view, around a list whose rows come and go, or around the page. */
  mode?: 'scrollView' | 'virtualList' | 'host'
  /** In a list, the key of the row that it stands in. */
  inviewKey?: string
  disabled?: boolean
  onShow?: () => void
  onHide?: () => void
  children?: ReactNode
}

/** Tells when what it holds comes into view and leaves it. With a mode, it finds that out for all below it. */
export function InView({ mode, inviewKey, disabled, onShow, onHide, children, ...options }: InViewProps) {
  const outer = use(InViewContext)
  const isInList = outer !== null && !(outer instanceof HostContainer)
  const [container] = useState(() => mode && new containers[mode](!isInList))

  const view = useInView({
    inviewKey,
    once: options.once && !mode,
    disabled,
    onShow,
    onHide,
    view: container?.frame,
    // What lies in a list that is itself scrolled away is not in view.
    holds: isInList ? container : undefined,
  })
  if (!container) return <Marker ref={view}>{children}</Marker>

  Object.assign(container.options, options)
  return (
    <Marker ref={view}>
      <InViewContext value={disabled ? null : container}>
        <Watched container={container}>{children}</Watched>
      </InViewContext>
    </Marker>
  )
}

const containers = { scrollView: ScrollViewContainer, virtualList: VirtualListContainer, host: HostContainer }

function Watched({ container, children }: { container: InViewContainer; children: ReactNode }) {
  if (container instanceof HostContainer) {
    return (
      <>
        <FollowPage container={container} />
        {children}
      </>
    )
  }
  if (!isValidElement(children)) return children
  const list = children as ListElement
  if (container instanceof VirtualListContainer) return <WatchedVirtualList container={container} list={list} />
  if (container instanceof ScrollViewContainer) return <WatchedScrollView container={container} list={list} />
}

/** Apart from the page, which is not drawn again when it leaves the front. */
function FollowPage({ container }: { container: HostContainer }) {
  const { appState } = use(PageStateContext)
  useEffect(() => container.setHostState(appState), [container, appState])
  return null
}
