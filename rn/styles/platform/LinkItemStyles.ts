import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Rows that lead on: a title, its value at the right end, and lines between them. */
export const LinkItemStyles = makeParts(() => ({
  Item: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 54,
    paddingHorizontal: 12,
  }),
  ItemTitle: text({ fontSize: 16, fontWeight: '400', color: color.gray_900 }),
  ItemLinkTitle: text({
    flexShrink: 1,
    marginLeft: 'auto',
    paddingLeft: 12,
    fontSize: 12,
    fontWeight: '400',
    color: '#999999',
  }),
  LinkIcon: image({ width: 12, height: 12, marginLeft: 4 }),
  ItemSeparator: view({ height: 0.5, marginHorizontal: 12, backgroundColor: color.gray_200 }),
}))
