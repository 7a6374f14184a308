import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { getResourceUri } from '@/core/share/getResourceUri'
import deleted from '@/resource/kit/state/deleted.png'

interface Props {
  titleBar: ReactNode
  /** "success" shows the blocks. */
  status: LoadStatus
  errorMsg: string
  /** Missing when the post was deleted. */
  onRetry?: () => void
  /** The post, and what belongs to it. */
  children: ReactNode
}

const { Page, Blocks } = makeParts(tokens => ({
  Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Blocks: view({ gap: 8, paddingBottom: 32 }),
}))

const deletedPicture = getResourceUri({ url: deleted })

export const FeedDetailView = ({ titleBar, status, errorMsg, onRetry, children }: Props) => (
  <Page>
    {titleBar}
    {status === 'success' ? (
      <ExposureContainer exposureMode="scrollView">
        <ScrollView>
          <Blocks>{children}</Blocks>
        </ScrollView>
      </ExposureContainer>
    ) : (
      <BlockLoader
        status={status}
        loaderErrorTitle={errorMsg}
        errorImg={onRetry ? undefined : deletedPicture}
        onErrorClick={onRetry}
        emptyText="这条动态暂时无法显示"
      />
    )}
  </Page>
)
