import { makeParts } from '@/components/parts/makeParts'
import { image, scrollRow, text, touchable, view } from '@/components/parts/Part'

/** What a list is filtered by, each in a chip that can be taken away. */
export const ChosenFilterParts = makeParts(tokens => ({
  Container: view({ flexDirection: 'row', alignItems: 'center', height: 28, marginTop: 14, paddingLeft: 16 }),
  LeftText: text({ minWidth: 57, marginRight: 3, fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
  ScrollContainer: scrollRow({ flex: 1, height: 28 }),
  ItemContent: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    marginRight: 12,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 82, 255, 0.08)',
  }),
  ItemText: text({ fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
  ItemTextActive: image({ width: 12, height: 12, marginLeft: 8, tintColor: tokens['common-blue'] }),
}))
