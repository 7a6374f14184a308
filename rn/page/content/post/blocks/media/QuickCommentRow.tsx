/*
 * Draws an optional avatar and a line of chips that scrolls sideways; a tap hands the text of its
 * chip to `onSend`. `look` picks one entry of `looks`, which settles the avatar, the chip, the
 * colour and where long text is cut. The row keeps no state and leaves the sending to its caller.
 */
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import type { FeedCommon } from '@/page/content/record/feed/FeedItem'

interface Props {
  data?: FeedCommon['quick_comment']
  /**
   * Naming `looks` above its declaration is fine here, because `typeof` in a type is gone at run
   * time.
   */
  look?: keyof typeof looks
  onSend: (text: string) => void
  style?: StyleProp<ViewStyle>
}

/**
 * The radius is half the height, which makes the ends round, so the two must change together. Of
 * the 200 at most, 24 go to the padding and 176 are left for the words.
 */
const chip = { justifyContent: 'center', height: 28, maxWidth: 200, paddingHorizontal: 12, borderRadius: 14 } as const
const avatar = { marginRight: 8 }

/**
 * Must stay above `looks`, which reads these parts as soon as the module loads.
 */
const {
  QuickCommonWrap,
  CommonAvatar,
  SocialCommonAvatar,
  NoticeAvatar,
  CommentItem,
  SocialCommentItem,
  CommentItemV2,
  Options,
} = makeParts(tokens => ({
  QuickCommonWrap: view({ flexDirection: 'row', alignItems: 'center', marginTop: 12 }),
  CommonAvatar: part(Avatar, avatar),
  SocialCommonAvatar: part(Avatar, avatar),
  NoticeAvatar: part(Avatar, { ...avatar, width: px2dpBy393(28), height: px2dpBy393(28) }),
  CommentItem: touchable({ ...chip, backgroundColor: tokens['common-blue-bg'] }),
  SocialCommentItem: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }),
  CommentItemV2: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }),
  Options: part(ScrollView, { flex: 1 }),
}))

const blue = '#3375FF'
const deepBlue = '#1641B9'

/** By card. Those with a `style4` block have the row of posts, or that of friends in their older form. */
const looks = {
  plainMood: { Face: CommonAvatar, Chip: CommentItem, color: blue, cut: 'tail' },
  socialMood: { Face: SocialCommonAvatar, Chip: SocialCommentItem, color: deepBlue, cut: 'tail' },
  post: { Face: CommonAvatar, Chip: CommentItemV2, color: deepBlue, cut: 'middle' },
  friend: { Face: CommonAvatar, Chip: CommentItemV2, color: deepBlue, cut: 'tail' },
  friendShell: { Face: null, Chip: CommentItem, color: deepBlue, cut: 'middle' },
  notice: { Face: NoticeAvatar, Chip: CommentItemV2, color: deepBlue, cut: 'middle' },
} as const

/** Ready-made comments: a tap sends one. */
export function QuickCommentRow({ data, look = 'post', onSend, style }: Props) {
  // The colours in `looks` are fixed and don't follow the theme, so a dark one puts its link
  // colour in their place.
  const { tokens, isDark } = useTheme()
  if (!data) return null

  const { avatar: uri, option = [] } = data
  const { Face, Chip, color, cut } = looks[look]
  const isNotice = look === 'notice'
  // Only a notice gives up the whole row without options; the other looks still draw what avatar
  // they have. A notice also leaves out an avatar without an address.
  if (isNotice && option.length === 0) return null
  return (
    <QuickCommonWrap style={style}>
      {Face && (uri || !isNotice) ? (
        <Face uri={uri} size={isNotice ? 's' : 'xs'} shape="round" resizeMode="contain" />
      ) : null}
      <Options horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={apart}>
        {option.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
          <Chip key={`${text}_${index}`} activeOpacity={1} onPress={() => onSend(text)}>
            <DrefLegacyText
              text={text}
              numberOfLines={1}
              ellipsizeMode={cut}
              textColor={isDark ? tokens['common-link'] : color}
              style={words}
            />
          </Chip>
        ))}
      </Options>
    </QuickCommonWrap>
  )
}

/**
 * These styles can stand below the component because it reads them only when it draws, after the
 * module has loaded. The gap goes on the scrolled content, where the chips are.
 */
const apart = { gap: 8 }
const words = { fontSize: 13, lineHeight: 18 }
