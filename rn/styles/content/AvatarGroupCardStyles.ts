import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A small title, and a bordered card of people over a picture. The first of them stands at the right end. */
export const AvatarGroupCardStyles = makeParts(() => ({
  // It holds a button, and must not be one itself.
  Container: {
    ...touchable({ paddingHorizontal: 16, paddingVertical: 12 }),
    props: { accessibilityRole: 'none' as const },
  },
  TitleContainer: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 8 }),
  TitleIcon: image({ width: 12, height: 12, marginRight: 4 }),
  TitleTxt: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: '#999999' }),
  CardContainer: view({
    alignItems: 'center',
    overflow: 'hidden',
    minHeight: 160,
    paddingTop: 24,
    paddingBottom: 16,
    borderWidth: 0.5,
    borderColor: 'rgba(0, 0, 0, 0.04)',
    borderRadius: 4,
  }),
  // The first one reaches beyond the row, which would else stand off the middle.
  Avatars: view({ flexDirection: 'row-reverse', paddingRight: 10 }),
  AvatarsBg: image({ position: 'absolute', top: 0, width: 300, height: 80 }),
  Avatar: image({ width: 36, height: 36, marginRight: -10, borderRadius: 18 }),
  Btn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 104,
    height: 28,
    marginTop: 16,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '#3b7aff',
  }),
  BtnTxt: text({ fontSize: 15, color: color.gray_000 }),
}))
