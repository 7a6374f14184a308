/*
 * Draws the banner over the elite list, with one button whose wording and outcome follow the
 * member's membership. `useEliteMembership` decides the texts here, and the same two values go to
 * `handleEliteAction`, which leads to the payment or to the sheet of rights.
 */
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useEliteMembership } from '@/page/network/elite/useEliteMembership'
import { handleEliteAction } from '@/page/network/open/eliteOpeners'

const { Ground, Lines, Title, Words } = makeParts(tokens => ({
  Ground: part(AngleGradient, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 12,
    padding: 16,
    borderRadius: 8,
    overflow: 'hidden',
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * Both pairs are the two ends of the same kind of gradient. The dark theme takes nearly
 * transparent tones, 0.25 down to 0.1, so that the dark page shows through and the themed text
 * colours stay readable.
 */
const gold = ['rgba(253, 231, 191, 1)', 'rgba(254, 243, 222, 1)']
const glow = ['rgba(253, 231, 191, 0.25)', 'rgba(254, 230, 185, 0.1)']

/** Above the elite people: what the member has of them, or could have. */
export function EliteHeader({ fr }: { fr?: string }) {
  const { isDark } = useTheme()
  const { react_id } = usePageContext()
  // `is_elite_network` needs `mem_st` 1 and the VIP `mem_id` together. A member who pays for
  // another membership therefore still sees the offer here, while `FastContactButton`, which looks
  // at `mem_st` alone, already lets that member write.
  const { mem_st, is_elite_network } = useEliteMembership()
  const open = useTapOnce(() => handleEliteAction({ react_id, fr, mem_st, is_elite_network }))
  return (
    <Ground degree={90} colors={isDark ? glow : gold}>
      <Lines>
        <Title>{is_elite_network ? '你已拥有优选人脉' : '开通VIP会员，认识优选人脉'}</Title>
        <Words>管理者和专家，想认识就直接联系</Words>
      </Lines>
      <Button type="button_s_exact_gold_round" onClick={open}>
        {is_elite_network ? '查看权益' : '去开通'}
      </Button>
    </Ground>
  )
}
