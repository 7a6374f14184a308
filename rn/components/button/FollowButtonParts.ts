import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** For callers who name it: a follow button whose caller gives the colours. `FollowButtonView` is the usual one. */
export const FollowButtonParts = makeParts(() => ({
  FollowButton: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(112),
    height: scaleSize(48),
    borderRadius: scaleSize(100),
  }),
  FollowIcon: image({
    width: scaleSize(27.5),
    height: scaleSize(26.25),
    marginRight: scaleSize(5),
    marginBottom: scaleSize(3),
  }),
  FollowLabel: text({ fontSize: scaleSize(24), fontFamily: 'PingFangSC-Regular' }),
}))
