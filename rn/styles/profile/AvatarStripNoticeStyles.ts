/*
 * Lays out a notice page around one wide avatar picture. Within Content the picture begins at 16
 * from the left and 100 from the top and ends at 185, so Num, placed at 147 and 118, covers its
 * last 38. Moving Content's padding or resizing the picture means moving Num too, as it is
 * positioned absolutely.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

const ink = '#222'

/** A page that tells one thing about several people, who stand in one picture with their number over its end. */
export const AvatarStripNoticeStyles = makeParts(() => ({
  Main: view({ flex: 1, paddingTop: calcBarHeight() + 10, backgroundColor: color.gray_100 }),
  Header: view({ flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 16 }),
  Close: image({ width: 28, height: 28 }),
  Content: view({ height: 560, paddingTop: 100, paddingHorizontal: 16 }),
  Avatar: image({ width: 169, height: 52 }),
  Num: view({ position: 'absolute', top: 118, left: 147, zIndex: 3 }),
  NumText: text({ fontSize: 15, fontWeight: '500', color: color.gray_900 }),
  Name: text({ marginTop: 20, fontSize: 20, fontWeight: '500', color: ink }),
  Text: text({ marginTop: 12, fontSize: 16, fontWeight: '500', color: ink }),
  HighText: text({ color: color.blue_500 }),
  Desc: text({ marginTop: 12, fontSize: 16, lineHeight: 22, fontWeight: '500', color: ink }),
  Footer: view({ top: -60, alignItems: 'center' }),
}))
