/*
 * Draws the card that tells of a new friend: a note row, the author's header, the written text,
 * and a block that leads to the friend. The store supplies the data and what the reader may do,
 * from which can_delete and can_unwill are worked out once for the header and the controls. The
 * text and the friend block share one tap handler. The card does not stand in FriendFeedFrame, so
 * its ground takes no press, and it sets up tracking and the ref itself.
 */
import { observer } from 'mobx-react-lite'
import { useImperativeHandle } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { AuthorTags } from '@/components/member/AuthorTags'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { NetworkContentCardHeader } from '@/page/content/feed/cards/header/NetworkContentCardHeader'
import { SocialHeader } from '@/page/content/feed/cards/header/SocialHeader'
import { addFriendView } from '@/page/content/feed/cards/post/addFriendView'
import { CardDelete } from '@/page/content/feed/cards/post/CardDelete'
import { columnWidth } from '@/page/content/feed/cards/post/columnWidth'
import {
  FRIEND_FEED_CARD_AVATAR_SIZE_V6,
  FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
  FRIEND_FEED_CARD_CONTENT_MARGIN_TOP,
  FRIEND_FEED_CARD_PADDING_LEFT_V6,
  FRIEND_FEED_CARD_PADDING_RIGHT_V6,
  FRIEND_FEED_CARD_PADDING_TOP_V6,
} from '@/page/content/feed/cards/social/friendFeed'
import { useFriendFeedTrack } from '@/page/content/feed/cards/social/useFriendFeedTrack'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { CardUnwill } from '@/page/post/blocks/media/CardUnwill'
import { CardNoteRow } from '@/page/post/blocks/text/CardNoteRow'
import { CardText } from '@/page/post/blocks/text/CardText'
import type { StoreCardProps } from '@/page/post/FeedCard'
import type { NewFriendBlock } from '@/page/record/feed/socialBlocks'

interface Props extends StoreCardProps<PostCardStore<NewFriendBlock>> {
  /** The card stands in a list of the ten hottest: it has no controls. */
  showTopTen?: boolean
  /** 0 is not given. */
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
}

/**
 * In React Native paddingLeft and paddingRight win over paddingHorizontal, so the isV6 sides
 * replace the 20 of the plain form. The radius of Ring is half its width, which makes it a circle.
 */
const { Card, Content, Body, Friend, Ring, Lines, Name, Desc } = makeParts((tokens, isDark) => ({
  Card: view({ paddingBottom: 16, backgroundColor: tokens['bg-card'] }),
  Content: view(
    { marginTop: 20, paddingHorizontal: 20 },
    {
      isV6: {
        marginTop: FRIEND_FEED_CARD_PADDING_TOP_V6,
        paddingLeft: FRIEND_FEED_CARD_PADDING_LEFT_V6,
        paddingRight: FRIEND_FEED_CARD_PADDING_RIGHT_V6,
      },
    },
  ),
  Body: view({ marginTop: 16, gap: 12 }, { isV6: { marginTop: FRIEND_FEED_CARD_CONTENT_MARGIN_TOP } }),
  Friend: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Ring: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: 12,
    borderRadius: 22,
    borderWidth: 0.5,
    borderColor: isDark ? tokens['common-border'] : 'rgba(0, 0, 0, 0.08)',
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A member has made a new friend, to whom the card leads. */
export const NewFriendFeedCard = observer(function NewFriendFeedCard(props: Props) {
  const { ref, dataStore, isV6, scene, showTopTen, numberOfLines, style } = props
  const context = usePageContext()
  const { styleData, headerStore, note, show_note } = dataStore
  // Without d1_card the empty object makes friend.uid undefined, which drops the friend block and
  // the press on the text. The default text stands in only for undefined: an empty string stays
  // empty and shows no text.
  const { d1_card: friend = {}, text: written = '我添加了新的好友' } = styleData
  // showTopTen overrules the store for both rights. The code below must use these two values and
  // not the store's own, or controls would come back in that list.
  const can_delete = !showTopTen && dataStore.can_delete
  const can_unwill = !showTopTen && dataStore.can_unwill

  const track = useFriendFeedTrack(dataStore)
  // The network ping goes out only when track gives a truthy answer, so both reports follow the
  // same condition.
  const onInView = () => {
    if (track('show_feed')) network_ping_v7({ event_name: 'network.member_card_feed.show', req: context.req })
  }
  // The handle has the same method as that of FriendFeedFrame, so a holder of the ref can treat
  // both kinds of card alike.
  useImperativeHandle(ref, () => ({ onWillShowCard: onInView }))

  // Shared by the text and the friend block, so both pass through the same useTapOnce guard. Both
  // attach it only when friend.uid is set, which is why uid is not checked again here. The page is
  // opened first and the ping follows.
  const openUserDetailPage = useTapOnce(() => {
    const { uid, trackable_token } = friend
    open_contact_detail({ uid, trackable_token })
    network_ping_v7({ event_name: 'network_member_feed_click', req: context.req })
  })

  const renderHeader = () => {
    // Leaves 20 free at the header's right when a control is allowed and no note is shown. With
    // can_delete true and show_note false it is 20; with show_note true, or with neither right, it
    // is 0.
    const besideHeader = !show_note && (can_delete || can_unwill) ? 20 : 0
    const header = {
      dataStore: headerStore,
      avatarWidth: FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
      avatarSize: FRIEND_FEED_CARD_AVATAR_SIZE_V6,
      can_delete,
      can_unwill,
      operateView: addFriendView(headerStore.data.button),
      style: { marginRight: besideHeader },
    } as const
    if (isV6) return <SocialHeader {...header} />
    // Only this header is given a width. The 40 equals the two side paddings of 20 that Content
    // has in the plain form, so a change of that padding has to be made here too.
    return <NetworkContentCardHeader {...header} list_width={columnWidth({ beside: 40, showTopTen, scene })} />
  }

  // Both 0 and undefined become 6 lines, while 3 stays 3. The line height is set to 25 only where
  // native rich text is not supported. Without a uid the text gets no press handler.
  const renderContentText = (content: string) => (
    <CardText
      text={content}
      numberOfLines={numberOfLines || 6}
      lightColor="#222222"
      fontSize={17}
      lineSpace={4}
      lineHeight={supportNativeRichText() ? undefined : 25}
      emojiSize={17}
      folds
      onPress={friend.uid ? openUserDetailPage : undefined}
    />
  )

  const renderBody = () => {
    // Text of blanks only becomes empty here and is left out, so no empty CardText takes part in
    // the gap of 12.
    const content = written.trim()
    // The friend block depends on uid alone: a friend with a name but no uid is not shown, since a
    // tap would have nobody to open.
    return (
      <Body isV6={isV6}>
        {content ? renderContentText(content) : null}
        {friend.uid ? (
          <Friend activeOpacity={0.8} onPress={openUserDetailPage}>
            {renderAvatar(friend)}
            <Lines>
              <Name numberOfLines={1}>{friend.name}</Name>
              {friend.desc ? <Desc numberOfLines={1}>{friend.desc}</Desc> : null}
              <AuthorTags data={friend.relation} />
            </Lines>
          </Friend>
        ) : null}
      </Body>
    )
  }

  const renderUnwill = () => (
    <CardUnwill
      data={dataStore.data}
      hasDesc={Boolean(headerStore.desc)}
      hasNote={show_note}
      onClickUnwillItem={(entry, toast) => dataStore.onClickUnwillItem(entry, toast)}
    />
  )

  // The caller's style goes to Content and not to the outer Card, so it cannot change the ground's
  // own padding of 16 below. CardUnwill needs can_unwill, whereas CardDelete is left out only by
  // showTopTen and receives the store itself.
  const renderContent = () => (
    <Content isV6={isV6} style={style}>
      <CardNoteRow data={note} isV6={isV6} style={aboveHeader} />
      {renderHeader()}
      {renderBody()}
      {can_unwill ? renderUnwill() : null}
      {showTopTen ? null : <CardDelete dataStore={dataStore} onDelete={() => dataStore.onDelete({ context })} />}
    </Content>
  )
  return <Card>{renderContent()}</Card>
})

/**
 * The avatar fills the ring inside its border: 44 less 0.5 on either side is 43. A change of one
 * size needs the other changed with it.
 */
const renderAvatar = ({ avatar }: { avatar?: string }) => (
  <Ring>
    <Avatar uri={avatar} size={43} shape="round" />
  </Ring>
)

const aboveHeader = { marginBottom: 8 }
