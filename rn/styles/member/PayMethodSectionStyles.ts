import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize, vwv } from '@/components/scale/design750'

/** The ways to pay within a pay sheet, and the row that shows more of them. */
const sheetOf = (size: (units: number) => number, marginTop: number) =>
  makeParts(tokens => ({
    Container: view({ marginTop: size(marginTop) }),
    Icon: image({ width: size(44), height: size(44), marginRight: size(16) }),
    SelectedIcon: image({ width: size(32), height: size(32) }),
    CouponIcon: image({ width: size(64), height: size(28), marginLeft: size(8) }),
    SelectMore: touchable({
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      justifyContent: 'center',
      minHeight: size(88),
      paddingHorizontal: size(32),
    }),
    SelectMoreText: text({ fontSize: size(26), lineHeight: size(36), color: tokens['common-secondary'] }),
    SelectMoreImage: image({ width: size(20), height: size(20), marginLeft: size(8) }),
  }))

/** Its sizes follow the width of the window. */
export const PayMethodSectionStyles = sheetOf(vwv, 16)

/** Its sizes are the same on each phone. */
export const FixedPayMethodSectionStyles = sheetOf(scaleSize, 12)
