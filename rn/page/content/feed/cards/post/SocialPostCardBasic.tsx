/*
 * Lays out a post from its card store in a column indented under the header. useStorePost turns
 * the props into the feed, the post block, the actions and the video ref, which the pieces share.
 * The frame decides between the plain card and the hot list row, and the column width is worked
 * out here to match that choice. Comments, quick comments and the action bar appear when the
 * store's flags allow them. As an observer the card renders again when an observable it has read
 * changes.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { ConcernReply } from '@/page/content/feed/cards/pieces/ConcernReply'
import { addFriendView } from '@/page/content/feed/cards/post/addFriendView'
import { columnWidth } from '@/page/content/feed/cards/post/columnWidth'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import type { SocialPostProps } from '@/page/content/feed/cards/post/SocialPostCardView'
import { StorePostBody } from '@/page/content/feed/cards/post/StorePostBody'
import { StorePostCorner } from '@/page/content/feed/cards/post/StorePostCorner'
import { besideHotContent, StorePostFrame } from '@/page/content/feed/cards/post/StorePostFrame'
import { StorePostHeader } from '@/page/content/feed/cards/post/StorePostHeader'
import { StorePostNote } from '@/page/content/feed/cards/post/StorePostNote'
import { StorePostTags } from '@/page/content/feed/cards/post/StorePostTags'
import { useStorePost } from '@/page/content/feed/cards/post/useStorePost'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'
import { CardComments } from '@/page/post/blocks/text/CardComments'

/**
 * The margins 44 and 52 are repeated in the sum for beside; change them in both places, or the
 * content gets a width that does not fit its column. In a hot list the bar is pulled 18 to the
 * left.
 */
const { Column, Bar } = makeParts(() => ({
  Column: view({ marginLeft: 44 }, { isV6: { marginLeft: 52 } }),
  Bar: part(FeedActionBar, {}, { showTopTen: { marginLeft: -18 } }),
}))

const aside = 12
/**
 * The frame applies this to the plain card only; a hot list row has its own padding.
 */
const place = { marginTop: 12, paddingHorizontal: aside }
const aboveComments = { marginTop: 12 }

/** A post among what friends do, in the older layout. */
export const SocialPostCardBasic = observer(function SocialPostCardBasic(props: SocialPostProps) {
  const { dataStore, idx, scene, isV6, showTopTen, style } = props
  const { feed, post, actions, videoRef } = useStorePost(props)
  // Adds up what the window's width loses beside the column: the outer room, then the column's
  // margin. A plain card gives 2 * 12 + 44 = 68, or 76 with isV6; in a hot list it is 60 + 44 =
  // 104, or 112 with isV6.
  const beside = (showTopTen ? besideHotContent : 2 * aside) + (isV6 ? 52 : 44)
  // The header, body, tags and concern reply take this width as it is. The quote gets 16 less with
  // isV6.
  const list_width = columnWidth({ beside, showTopTen, scene })
  return (
    <StorePostFrame
      {...{ dataStore, idx, showTopTen, style, place }}
      onPublishFinish={props.onPublishFinish}
      corner={
        <StorePostCorner dataStore={dataStore} actions={actions} control={props.isInUnwillAb ? 'lowButton' : 'panel'} />
      }
    >
      <StorePostNote dataStore={dataStore} />
      <StorePostHeader
        {...{ dataStore, isV6, showTopTen, list_width, actions }}
        operateView={addFriendView(dataStore.headerStore.data.button)}
      />
      <Column isV6={isV6}>
        <StorePostBody
          card="SocialPostCardBasic"
          options={{ numberOfLines: props.numberOfLines, showTopics: props.showTopics }}
          {...{ feed, post, actions, videoRef, list_width, isHidden: props.isHidden, isV6 }}
        />
        <PostQuote
          feed={feed}
          post={post}
          listWidth={isV6 ? list_width - 16 : list_width}
          scene={scene}
          from={props.isFromFriendFeed ? 'friend_feed_list' : 'main_feed_list'}
          isV6={isV6}
          showCooperationCard={false}
        />
        <StorePostTags dataStore={dataStore} scene={scene} list_width={list_width} />
        {dataStore.canShowComments ? (
          <CardComments
            data={dataStore.comments}
            onClickComment={actions.onClickCommentItem}
            wrapStyle={aboveComments}
          />
        ) : null}
        <QuickCommentRow
          data={dataStore.canShowQuickComments ? dataStore.quickComments : undefined}
          sent={dataStore.sendMap}
          onSend={actions.sendQuickComment}
        />
        <ConcernReply data={post.concern_reply} cardWidth={list_width} />
        {dataStore.show_action_bar ? (
          <Bar
            showTopTen={showTopTen}
            isV6={isV6}
            isAlign={props.isAlign}
            dataStore={dataStore.actionBarStore}
            feed={feed}
            onClickLike={actions.onClickLike}
            onClickComment={actions.onClickComment}
            onClickShare={actions.onClickShare}
          />
        ) : null}
      </Column>
    </StorePostFrame>
  )
})
