/*
 * Counts a discount down in minutes, seconds and tenths of a second. `useDiscountCountdown`
 * supplies the numbers and calls back at the end, upon which the row has the member centre load
 * its details again and asks its parent to hide it.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useDiscountCountdown } from '@/page/member/upsell/useDiscountCountdown'

interface Props {
  /** In milliseconds. */
  expire_time?: number
  /**
   * The row does not remove itself; the parent has to stop rendering it.
   */
  onHide: () => void
}

const { Row, Word, Digits } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 32 }),
  Word: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Digits: text({
    minWidth: 24,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#D6001A',
  }),
}))

const two = (count: number) => String(count).padStart(2, '0')

/** Until when a discount holds. At its end all is asked for anew. */
export function DiscountCountdownRow({ expire_time, onHide }: Props) {
  const { initVipCenterDetail } = useIOSPay()
  const { tokens } = useTheme()
  // The reload is started but not awaited, so the row is hidden without waiting for new prices.
  // Outside a provider that offers the reload, `onHide` is still called. Of the milliseconds only
  // the tenths are shown: 987 gives 9.
  const { m, s, ms } = useDiscountCountdown(expire_time, () => {
    initVipCenterDetail?.()
    onHide()
  })
  return (
    <Row accessibilityRole="timer">
      <IconPicture kind="clock" size={14} color={tokens['common-secondary']} />
      <Word>折扣价于</Word>
      <Digits>{two(m)}</Digits>
      <Word>.</Word>
      <Digits>{two(s)}</Digits>
      <Word>.</Word>
      <Digits>{Math.floor(ms / 100)}</Digits>
      <Word>后失效</Word>
    </Row>
  )
}
