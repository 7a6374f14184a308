import type { ComponentProps, ReactNode } from 'react'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePageContext } from '@/core/page/PageContext'

interface Props extends ComponentProps<typeof LoadingStatusView> {
  /** An empty one or "success": the content is here. */
  status: LoadStatus | ''
  bypassText?: string
  /** In the place of closing the page. */
  bypassClick?: () => void
  disableCloser?: boolean
  children?: ReactNode
}

const touchMargin = 16

const { Frame, Closer, Label } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Closer: touchable({
    position: 'absolute',
    top: calcBarHeight() + 20 - touchMargin,
    right: 20 - touchMargin,
    zIndex: 10,
    padding: touchMargin,
  }),
  Label: text({ height: 20, fontSize: 14, lineHeight: 20, color: '#A6ABB7' }),
}))

/** For callers who name it: a page that can be left while it loads or when it fails. `Page` is the usual one. */
export function LoadingContext({ status, bypassText, bypassClick, disableCloser = false, children, ...state }: Props) {
  const { react_id } = usePageContext()
  if (status === '' || status === 'success') return children

  const close = () => (bypassClick ? bypassClick() : KeltoNative.close2({ react_id }))
  return (
    <Frame>
      <LoadingStatusView status={status} zIndex={-1} {...state} />
      {disableCloser ? null : (
        <Closer activeOpacity={1} onPress={close}>
          <Label>{bypassText || '跳过'}</Label>
        </Closer>
      )}
    </Frame>
  )
}
