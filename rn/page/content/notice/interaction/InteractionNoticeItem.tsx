/*
 * Draws one notice as a row: faces, names, what happened, the comment, the answered comment and
 * the post. The notice and the list's kind are gathered into `happened`, from which come both the
 * subtitle and the tracking type. One handler, `press`, is shared by the faces, the body and the
 * comment texts, so they all lead to the same place. The finished row is then laid on a coloured
 * ground if asked, and wrapped for exposure tracking unless the caller does that itself.
 */
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { CountBadge } from '@/components/tag/CountBadge'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { NoticeListKind } from '@/page/content/notice/interaction/fetchNotifications'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { NoticeCommentText } from '@/page/content/notice/interaction/NoticeCommentText'
import { NoticeFaces } from '@/page/content/notice/interaction/NoticeFaces'
import { getPingType, renderSubTitle } from '@/page/content/notice/interaction/noticeSubtitle'
import { RepliedCommentLine } from '@/page/content/notice/interaction/RepliedCommentLine'

export interface InteractionNoticeItemProps {
  item: InteractionNotice
  /** The list in which the row stands. */
  listType?: NoticeListKind['type']
  listTab?: NoticeListKind['tab']
  /** In the place of what the kind of notice says. */
  subTitle?: string
  /** Leaves the tracking to whoever draws the row. */
  ignoreDefaultPing?: boolean
  /** Over the list of those who did it. */
  avatarsDetailTitle?: string
  cardStyle?: StyleProp<ViewStyle>
  /** The most that the words take. */
  contentWidth?: number
  /** In the place of a card's usual colour. */
  bgColor?: string
  /** Leaves out the comment that was answered. */
  hideReplayText?: boolean
  /** Hears of a tap, beside what it opens. */
  onPress?: () => void
  /** Offers to answer the comment. */
  onReplyPress?: (notice: InteractionNotice) => void
}

/**
 * The post is a square of 52. With words in place of a picture, its padding of 5 on both sides
 * leaves 42, which is just the three lines of 14 that `PostText` may take. Changing one of these
 * numbers cuts a line or leaves a gap.
 */
const {
  Ground,
  Row,
  Words,
  Body,
  Lines,
  Names,
  Name,
  Others,
  Happened,
  SubTitle,
  Time,
  Reply,
  ReplyText,
  Post,
  PostText,
  PostPicture,
} = makeParts(tokens => ({
  Ground: view({}, { color: (backgroundColor: string) => ({ backgroundColor }) }),
  Row: view(
    {
      flexDirection: 'row',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 14,
      backgroundColor: tokens['bg-card'],
    },
    { clear: { backgroundColor: 'transparent' } },
  ),
  Words: view({ flex: 1 }),
  Body: touchable({ flexDirection: 'row', gap: 12 }),
  Lines: view({ flex: 1 }, { widest: (maxWidth: number) => ({ maxWidth }) }),
  Names: view({ flexDirection: 'row' }),
  Name: text({ flexShrink: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Others: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  // On a narrow phone the time goes below as a whole.
  Happened: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, marginTop: 2 }),
  SubTitle: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Time: text({ fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
  Reply: touchable({ alignSelf: 'flex-start', marginTop: 8 }),
  ReplyText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
  Post: view(
    { width: 52, height: 52, borderRadius: 6, overflow: 'hidden', backgroundColor: tokens['common-border'] },
    { words: { padding: 5 } },
  ),
  PostText: text({ fontSize: 10, lineHeight: 14, color: tokens['common-secondary'] }),
  PostPicture: netImage({ width: 52, height: 52 }),
}))

const atFace = { top: 0, right: 0 }
const apart = { marginTop: 6 }
const touchArea = { top: 8, bottom: 8, left: 8, right: 16 }

/** What a full row leaves beside the faces and the post. */
const widest = () => Dimensions.get('window').width - 148

/** One notice: who did what, what they wrote, and to what. */
export function InteractionNoticeItem({
  item,
  listType = 'comment',
  listTab = 'received',
  subTitle,
  ignoreDefaultPing = false,
  avatarsDetailTitle = listType === 'like' ? '点赞的人' : '评论的人',
  cardStyle,
  contentWidth = widest(),
  bgColor,
  hideReplayText = false,
  onPress,
  onReplyPress,
}: InteractionNoticeItemProps) {
  const context = usePageContext()
  // The defaults let a notice without `users` be drawn: the name line stays empty and
  // `NoticeFaces` gets an empty list.
  const { item_type, like_type, users = [], user_cnt = 0, cmt, replied_cmt, content, time_str, target, is_new } = item
  const happened = {
    ...{ listTab, listType, itemType: item_type, likeType: like_type },
    ...{ hasReCmt: Boolean(replied_cmt), hasCmt: Boolean(cmt) },
  }
  // Only a missing `subTitle` falls back to the wording for the kind of notice. An empty string is
  // kept, and then no subtitle is drawn.
  const words = subTitle ?? renderSubTitle(happened)
  const open = () => {
    openSchemaThrottle(context, target)
    onPress?.()
  }
  // Stays undefined when there is neither a route nor a listener. The body is then disabled and no
  // longer announced as a button, and the faces get no fallback for a person without a profile.
  const press = target || onPress ? open : undefined

  // The faces and the reply button stand outside `Body`, so a tap on them does not also open the
  // notice. The count appears only when it exceeds the names given: two users and a `user_cnt` of
  // 5 read as both names followed by 等5人, where 5 is the total and not the rest. The member's
  // comment is drawn in comment lists only, though `hasCmt` is told in like lists too. For the
  // post, a picture wins over text.
  const row = (
    <Row clear={Boolean(bgColor)} style={cardStyle}>
      <CountBadge dot show={Boolean(is_new)} outerStyle={atFace}>
        <NoticeFaces people={users} title={avatarsDetailTitle} onPress={press} />
      </CountBadge>
      <Words>
        <Body accessibilityRole={press ? 'button' : 'none'} activeOpacity={0.6} disabled={!press} onPress={press}>
          <Lines widest={contentWidth}>
            <Names>
              <Name numberOfLines={1}>{users.map(({ name }) => name).join('、')}</Name>
              {user_cnt > users.length ? <Others>{`等${user_cnt}人`}</Others> : null}
            </Names>
            <Happened>
              {words ? <SubTitle>{words}</SubTitle> : null}
              {time_str ? <Time>{time_str}</Time> : null}
            </Happened>
            {cmt && listType === 'comment' ? (
              <NoticeCommentText comment={cmt} numberOfLines={3} fontSize={15} style={apart} onPress={press} />
            ) : null}
            {hideReplayText ? null : (
              <RepliedCommentLine item={item} contentWidth={contentWidth} quotesLiked onPress={press} />
            )}
          </Lines>
          {content?.pic || content?.text ? (
            <Post words={!content.pic}>
              {content.pic ? (
                <PostPicture source={{ uri: content.pic }} />
              ) : (
                <PostText numberOfLines={3}>{plainRunText(content.text)}</PostText>
              )}
            </Post>
          ) : null}
        </Body>
        {onReplyPress && cmt ? (
          <Reply hitSlop={touchArea} activeOpacity={0.6} onPress={() => onReplyPress(item)}>
            <ReplyText>回复</ReplyText>
          </Reply>
        ) : null}
      </Words>
    </Row>
  )
  // The row's own colour is cleared whenever `bgColor` is set, as it would otherwise cover the
  // ground behind it.
  const whole = bgColor ? <Ground color={bgColor}>{row}</Ground> : row
  if (ignoreDefaultPing) return whole
  // Worked out from what happened, so a `subTitle` given by the caller does not change what is
  // tracked.
  const ping_type = getPingType(happened)
  // `ping_type` is put after the inherited values and wins over one of the same name. The key
  // falls back from `id` to `uuid`, as in the list's `keyOf`, so that a notice without an `id` can
  // still be told apart.
  return (
    <ExposureTracker
      event={`community_notice_sublist.${listType}.item`}
      extra={inherited => ({ ...inherited, ping_type })}
      exposureKey={String(item.id ?? item.uuid ?? '')}
      once
    >
      {whole}
    </ExposureTracker>
  )
}
