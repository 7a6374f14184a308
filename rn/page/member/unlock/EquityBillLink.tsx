/*
 * Draws a small pill that opens the bill of used rights, in colours for a dark or a light ground.
 * The caller picks the ground by `theme`; the app's own dark mode plays no part.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useTapOnce } from '@/core/util/useTapOnce'

export const { Main, BtnText } = makeParts(() => ({
  Main: touchable(
    {
      justifyContent: 'center',
      height: 28,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: 'rgba(255, 255, 255, 0.1)',
    },
    { light: { backgroundColor: '#fff' } },
  ),
  BtnText: text({ fontSize: 12, lineHeight: 16, color: '#fff' }, { light: { color: '#15161F' } }),
}))

/** Leads to what the member has used of the rights. */
export function EquityBillLink({ theme = 'dark' }: { theme?: string }) {
  // Any word but 'light' gives the dark look.
  const light = theme === 'light'
  const open = useTapOnce(() =>
    openNodePage('bizmember/vip_center/bill_list', {}, { title: '会员权益消费明细', data: '' }),
  )
  // The slop of 8 on each side makes the 28 high pill 44 high to the finger.
  return (
    <Main light={light} hitSlop={8} onPress={open}>
      <BtnText light={light}>消耗明细</BtnText>
    </Main>
  )
}
