import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { scaleSize, vwv } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** Why to pay, and the button that leads there. */
export const PaymentPanelStyles = makeParts(tokens => ({
  PaymentPannel: view({ alignItems: 'center', padding: scaleSize(32) }),
  PaymentDes: text({
    marginBottom: scaleSize(24),
    fontSize: scaleSize(28),
    lineHeight: scaleSize(40),
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  PaymentButton: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: vwv(686),
      height: scaleSize(88),
      borderRadius: scaleSize(44),
      backgroundColor: memberColor.champagne,
    },
    { disabled: { backgroundColor: tokens['common-disabled'] } },
  ),
  PaymentButtonText: text(
    { fontSize: scaleSize(32), fontWeight: '600', color: memberColor.brown },
    { disabled: { color: '#fff' } },
  ),
  Avatar: netImage({ width: scaleSize(96), height: scaleSize(96), borderRadius: scaleSize(48) }),
}))
