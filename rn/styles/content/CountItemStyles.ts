/*
 * Builds a list row from nested flex rows: the wrapper pushes name and count to opposite ends. The
 * name is capped at the screen width less 160, so 215 on a screen of 375, which keeps room for the
 * count.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { color } from '@/components/theme/palette'

/**
 * Keeps what is inside on one line, centred by height; the wrapper adds its spacing on top.
 */
const part = { flexDirection: 'row', alignItems: 'center' } as const

/** A row of a list: a name, and how many there are. */
export const CountItemStyles = makeParts(() => ({
  Container: touchable({}),
  ItemWrapper: view({ ...part, justifyContent: 'space-between', height: 60, paddingTop: 6, paddingHorizontal: 20 }),
  Content: view(part),
  ItemCount: view(part),
  ItemName: text({
    maxWidth: deviceW - 160,
    marginLeft: 6,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 16,
    color: color.gray_900,
  }),
  ItemCountNum: text({ fontFamily: 'PingFangSC-Regular', fontSize: 13, color: color.gray_700 }),
}))
