import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { entryTag } from '@/styles/alumni/entryTag'

/** Also as a text with its unit, as `vw` gives it. Without a number it stays as it is. */
const width = (width: number | string) => {
  const points = Number.parseFloat(String(width))
  return Number.isNaN(points) ? {} : { width: points }
}

/** A white card of entries: a logo, and beside it a name over a subtitle. */
export const LogoEntryCardStyles = makeParts(() => ({
  Con: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: 16,
    columnGap: 12,
    rowGap: 16,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  Item: view({ flexDirection: 'row', alignItems: 'center', width: 160, borderRadius: 8 }, { width }),
  ItemContainer: view({ borderRadius: 8 }),
  Logo: image({ width: 34, height: 34, marginRight: 8 }),
  TextCon: view({ position: 'relative' }),
  Name: text({ fontSize: 14, lineHeight: 20, color: color.gray_900 }),
  SubTitle: text({ width: 100, fontSize: 12, lineHeight: 17, color: color.gray_600 }, { width }),
  Tag: entryTag(),
}))
