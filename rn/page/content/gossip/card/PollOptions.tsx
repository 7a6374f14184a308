/*
 * Draws the options of a poll and, after a vote, their shares as growing bars. A tap has one of
 * four ends: elsewhere, the results, the local selection, or onVote at once. Nothing is sent from
 * here; the results appear when the owner passes an info with voted set, and useGrowth then runs
 * the bars from 0 to their full width.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { formatNumber } from '@/core/util/counts'
import { isSameId } from '@/core/util/isSameId'
import { isMultiVote, type VoteBlock, type VoteOption } from '@/page/content/gossip/record/VoteBlock'

interface Props {
  info: VoteBlock
  /** The member chose an option, or submitted several. */
  onVote: (chosen: VoteOption[]) => void
  /** A tap on the results. */
  onPressResults: () => void
  /** Every tap leads elsewhere: nothing can be chosen here. */
  onPressInstead?: () => void
}

/**
 * Bar lies under the text of its Row, so it has to be drawn before it, and the Row clips it to the
 * rounded corners. The digits appended to its colours are an alpha channel, so those tokens must
 * be six-digit hex colours.
 */
const { Options, Row, Bar, Option, Percent, Foot, Note, Submit, SubmitLabel } = makeParts(tokens => ({
  Options: view({ gap: 8 }),
  Row: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 40,
      paddingHorizontal: 12,
      paddingVertical: 9,
      borderRadius: 8,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: tokens['tag-gray-bg'],
      backgroundColor: tokens['tag-gray-bg'],
    },
    { chosen: { borderColor: tokens['common-blue'] } },
  ),
  Bar: animatedView(
    { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: `${tokens['common-disabled']}66` },
    { chosen: { backgroundColor: `${tokens['common-blue']}33` } },
  ),
  Option: text(
    { flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
  Percent: text(
    { fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 18 }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Submit: touchable(
    { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 15, backgroundColor: tokens['common-main'] },
    { disabled: { backgroundColor: tokens['btn-disabled-bg'] } },
  ),
  SubmitLabel: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-text-white'] },
    { disabled: { color: tokens['common-tertiary'] } },
  ),
}))

/** What a poll offers, and its results once the member has voted. */
export function PollOptions({ info, onVote, onPressResults, onPressInstead }: Props) {
  const { options = [], voted, total_count } = info
  const isMulti = isMultiVote(info)
  const [chosen, choose] = useState<VoteOption['id'][]>([])
  const grown = useGrowth(Boolean(voted))
  const { tokens } = useTheme()

  // The order matters: onPressInstead wins even after a vote, and a poll already voted on no
  // longer changes the selection. In a multiple-choice poll, tapping 11, 12 and 11 again leaves
  // [12].
  const press = (option: VoteOption) => {
    if (onPressInstead) onPressInstead()
    else if (voted) onPressResults()
    else if (isMulti)
      choose(chosen.includes(option.id) ? chosen.filter(id => id !== option.id) : [...chosen, option.id])
    else onVote([option])
  }
  // A given total_count is used even when it is 0; the sum stands in only when it is missing.
  const total = total_count ?? options.reduce((sum, { vote_count = 0 }) => sum + vote_count, 0)
  // Follows the order of the options, not of the taps, and drops picks whose option is gone from
  // the poll.
  const submitted = options.filter(({ id }) => chosen.some(other => isSameId(other, id)))

  return (
    <Options>
      {options.map(option => {
        const isChosen = Boolean(voted ? option.voted : chosen.includes(option.id))
        const percent = percentOf(option, total)
        return (
          <Row
            key={option.id}
            chosen={!voted && isChosen}
            pressThrottle={250}
            activeOpacity={0.7}
            accessibilityState={{ selected: isChosen }}
            onPress={() => press(option)}
          >
            {voted ? (
              <Bar
                chosen={isChosen}
                style={{ width: grown.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${percent}%`] }) }}
              />
            ) : null}
            <Option chosen={isChosen}>{option.option_content}</Option>
            {isChosen ? <IconPicture kind="tick" size={14} color={tokens['common-blue']} /> : null}
            {voted ? <Percent chosen={isChosen}>{`${percent}%`}</Percent> : null}
          </Row>
        )
      })}
      <Foot>
        <Note>{total > 0 ? `${formatNumber(total)}人次参与` : '快来投第一票'}</Note>
        {isMulti && !voted && !onPressInstead ? (
          <Submit pressThrottle={250} disabled={submitted.length === 0} onPress={() => onVote(submitted)}>
            <SubmitLabel disabled={submitted.length === 0}>提交投票</SubmitLabel>
          </Submit>
        ) : null}
      </Foot>
    </Options>
  )
}

/**
 * A share that comes with the option goes before one worked out here. With 2011 of 9309 votes,
 * 21.6 becomes 22. The test of total gives 0 instead of NaN when nobody has voted, and the result
 * is held between 0 and 100. Shares are rounded one by one, so 22, 42 and 37 may add up to 101.
 */
const percentOf = ({ percent, vote_percent, vote_count = 0 }: VoteOption, total: number) =>
  Math.min(100, Math.max(0, Math.round(percent ?? vote_percent ?? (total && (100 * vote_count) / total))))

/** From 0 to 1: results slide in when the member votes, and stand there when they did before. */
function useGrowth(voted: boolean) {
  // The lazy initializer creates the value once; a new one at every render would lose the progress
  // of the animation.
  const [value] = useState(() => new Animated.Value(voted ? 1 : 0))
  useEffect(() => {
    if (!voted) {
      // A vote taken back returns the bars to 0, so that the next vote makes them grow again.
      value.setValue(0)
      return
    }
    // Width is a layout property, which the native driver cannot animate.
    const growth = Animated.timing(value, { toValue: 1, duration: 500, useNativeDriver: false })
    growth.start()
    return () => growth.stop()
  }, [voted, value])
  return value
}
