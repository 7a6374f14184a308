/*
 * Lays out a 68 by 28 pill whose radius of 14 is half its height, so both ends are full half
 * circles.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { isIOS } from '@/core/device/isIOS'

/**
 * Passes on the function itself, so an importer must call it.
 */
export { isIOS }

/** A white pill that closes what it stands on. */
export const ClosePillStyles = makeParts(() => ({
  CloseBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 28,
    borderRadius: 14,
    backgroundColor: color.gray_000,
  }),
  CloseText: text({ fontSize: 12, fontWeight: '500', color: color.gray_900 }),
}))
