/*
 * Draws one row of the points board, and in a second form the member's own row. With isShowBtn the
 * score moves to the line under the name, where the position would be, and a button takes its
 * place at the right. The row opens the profile in both forms, while the button calls onPress, so
 * the two lead to different places.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { PointsRow } from '@/page/company/board/PointsList'

interface Props {
  /**
   * Partial because the member's own row starts as an empty object; a rank that is missing or 0
   * shows as "-".
   */
  row: Partial<PointsRow>
  /** A way to more points, in the place of the number. */
  isShowBtn?: boolean
  /**
   * Called by the button alone, so it has no effect without isShowBtn.
   */
  onPress?: () => void
}

/**
 * Place has a fixed width so that avatars line up whatever the rank. Ranks 1 to 3 take its larger,
 * colored form; rank 4 is plain again.
 */
const { Row, Place, Lines, Name, Position, Points } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 68,
    paddingRight: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Place: text(
    { width: 48, textAlign: 'center', fontSize: 15, fontWeight: 'bold', color: tokens['common-tertiary'] },
    { first: { fontSize: 18, color: tokens['vip-text'] } },
  ),
  Lines: view({ flex: 1, gap: 2, marginHorizontal: 12 }),
  Name: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Position: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Points: text({ fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** Somebody on the board; a tap opens their profile. */
export function PointsRankRow({ row, isShowBtn = false, onPress }: Props) {
  // Missing points count as 0, so the score reads 0分 and not "undefined分".
  const { id, rank, avatar, name, position, points = 0 } = row
  const score = `${points}分`
  // The score shows once in either form: 120 points stand here as 120分 beside the button, or at
  // the right with the position here.
  const line = isShowBtn ? score : position
  return (
    <Row
      accessibilityRole="none"
      activeOpacity={0.8}
      pressThrottle={500}
      onPress={() => open_contact_detail({ uid: id, from: 'employee_points_rank' })}
    >
      <Place first={rank !== undefined && rank <= 3}>{String(rank || '-')}</Place>
      <Avatar uri={avatar} size={44} shape="round" />
      <Lines>
        <Name accessibilityRole="link" numberOfLines={1}>
          {name}
        </Name>
        <Position numberOfLines={1}>{line}</Position>
      </Lines>
      {isShowBtn ? (
        <Button type="button_s_exact_blue_round" onClick={onPress}>
          赚积分
        </Button>
      ) : (
        <Points>{score}</Points>
      )}
    </Row>
  )
}
