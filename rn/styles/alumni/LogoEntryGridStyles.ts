import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { entryTag } from '@/styles/alumni/entryTag'

/** A white card of entries, each a logo above its name. */
export const LogoEntryGridStyles = makeParts(() => ({
  Con: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingTop: 14,
    paddingBottom: 16,
    rowGap: 16,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  Item: view({ alignItems: 'center', width: 82 }),
  LogoCon: view({ position: 'relative' }),
  Logo: image({ width: 30, height: 30 }),
  Name: text({ marginTop: 6, fontSize: 14, lineHeight: 20, color: color.gray_900 }),
  Tag: entryTag(),
}))
