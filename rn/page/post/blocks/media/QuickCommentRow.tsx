import { observer } from 'mobx-react-lite'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { FeedCommon } from '@/page/record/feed/FeedItem'

interface Props {
  data?: FeedCommon['quick_comment']
  /** Those that were sent, by their texts. */
  sent?: Readonly<Record<string, true>>
  look?: keyof typeof looks
  onSend: (text: string) => void
  style?: StyleProp<ViewStyle>
}

const chip = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 28,
  maxWidth: 200,
  paddingHorizontal: 12,
  borderRadius: 14,
} as const
/** The tick stands in the chip's own room, so that no other chip moves. */
const marked = { sent: { gap: 2, paddingHorizontal: 6 } }
const avatar = { marginRight: 8 }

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
  CommentItem: touchable({ ...chip, backgroundColor: tokens['common-blue-bg'] }, marked),
  SocialCommentItem: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }, marked),
  CommentItemV2: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }, marked),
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
export const QuickCommentRow = observer(function QuickCommentRow(props: Props) {
  const { data, sent = none, look = 'post', onSend, style } = props
  const { tokens, isDark } = useTheme()
  const sentTexts = watchRecord(sent)
  if (!data) return null

  const { avatar: uri, option = [] } = data
  const { Face, Chip, color, cut } = looks[look]
  const isNotice = look === 'notice'
  if (isNotice && option.length === 0) return null
  return (
    <QuickCommonWrap style={style}>
      {Face && (uri || !isNotice) ? (
        <Face uri={uri} size={isNotice ? 's' : 'xs'} shape="round" resizeMode="contain" />
      ) : null}
      <Options horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={apart}>
        {option.map((text, index) => {
          const isSent = Boolean(sentTexts[text])
          const ink = isDark ? tokens['common-link'] : color
          return (
            <Chip
              // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
              key={`${text}_${index}`}
              sent={isSent}
              accessibilityState={{ selected: isSent }}
              activeOpacity={1}
              onPress={() => onSend(text)}
            >
              {isSent ? <IconPicture kind="tick" size={10} color={tokens['common-tertiary']} /> : null}
              <DrefLegacyText
                text={text}
                numberOfLines={1}
                ellipsizeMode={cut}
                textColor={isSent ? tokens['common-tertiary'] : ink}
                style={words}
              />
            </Chip>
          )
        })}
      </Options>
    </QuickCommonWrap>
  )
})

const none: NonNullable<Props['sent']> = {}
const apart = { gap: 8 }
const words = { flexShrink: 1, fontSize: 13, lineHeight: 18 }
