import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import { PostView } from '@/page/content/feed/cards/post/PostView'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import deleted from '@/resource/kit/state/deleted.png'

interface Props {
  feed?: FeedItem
  /** Who likes the post, in one sentence. */
  likers: string
  /** Of the loader that stands in the place of a missing post. */
  status: 'loading' | 'error'
  errorMsg: string
  /** Missing when the post was deleted. */
  onRetry?: () => void
  actionBar: ReactNode
}

const { Page, Card, Likers, LikersText } = makeParts(tokens => ({
  Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Card: view({ backgroundColor: tokens['bg-card'] }),
  Likers: view({ marginTop: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  LikersText: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
}))

const deletedPicture = getResourceUri({ url: deleted })

export const FeedDetailView = ({ feed, likers, status, errorMsg, onRetry, actionBar }: Props) => (
  <Page>
    <TitleBar title="动态详情" />
    {feed ? (
      <ScrollView>
        <Card>
          <PostView isWhole feed={feed}>
            {actionBar}
          </PostView>
        </Card>
        {likers ? (
          <Likers>
            <LikersText>{likers}</LikersText>
          </Likers>
        ) : null}
      </ScrollView>
    ) : (
      <BlockLoader
        status={status}
        loaderErrorTitle={errorMsg}
        errorImg={onRetry ? undefined : deletedPicture}
        onErrorClick={onRetry}
      />
    )}
  </Page>
)
