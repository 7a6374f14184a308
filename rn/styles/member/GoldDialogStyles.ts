import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** Good news in the middle of the screen, and a golden button. */
export const GoldDialogStyles = makeParts(tokens => ({
  DialogContent: view({ alignItems: 'center', paddingHorizontal: scaleSize(48), paddingVertical: scaleSize(40) }),
  DialogTitle: text({
    fontSize: scaleSize(36),
    lineHeight: scaleSize(50),
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  DialogSubTitle: text({
    marginTop: scaleSize(12),
    fontSize: scaleSize(28),
    lineHeight: scaleSize(40),
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  DialogImgWrap: view({ alignItems: 'center', marginVertical: scaleSize(32) }),
  DialogBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    height: scaleSize(88),
    borderRadius: scaleSize(44),
    backgroundColor: memberColor.champagne,
  }),
  DialogBtnText: text({
    fontSize: scaleSize(32),
    lineHeight: scaleSize(44),
    fontWeight: '600',
    color: memberColor.brown,
  }),
}))
