import type { Animated } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import type { VoteOption } from '@/page/record/gossip/VoteBlock'

interface Props {
  option: VoteOption
  /** Its share of the votes, once the member has voted. */
  percent?: number
  /** How far the results have slid in. */
  grown: Animated.Value
  /** The member chose it. */
  isChosen: boolean
  /** As one of several, or alone. A folded poll offers no choice. */
  choice?: 'checkbox' | 'radio'
  isSending: boolean
  onPress?: () => void
}

const { Row, Ground, Bar, Label, Mark, Percent, PercentText } = makeParts(tokens => ({
  Row: part(
    TapBox,
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 42,
      paddingHorizontal: 12,
      paddingVertical: 10,
      borderWidth: 0.5,
      borderColor: tokens['common-disabled'],
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: tokens['bg-card'],
    },
    { chosen: { borderColor: `${tokens['common-blue']}99` }, sending: { opacity: 0.6 } },
  ),
  /** As wide as the row: on the device a share of the row itself leaves its padding out. */
  Ground: view({ position: 'absolute', inset: 0 }),
  Bar: animatedView(
    { height: '100%', backgroundColor: tokens['common-border'] },
    { chosen: { backgroundColor: `${tokens['common-blue']}33` } },
  ),
  Label: text(
    { flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
  Mark: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 16,
      height: 16,
      borderWidth: 1,
      borderColor: tokens['common-disabled'],
      borderRadius: 8,
    },
    {
      square: { borderRadius: 4 },
      chosen: { borderColor: tokens['common-blue'], backgroundColor: tokens['common-blue'] },
    },
  ),
  Percent: animatedView({ minWidth: 36, alignItems: 'flex-end' }),
  PercentText: text(
    { fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
}))

/** One answer of a poll: to be chosen or, once the member has voted, with its share of the votes. */
export function VoteOptionRow({ option, percent, grown, isChosen, choice, isSending, onPress }: Props) {
  const { tokens } = useTheme()
  const hasResult = percent !== undefined
  return (
    <Row
      chosen={isChosen}
      sending={isSending && !isChosen}
      activeOpacity={0.7}
      accessibilityRole={choice}
      aria-checked={choice && isChosen}
      onPress={onPress}
    >
      {hasResult ? (
        <Ground>
          <Bar
            chosen={isChosen}
            style={{ width: grown.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${percent}%`] }) }}
          />
        </Ground>
      ) : null}
      <Label chosen={isChosen}>{option.option_content}</Label>
      {hasResult && isChosen ? <IconPicture kind="tick" size={14} color={tokens['common-blue']} /> : null}
      {hasResult ? (
        <Percent style={{ opacity: grown }}>
          <PercentText chosen={isChosen}>{`${percent}%`}</PercentText>
        </Percent>
      ) : choice === 'checkbox' ? (
        <Mark square chosen={isChosen}>
          {isChosen ? <IconPicture kind="tick" size={12} color={tokens['common-text-white']} /> : null}
        </Mark>
      ) : null}
    </Row>
  )
}
