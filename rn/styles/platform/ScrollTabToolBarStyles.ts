import { makeParts } from '@/components/parts/makeParts'
import { image, scrollRow, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Tabs that scroll sideways under a tool at the right end. */
export const ScrollTabToolBarStyles = makeParts(() => ({
  ListWrapper: view({ position: 'relative', flexDirection: 'row', backgroundColor: color.gray_000 }),
  List: scrollRow({ paddingLeft: 4 }),
  Item: view({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    height: 47,
    marginHorizontal: 13,
  }),
  ItemText: {
    ...text(
      { maxWidth: 80, fontSize: 15, fontWeight: 'normal', color: color.gray_700 },
      { active: { fontWeight: 'bold', color: color.gray_900 } },
    ),
    props: { numberOfLines: 1 },
  },
  ItemIcon: image({ width: 31, height: 20 }),
  ItemIndicator: view({
    position: 'absolute',
    bottom: 11,
    left: '50%',
    width: 20,
    height: 2,
    marginLeft: -10,
    borderRadius: 1,
    backgroundColor: color.gray_900,
  }),
  Tool: view({
    position: 'absolute',
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 47,
    paddingLeft: 8,
    paddingRight: 16,
    backgroundColor: color.gray_000,
  }),
  ToolSep: view({ width: 1, height: 16, marginRight: 16, backgroundColor: color.gray_200 }),
  ToolText: text({ fontSize: 15, color: color.gray_700 }, { active: { color: '#1963FF' } }),
  ToolIcon: image({ width: 12, height: 12, marginLeft: 4 }),
}))
