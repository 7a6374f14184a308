import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A picture and a few words at the lower edge. */
export const BottomPopupParts = makeParts(tokens => ({
  Main: view({
    alignItems: 'center',
    width: '100%',
    height: scaleSize(520),
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    backgroundColor: tokens['bg-card'],
  }),
  PopupMain: image({ width: scaleSize(300), height: scaleSize(280), marginTop: scaleSize(64) }),
  PopupTitle: text({
    width: scaleSize(260),
    marginTop: scaleSize(56),
    fontSize: scaleSize(42),
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  PopupText: text({
    flex: 1,
    marginTop: scaleSize(46),
    marginHorizontal: scaleSize(105),
    fontSize: scaleSize(30),
    lineHeight: scaleSize(48),
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
  PopupClose: image({ width: scaleSize(30), height: scaleSize(30), tintColor: tokens['common-tertiary'] }),
}))
