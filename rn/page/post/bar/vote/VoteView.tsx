/*
 * Draws a poll either open for choice or, once voted, with its results, and in both cases possibly
 * folded to its first options. It keeps no choice itself: `info` and `chosen` come in as props,
 * and taps go out through callbacks. `pressOption` picks the handler for a row, and
 * `renderMultiVoteBtn` decides whether and where the submit button stands. One animated value from
 * `useVoteAnime` drives every row, so the bars and percentages appear together when `voted` turns
 * true.
 */
import { isEqual } from 'es-toolkit'
import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { formatNumber } from '@/core/util/counts'
import { useVoteAnime } from '@/page/post/bar/vote/useVoteAnime'
import { VoteOptionRow } from '@/page/post/bar/vote/VoteOptionRow'
import { countVotes, percentOf } from '@/page/post/bar/vote/voteResults'
import { isMultiVote, type VoteBlock, type VoteOption } from '@/page/record/gossip/VoteBlock'

/** The submit button of a poll with several choices: beside the count of votes, or as wide as the options. */
export type SubmitPosition = 'foot' | 'bottom'

interface Props {
  /**
   * Once `voted` is set, the `voted` flag of each option marks the chosen rows and `chosen` no
   * longer counts. A change needs a new object: one mutated in place equals itself in `isDrawn`,
   * and the old picture stays.
   */
  info: VoteBlock
  /** Before the vote: the ids of the options that the member has chosen. */
  chosen?: readonly VoteOption['id'][]
  /**
   * Only dims the rows that are not chosen. Rows and submit button still take taps, so holding
   * back a second vote rests with `onPressItem` and `onSubmit`.
   */
  isSending?: boolean
  /** Folded to so many options, the poll leaves all taps to `onPressCard`. */
  shownOptions?: number
  submitPosition?: SubmitPosition
  subjectColor?: string
  /**
   * Functions are equal only by identity in `isDrawn`, so a caller that passes a new one at each
   * render makes the poll draw again.
   */
  onPressItem: (option: VoteOption) => void
  onSubmit?: () => void
  /** A tap on the results. */
  onCoverPress: () => void
  /** Any other tap. Without it they go to what lies around. */
  onPressCard?: () => void
  onPressSupplement?: () => void
  style?: StyleProp<ViewStyle>
}

const { Card, Options, More, MoreText, Foot, Note, Buttons, Supplement, SupplementText, Submit, SubmitText } =
  makeParts(tokens => ({
    Card: part(TapBox, { gap: 10, padding: 12, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
    Options: view({ gap: 8 }),
    More: part(TapBox, { alignItems: 'center', paddingVertical: 2 }),
    MoreText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
    Note: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
    Buttons: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
    Supplement: touchable({}),
    SupplementText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
    Submit: touchable(
      { paddingHorizontal: 14, paddingVertical: 5, borderRadius: 14, backgroundColor: tokens['common-main'] },
      {
        wide: { alignItems: 'center', paddingVertical: 9, borderRadius: 19 },
        disabled: { backgroundColor: tokens['btn-disabled-bg'] },
      },
    ),
    SubmitText: text(
      { fontSize: 13, lineHeight: 18, fontWeight: '500', color: tokens['common-text-white'] },
      { wide: { fontSize: 14, lineHeight: 20 }, disabled: { color: tokens['common-disabled'] } },
    ),
  }))

/** Comparing in depth pays off by the options. */
const isDrawn = (before: Props, now: Props) => Boolean(now.info.options?.length) && isEqual(before, now)

/** How a poll looks. What taps do is its caller's. */
export const VoteView = memo(function VoteView({
  info,
  chosen = [],
  isSending = false,
  shownOptions,
  submitPosition = 'foot',
  subjectColor,
  onPressItem,
  onSubmit,
  onCoverPress,
  onPressCard,
  onPressSupplement,
  style,
}: Props) {
  const { subject = '', options = [], voted } = info
  const { tokens } = useTheme()
  const isMulti = isMultiVote(info)
  // Any number folds the poll, even 0. When undefined, `slice(0, undefined)` below keeps all
  // options.
  const isFolded = shownOptions !== undefined
  // `Boolean` turns a missing `voted` into false, so going from undefined to false is no change
  // for the hook and does not reset the value.
  const grown = useVoteAnime(Boolean(voted))
  // A `total_count` from the server wins, even 0, which brings up the invitation to vote first.
  // Without it the options are summed: 86, 131, 24 and 203 give 444, and the row with 203 votes
  // then reads 46% unless it carries its own percentage.
  const total = countVotes(info)

  // Returns the handler for a row and does not run it, so it is called while drawing. Folding is
  // checked first: a folded poll opens the card even after the vote.
  const pressOption = (option: VoteOption) => {
    if (isFolded) return onPressCard
    return voted ? onCoverPress : () => onPressItem(option)
  }
  const renderMultiVoteBtn = (position: SubmitPosition) => {
    // Called once for each place, and at most one call matches `submitPosition`. A poll with a
    // single choice needs no button, since the tap on a row already goes to `onPressItem`.
    if (!isMulti || isFolded || position !== submitPosition) return null
    const disabled = Boolean(voted) || chosen.length === 0
    const wide = position === 'bottom'
    return (
      // A disabled button leaves its taps to the card, which would open the post.
      <View onStartShouldSetResponder={() => true}>
        <Submit wide={wide} disabled={disabled} onPress={onSubmit}>
          <SubmitText wide={wide} disabled={disabled}>
            {voted ? '已投票' : '提交投票'}
          </SubmitText>
        </Submit>
      </View>
    )
  }
  return (
    <Card accessibilityRole="none" activeOpacity={1} onPress={onPressCard} style={style}>
      <MarkedText
        text={subject.trim() + (isMulti ? '[多选]' : '')}
        textColor={subjectColor ?? tokens['common-primary']}
        fontSize={16}
        emojiSize={17}
        fontWeight="bold"
        lineSpace={0}
        onPress={onPressCard}
      />
      <Options>
        {options.slice(0, shownOptions).map(option => (
          <VoteOptionRow
            key={option.id}
            option={option}
            percent={voted ? percentOf(option, total) : undefined}
            grown={grown}
            isChosen={Boolean(voted ? option.voted : chosen.includes(option.id))}
            choice={isFolded ? undefined : isMulti ? 'checkbox' : 'radio'}
            isSending={isSending}
            onPress={pressOption(option)}
          />
        ))}
      </Options>
      {isFolded ? (
        <More onPress={onPressCard}>
          <MoreText>{`查看全部${options.length}个选项`}</MoreText>
        </More>
      ) : null}
      <Foot>
        <Note>{total > 0 ? `${formatNumber(total)}${isMulti ? '人次' : '人'}参与` : '快来投第一票'}</Note>
        <Buttons>
          {voted && onPressSupplement ? (
            <Supplement hitSlop={12} onPress={onPressSupplement}>
              <SupplementText>说说理由</SupplementText>
            </Supplement>
          ) : null}
          {renderMultiVoteBtn('foot')}
        </Buttons>
      </Foot>
      {renderMultiVoteBtn('bottom')}
    </Card>
  )
}, isDrawn)
