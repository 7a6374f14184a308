import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A person's row: the face, what is said, and the day. */
export const AvatarDateRowStyles = makeParts(() => ({
  ContentView: view({ flexDirection: 'row', alignItems: 'center', height: 80, paddingHorizontal: vwv(24) }),
  AvatarImage: image({ width: 48, height: 48, marginRight: 8, borderRadius: 24 }),
  DateText: text({ marginLeft: 16, fontSize: 12, color: color.gray_400 }),
}))
