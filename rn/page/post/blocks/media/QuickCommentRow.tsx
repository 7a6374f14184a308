/*
 * Draws a row of ready-made comments as chips beside the face or words that tell the member's real
 * name is used. `look` picks one entry of `looks`, which settles chip, light ink and where a long
 * text is cut. A tap gives the chip's text to `onSend`, and the row itself stores nothing. The
 * caller is to enter the text in `sent`, and the watched record then redraws the chip with a tick
 * and paler words.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { RealNameFace } from '@/page/post/blocks/media/RealNameFace'
import type { FeedCommon } from '@/page/record/feed/FeedItem'

interface Props {
  data?: FeedCommon['quick_comment']
  /** Those that were sent, by their texts. */
  sent?: Readonly<Record<string, true>>
  look?: keyof typeof looks
  /**
   * Gets the text alone, so two chips that read the same cannot be told apart, and both show the
   * tick once that text is in `sent`. It is called for a chip that is already sent too.
   */
  onSend: (text: string) => void
  style?: StyleProp<ViewStyle>
}

/**
 * Unsent, the sides take 12 + 12 = 24. Sent, they take 6 + 6, the tick 10 and the gap 2, which is
 * 24 again, so the words keep up to 176 of the 200. Change these numbers together with `marked`
 * and the tick's size.
 */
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

const { QuickCommonWrap, CommentItem, SocialCommentItem, CommentItemV2, Options } = makeParts(tokens => ({
  QuickCommonWrap: view({ flexDirection: 'row', alignItems: 'center', marginTop: 12 }),
  CommentItem: touchable({ ...chip, backgroundColor: tokens['common-blue-bg'] }, marked),
  SocialCommentItem: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }, marked),
  CommentItemV2: touchable({ ...chip, backgroundColor: tokens['tag-gray-bg'] }, marked),
  Options: part(ScrollView, { flex: 1 }),
}))

const blue = '#3375FF'
const deepBlue = '#1641B9'

/** By card. Those with a `style4` block have the row of posts, or that of friends in their older form. */
const looks = {
  plainMood: { Chip: CommentItem, color: blue, cut: 'tail' },
  socialMood: { Chip: SocialCommentItem, color: deepBlue, cut: 'tail' },
  post: { Chip: CommentItemV2, color: deepBlue, cut: 'middle' },
  friend: { Chip: CommentItemV2, color: deepBlue, cut: 'tail' },
  friendShell: { Chip: CommentItem, color: deepBlue, cut: 'middle' },
  notice: { Chip: CommentItemV2, color: deepBlue, cut: 'middle' },
} as const

/** Ready-made comments: a tap sends one. */
export const QuickCommentRow = observer(function QuickCommentRow(props: Props) {
  const { data, sent = none, look = 'post', onSend, style } = props
  const { tokens, isDark } = useTheme()
  const sentTexts = watchRecord(sent)
  if (!data) return null

  const { avatar: uri, option = [] } = data
  const { Chip, color, cut } = looks[look]
  // A notice without comments drops the whole row, face included. The other looks still draw the
  // face.
  if (look === 'notice' && option.length === 0) return null
  return (
    <QuickCommonWrap style={style}>
      <RealNameFace uri={uri} size={look === 'notice' ? px2dpBy393(28) : 'xs'} />
      <Options horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={apart}>
        {option.map((text, index) => {
          const isSent = Boolean(sentTexts[text])
          // The dark theme has one ink for every look; `color` counts in the light one.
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

/**
 * One object for every row without a record, so that `watchRecord` gets the same one at each
 * render. It must stay empty, or those rows would show ticks.
 */
const none: NonNullable<Props['sent']> = {}
const apart = { gap: 8 }
const words = { flexShrink: 1, fontSize: 13, lineHeight: 18 }
