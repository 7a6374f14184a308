import type { ComponentProps, ReactNode } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props extends ComponentProps<typeof LoadingStatusView> {
  /** An empty one or "success": the content, with a bar of its own, is here. */
  status: LoadStatus | ''
  title?: string
  children?: ReactNode
}

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** For callers who name it: `LoadingContext` with a title bar. `Page` is the usual one. */
export function LoadingContextWithTitleBar({ status, title, children, ...state }: Props) {
  if (status === '' || status === 'success') return children
  return (
    <Frame>
      <LoadingStatusView status={status} zIndex={-1} {...state} />
      <TitleBar title={title || (status === 'error' ? '加载失败' : '')} />
    </Frame>
  )
}
