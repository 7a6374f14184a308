/*
 * Offers styled parts without any logic; callers put them together and bring the texts, pictures
 * and presses. The second look of a text hangs on a flag whose name differs from part to part:
 * `is_active` for `ShowText`, `is_select` for `ModalShowText` and `active` for `OptionText`.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { scaleSize, vwv } from '@/components/scale/design750'

/**
 * Shared by the arrow of the field and the icon in the popup, so a change here alters both.
 */
const mark = { width: scaleSize(24), height: scaleSize(24), marginLeft: scaleSize(8) }

/** A field that shows its value with an arrow, and the lines of the popup that it opens. */
export const PickerFieldParts = makeParts(tokens => ({
  Main: touchable({ flexDirection: 'row', alignItems: 'center', paddingVertical: scaleSize(20) }),
  ShowText: text(
    {
      width: scaleSize(106),
      textAlign: 'right',
      fontFamily: 'PingFangSC-Regular',
      fontSize: scaleSize(26),
      lineHeight: scaleSize(30),
      fontWeight: '500',
      color: '#afb1bc',
    },
    { is_active: { fontWeight: 'normal', color: '#6697FF' } },
  ),
  Arrow: image(mark),
  ModalShowText: text(
    { fontSize: scaleSize(30), color: tokens['common-primary'] },
    { is_select: { color: tokens['common-blue'] } },
  ),
  SelectedIcon: image(mark),
  OptionItem: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: vwv(32),
  }),
  OptionText: text(
    { fontSize: vwv(30), color: tokens['common-primary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))
