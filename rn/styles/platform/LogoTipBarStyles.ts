/*
 * Styles a tip bar whose height of 40 less the padding of 8 above and below leaves exactly the 24
 * of the logo, so these numbers have to change together.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

export const FONT_FAMILY = 'PingFang SC'

/**
 * Shared by the tip and its link so that both keep the same line height; it is spread first, so a
 * part can override it.
 */
const letters = { fontFamily: FONT_FAMILY, fontSize: 12, lineHeight: 16 }

/** A tip of one line beside a logo, and a link that follows from it. */
export const LogoTipBarStyles = makeParts(() => ({
  Container: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    padding: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 82, 255, 0.05)',
  }),
  Logo: image({ width: 24, height: 24, marginRight: 8, borderRadius: 3 }),
  TextView: view({ flex: 1, flexDirection: 'row' }),
  Txt: text({ ...letters, flexShrink: 1, color: color.gray_900 }),
  Button: view({ flexDirection: 'row', alignItems: 'center', marginLeft: 12 }),
  ButtonText: text({ ...letters, color: '#1963FF' }),
  BlueArrow: image({ width: 12, height: 12 }),
}))
