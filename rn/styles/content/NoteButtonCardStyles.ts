import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A card that is pressed: a note, a grey box with a button, and the line that closes it. */
export const NoteButtonCardStyles = makeParts(() => ({
  // It holds a button, and must not be one itself.
  Container: { ...touchable({ borderRadius: scaleSize(8) }), props: { accessibilityRole: 'none' as const } },
  Note: view({ flexDirection: 'row', alignItems: 'center', marginBottom: scaleSize(20) }),
  NoteIcon: image({ width: scaleSize(28), height: scaleSize(27.333), marginRight: scaleSize(12) }),
  Content: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scaleSize(24),
    borderRadius: scaleSize(8),
    backgroundColor: '#F8F8FA',
  }),
  Button: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(56),
    marginLeft: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(8),
    backgroundColor: '#3B7AFF',
  }),
  BtnText: text({ fontSize: scaleSize(26), lineHeight: scaleSize(36), color: color.gray_000 }),
  LineView: view({ height: scaleSize(1), marginTop: scaleSize(40), backgroundColor: '#EEEEEE' }),
}))
