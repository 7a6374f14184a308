import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

const count = { fontSize: scaleSize(24), color: color.gray_600 }

/** A course: what it is about, and how many have seen and liked it. */
export const CourseItemStyles = makeParts(() => ({
  CourseContainer: touchable({ flexDirection: 'row', padding: scaleSize(32) }),
  Detail: view({ flex: 1 }),
  DetailNum: view({ flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(16) }),
  DetailView: text(count),
  DetailLike: text(count),
}))
