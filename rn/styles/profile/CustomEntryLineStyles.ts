import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** Some words in the middle of the page, the last of them a link. */
export const CustomEntryLineStyles = makeParts(() => ({
  Custom: view({ flexDirection: 'row', justifyContent: 'center', marginVertical: vwv(100) }),
  CustomText: text({ fontSize: vwv(24), color: 'rgb(56, 58, 76)' }),
  CustomBtn: text({ fontSize: vwv(24), color: color.blue_700 }),
}))
