import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, view } from '@/components/parts/Part'
import { determineIosFontWeight500, vw375 } from '@/components/scale/design750'

/** Says above the lower edge that something has gone well. */
export const SuccessBarStyles = makeParts(tokens => ({
  AnimatedContainer: animatedView(
    { position: 'absolute', bottom: 72, left: 0, alignItems: 'center', width: '100%' },
    { positionBottom: (bottom: number) => ({ bottom }) },
  ),
  ModalContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    width: vw375(351),
    height: 58,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  ModalText: text({
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: determineIosFontWeight500(),
    color: tokens['common-primary'],
  }),
  SuccessImg: image({ width: 20, height: 20, marginRight: 8 }),
}))
