import type { ReactNode } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { getResourceUri } from '@/core/share/getResourceUri'
import deleted from '@/resource/kit/state/deleted.png'

interface Props {
  titleBar: ReactNode
  /** "success" shows the post. */
  status: LoadStatus
  errorMsg: string
  /** While the post is on its way, in the place of a spinner. */
  skeleton?: ReactNode
  /** Missing when the post was deleted. */
  onRetry?: () => void
  /** The post with its comments. */
  children: ReactNode
}

const { Page } = makeParts(tokens => ({ Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

const deletedPicture = getResourceUri({ url: deleted })

export const FeedDetailView = ({ titleBar, status, errorMsg, skeleton, onRetry, children }: Props) => (
  <Page>
    {titleBar}
    {status === 'success' ? (
      children
    ) : (
      <BlockLoader
        status={status}
        CustomLoadingView={skeleton}
        loaderErrorTitle={errorMsg}
        errorImg={onRetry ? undefined : deletedPicture}
        onErrorClick={onRetry}
        emptyText="这条动态暂时无法显示"
      />
    )}
  </Page>
)
