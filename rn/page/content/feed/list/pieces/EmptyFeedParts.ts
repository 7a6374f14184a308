import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A feed in which nothing is, with a way on. */
export const EmptyFeedParts = makeParts(tokens => ({
  FeedsEmpty: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(500),
    backgroundColor: tokens['bg-card'],
  }),
  EmptyImage: image({ width: scaleSize(310), height: scaleSize(219), resizeMode: 'contain' }),
  EmptyTips: text({ fontSize: scaleSize(32), color: tokens['common-secondary'] }),
  EmptyBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(180),
    height: scaleSize(60),
    marginTop: scaleSize(36),
    borderRadius: scaleSize(8),
    backgroundColor: tokens['common-main'],
  }),
  BtnText: text({ fontSize: scaleSize(30), fontWeight: '500', color: tokens['common-text-white'] }),
}))
