import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A page of cards on a dark navy ground, and what it says when none are left. */
export const DarkCardPageStyles = makeParts(() => ({
  Wrapper: view({ flex: 1, backgroundColor: '#000E29' }),
  Avatar: image({ ...circle(36), borderWidth: 0.5, borderColor: 'rgba(0, 0, 0, 0.08)' }),
  // Its content stands 30 above the middle.
  Empty: view({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingBottom: 60 }),
  EmptyText: text({ fontSize: 16, color: color.gray_000 }),
}))
