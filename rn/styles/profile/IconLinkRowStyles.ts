import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A link with its icon on a small tile, and a line along its lower edge. */
export const IconLinkRowStyles = makeParts(() => ({
  Container: view({ justifyContent: 'center', height: scaleSize(108) }),
  Content: view({ flexDirection: 'row', alignItems: 'center', height: 54, marginHorizontal: 12 }),
  IconContainer: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginRight: 4,
    borderRadius: 6,
  }),
  Icon: image({ width: 16, height: 16 }),
  TextContainer: view({ flex: 1 }),
  Title: text({ fontSize: 16, lineHeight: 22, color: color.gray_900 }),
  ArrowIcon: image({ width: 12, height: 12, marginLeft: 8 }),
  Separator: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: scaleSize(1),
    backgroundColor: color.gray_200,
  }),
}))
