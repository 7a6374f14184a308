import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text } from '@/components/parts/Part'

/** A line over a picture in gold that sells something. */
export const GoldStripStyles = makeParts((tokens, isDark) => ({
  Container: part(ImageBackground, {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 12,
    backgroundColor: isDark ? '#33291A' : '#FFF3DC',
  }),
  HotIcon: image(
    { width: 16, height: 16, marginRight: 4 },
    { isHomeStyle: { width: 10.43, height: 12.88, marginRight: 5 } },
  ),
  Title: text(
    { flex: 1, fontSize: 12, fontWeight: 'bold', color: isDark ? tokens['vip-text'] : '#573300' },
    { isHomeStyle: { color: tokens['vip-text'] } },
  ),
  ApplyBtn: text(
    {
      flexShrink: 0,
      overflow: 'hidden',
      marginLeft: 12,
      paddingHorizontal: 12,
      borderRadius: 14,
      fontSize: 12,
      fontWeight: 'bold',
      lineHeight: 28,
      color: '#FFFFFF',
      backgroundColor: '#9C5F24',
    },
    { isHomeStyle: { color: '#573300', backgroundColor: '#EDCD9F' } },
  ),
  CloseIcon: image({ width: 12, height: 12, marginLeft: 12 }),
}))
