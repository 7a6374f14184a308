import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

/** The head of a special offer: its name, and a red line of words. */
export const PinkStripStyles = makeParts((tokens, isDark) => ({
  Main: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: isDark ? '#3A2227' : '#FFE9EC',
  }),
  TitleWrap: view({ flexDirection: 'row', alignItems: 'center' }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: tokens['common-primary'] }),
  TitleImg: netImage({ width: 18, height: 18, marginRight: 6 }),
  LineWrap: view({ flexDirection: 'row', alignItems: 'center' }),
  Line: view({ width: 2, height: 12, marginRight: 6, backgroundColor: tokens['common-red'] }),
  LineText: text({ fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: tokens['common-red'] }),
}))
