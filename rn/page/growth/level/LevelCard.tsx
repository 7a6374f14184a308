/*
 * Draws one level's card, whose content depends on where that level stands to the member's own.
 * The card's own level picks the ground and the name, while the member's level and score feed
 * wayOn for the words and the bar. Only the card of the current level shows score and progress;
 * the others show the scores of their level. A press anywhere goes to the caller's onPress.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import type { MyCard } from '@/core/member/MyCard'
import { LevelCardBackground } from '@/page/growth/level/LevelCardBackground'
import { LevelRow } from '@/page/growth/level/LevelRow'
import { getLevelInfo } from '@/page/growth/level/levels'
import { scoresOf, wayOn } from '@/page/growth/level/levelWords'

interface Props {
  /**
   * The level this card stands for, which need not be the member's; that one is card.vip_level.
   */
  level: number
  card: Pick<MyCard, 'vip_level' | 'vip_score' | 'mem_id'>
  onPress: () => void
}

/**
 * The width of Fill changes with progress, so it comes in through the part property; the cast only
 * satisfies the type for percentages.
 */
const { Touch, Name, Mark, Words, Score, Subtitle, Track, Fill, Scores } = makeParts(() => ({
  Touch: touchable({ height: 132, paddingHorizontal: 16, paddingVertical: 14 }),
  Name: text({ flexShrink: 1, marginRight: 8, fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: '#fff' }),
  Mark: text({
    paddingHorizontal: 6,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: '#fff',
    backgroundColor: '#00000033',
  }),
  Words: view({ flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 'auto' }),
  Score: text({ fontFamily: 'DIN-Medium', fontSize: vw393(18), lineHeight: 26, color: '#fff' }),
  Subtitle: text({ flexShrink: 1, fontSize: 10, lineHeight: 14, opacity: 0.6, color: '#fff' }),
  Track: view({ height: 4, marginTop: 6, marginRight: vw393(24), borderRadius: 3, backgroundColor: '#ffffff40' }),
  Fill: view(
    { height: '100%', borderRadius: 3, backgroundColor: '#fff' },
    { part: (part: string) => ({ width: part as `${number}%` }) },
  ),
  Scores: text({ marginTop: 'auto', fontSize: 12, lineHeight: 17, color: '#ffffffcc' }),
}))

/** A level, and on the member's own how far the next one is. */
export function LevelCard({ level, card, onPress }: Props) {
  const { vip_level, vip_score, mem_id } = card
  const { fullName } = getLevelInfo(level, mem_id)
  // Taken from getLevelInfo and not straight from vip_level, so the comparisons below use the
  // level as the table gives it. With own at 3, card 2 is marked as reached, card 3 as current,
  // and card 4 has no mark.
  const own = getLevelInfo(vip_level, mem_id).level
  // Worked out for every card, though only the current one shows it. progress is a share of one:
  // 0.4 fills 40% of the track and is read out as 40.
  const { words, progress } = wayOn(vip_score, own, mem_id)
  return (
    <LevelCardBackground level={level} style={apart}>
      <Touch onPress={onPress}>
        <LevelRow>
          <Name numberOfLines={1}>{fullName}</Name>
          {level <= own ? <Mark>{level === own ? '当前等级' : '已达成'}</Mark> : null}
        </LevelRow>
        {level === own ? (
          <>
            <Words>
              <Score>{vip_score}</Score>
              <Subtitle numberOfLines={1}>{words}</Subtitle>
            </Words>
            <Track
              accessibilityRole="progressbar"
              accessibilityLabel={words}
              aria-valuenow={Math.round(100 * progress)}
            >
              <Fill part={`${100 * progress}%`} />
            </Track>
          </>
        ) : (
          <Scores>{scoresOf(level, mem_id)}</Scores>
        )}
      </Touch>
    </LevelCardBackground>
  )
}

/**
 * May stand below the component, because it is read only at render, when the module has been
 * evaluated.
 */
const apart = { marginHorizontal: 16 }
