import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A black bar over the top of a page, with a way back. */
export const DarkBarParts = makeParts(() => ({
  MenusBox: view({ position: 'absolute', top: 0, zIndex: 2, width: '100%', backgroundColor: '#000000' }),
  Bar: view({}, { isHeight: (height: number) => ({ height }) }),
  Options: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scaleSize(88) }),
  GobackWrap: touchable({
    position: 'absolute',
    left: 0,
    zIndex: 9,
    flexDirection: 'row',
    alignItems: 'center',
    width: scaleSize(110),
    paddingVertical: scaleSize(30),
    paddingLeft: scaleSize(40),
  }),
  Goback: image({ width: scaleSize(40), height: scaleSize(40) }),
}))
