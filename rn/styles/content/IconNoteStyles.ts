import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A note led by a small icon, only as wide as it needs. */
export const IconNoteStyles = makeParts(() => ({
  Note: view({ flexDirection: 'row', alignItems: 'center', alignSelf: 'baseline', marginBottom: scaleSize(36) }),
  Icon: image({ overflow: 'hidden', resizeMode: 'contain', width: 13, height: 13, marginRight: scaleSize(12) }),
  Info: view({}),
}))
