/*
 * Draws one feed notice from its data alone and hands each press to its caller. The senders'
 * pictures stand beside the words; below the words comes the line that unfolds further notices. It
 * keeps no state: unfolding changes the slice, and the new data then arrives without that line.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { useTheme } from '@/components/theme/useTheme'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeAvatarPair } from '@/page/content/notice/feed/FeedNoticeAvatarPair'
import { getAvatarList, isGroupedMessage, pressAvatarDisabled } from '@/page/content/notice/feed/feedNoticeSenders'
import { GroupMessageCount } from '@/page/content/notice/feed/GroupMessageCount'
import { NoticeCommentText } from '@/page/content/notice/interaction/NoticeCommentText'

interface Props {
  data: FeedNotice
  /**
   * Serves both the body and the comment inside it, so a tap on either does the same.
   */
  onPress: () => void
  onPressAvatar: () => void
  /** Shows what is folded behind it. */
  onUnfold: () => void
}

/**
 * What may shrink while Time may not, so a long description is cut off and the time stays readable
 * beside it. Post lays picture and text in a row, where PostText takes the width that is left.
 */
const { Row, Words, Body, Name, SubTitle, What, Time, Post, PostPicture, PostText, Fold, FoldText } = makeParts(
  tokens => ({
    Row: view({
      flexDirection: 'row',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 14,
      backgroundColor: tokens['bg-card'],
    }),
    Words: view({ flex: 1 }),
    Body: touchable({}),
    Name: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
    SubTitle: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 2 }),
    What: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Time: text({ fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
    Post: view({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      marginTop: 8,
      padding: 8,
      borderRadius: 6,
      backgroundColor: tokens['tag-gray-bg'],
    }),
    PostPicture: netImage({ width: 32, height: 32, borderRadius: 4 }),
    PostText: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Fold: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 10 }),
    FoldText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
  }),
)

const apart = { marginTop: 6 }
/**
 * Makes the small fold line easier to hit. The 8 at the top stay within Fold's margin of 10, so
 * the area does not reach into Body.
 */
const touchArea = { top: 8, bottom: 12, left: 8, right: 16 }

/** One notice: who did what, under which post. */
export function FeedNoticeView({ data, onPress, onPressAvatar, onUnfold }: Props) {
  const { tokens } = useTheme()
  // Here text is what the sender did, and hides the imported builder of the same name.
  const { name, text, comment, time_str, content, sub_notis_text, notice_type } = data
  // Used for the pictures and for the group count. Five avatars in notice_extra_info count as 5; a
  // grouped notice without any gives an empty list, so the count is 0 while FeedNoticeAvatarPair
  // still shows one placeholder.
  const avatars = getAvatarList(data)
  // Empty parts become null, because a bare empty string outside a text element is an error in
  // React Native. The pictures and the fold line stand outside Body, so their presses are handled
  // apart from the notice's own. A post appears if it has a picture or words; its words get one
  // line beside a picture and two without.
  return (
    <Row>
      <FeedNoticeAvatarPair images={avatars} clickable={!pressAvatarDisabled(data)} onPress={onPressAvatar} />
      <Words>
        <Body activeOpacity={0.6} onPress={onPress}>
          {name ? <Name numberOfLines={1}>{name}</Name> : null}
          <SubTitle>
            {text ? <What numberOfLines={1}>{text}</What> : null}
            {time_str ? <Time>{time_str}</Time> : null}
            {isGroupedMessage(notice_type) ? <GroupMessageCount count={avatars.length} /> : null}
          </SubTitle>
          {comment ? (
            <NoticeCommentText
              comment={{ text: comment }}
              numberOfLines={3}
              fontSize={15}
              style={apart}
              onPress={onPress}
            />
          ) : null}
          {content?.pic || content?.text ? (
            <Post>
              {content.pic ? <PostPicture source={{ uri: content.pic }} /> : null}
              <PostText numberOfLines={content.pic ? 1 : 2}>{plainRunText(content.text)}</PostText>
            </Post>
          ) : null}
        </Body>
        {sub_notis_text ? (
          <Fold activeOpacity={0.6} hitSlop={touchArea} onPress={onUnfold}>
            <FoldText>{sub_notis_text}</FoldText>
            <IconPicture kind="down" size={10} color={tokens['common-link']} />
          </Fold>
        ) : null}
      </Words>
    </Row>
  )
}
