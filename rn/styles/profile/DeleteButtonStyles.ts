import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A small mark that deletes what it stands beside. */
export const DeleteButtonStyles = makeParts(() => ({
  DeleteButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(48),
    height: scaleSize(32),
  }),
  DeleteIcon: image({ width: scaleSize(24), height: scaleSize(24) }),
}))
