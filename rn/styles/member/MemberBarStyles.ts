import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

/** What stands at the edges of pages about memberships. */
export const MemberBarStyles = makeParts(tokens => ({
  /** At the lower edge. */
  BottomBar: view({ width: '100%', paddingBottom: calcPaddingBottom(), backgroundColor: tokens['bg-card'] }),
  PlainBlock: view({ paddingVertical: 8, backgroundColor: tokens['bg-card'] }),
  /** In a title bar, apart from what precedes it or from what follows. */
  IconButton: touchable({ width: 28, height: 28 }, { apart: { marginLeft: 8 }, leads: { marginRight: 6 } }),
  Icon: image({ width: '100%', height: '100%' }),
}))
