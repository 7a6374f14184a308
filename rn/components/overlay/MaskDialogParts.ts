import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** A dialog on a dark mask. */
export const MaskDialogParts = makeParts(tokens => ({
  modalMask: view({ position: 'absolute', inset: 0, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' }),
  modalDialog: view({
    width: px2dpBy393(361),
    minHeight: 150,
    marginHorizontal: px2dpBy393(16),
    marginBottom: 20,
    paddingTop: px2dpBy393(40),
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  modalBtn: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
  }),
  modalBtnText: text({ fontSize: 14, fontWeight: '600', fontFamily: 'PingFang SC' }),
  title: text({
    marginBottom: 8,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    fontFamily: 'PingFang SC',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  tips: text({
    fontSize: 14,
    lineHeight: 22,
    fontFamily: 'PingFang SC',
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))
