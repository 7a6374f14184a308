import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The small phone button of the talent lists. */
export const { ViltualPhoneBtnCon, VirPhoneBtn } = makeParts(() => ({
  ViltualPhoneBtnCon: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(56),
    height: scaleSize(56),
    marginRight: scaleSize(8),
    borderRadius: scaleSize(8),
  }),
  VirPhoneBtn: view({}),
}))
