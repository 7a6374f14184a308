import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'

/** Tiles of one width in a row, each a way to somewhere. */
export const EntryTileStyles = makeParts(tokens => ({
  RowCenterView: view({ flexDirection: 'row', alignItems: 'center' }),
  Main: view({ flexDirection: 'row' }),
  Item: touchable(
    {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 81,
      marginLeft: 9,
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: 'transparent',
    },
    { bg_color: (backgroundColor: string) => ({ backgroundColor }), is_first: { marginLeft: 0 } },
  ),
  Left: view({ flex: 1 }),
  TitleWrapper: view({ flexDirection: 'row', alignItems: 'center' }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: tokens['common-primary'] }),
  Arrow: image({ width: 10, height: 10, marginLeft: 2 }),
  Icon: netImage({ width: 32, height: 32 }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))
