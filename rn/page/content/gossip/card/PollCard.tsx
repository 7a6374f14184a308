/*
 * Puts a poll's question above its options and leaves the selection to PollOptions. With more
 * options than limit, it turns taps on the options into a tap on the subject.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CardText } from '@/page/content/feed/cards/frame/CardText'
import { PollOptions } from '@/page/content/gossip/card/PollOptions'
import { isMultiVote, type VoteBlock, type VoteOption } from '@/page/content/gossip/record/VoteBlock'

export interface PollCardProps {
  info: VoteBlock
  /** With more options than this, every tap is one on the subject. */
  limit?: number
  onVote: (chosen: VoteOption[]) => void
  onPressResults: () => void
  onClickTitle?: () => void
  style?: StyleProp<ViewStyle>
}

const { Poll } = makeParts(() => ({ Poll: view({ gap: 10 }) }))

/** A question and its options. */
export function PollCard({ info, limit = Infinity, onVote, onPressResults, onClickTitle, style }: PollCardProps) {
  // A blank subject stays blank: the multiple-choice mark is added only to actual words.
  const { subject = '', options = [] } = info
  // Passed on even when onClickTitle is missing, so a poll over the limit still cannot be voted
  // on. With limit 3, four options redirect and three do not.
  const openInstead = () => onClickTitle?.()
  return (
    <Poll style={style}>
      <CardText
        text={subject.trim() && subject.trim() + (isMultiVote(info) ? ' [多选]' : '')}
        lightColor="#222222"
        fontSize={16}
        fontWeight="bold"
        lineSpace={2}
        onPress={openInstead}
      />
      <PollOptions
        info={info}
        onVote={onVote}
        onPressResults={onPressResults}
        onPressInstead={options.length > limit ? openInstead : undefined}
      />
    </Poll>
  )
}
