import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A card of a fixed height with a small grey title. */
export const TitledCardStyles = makeParts(() => ({
  Card: view({ alignItems: 'center', height: 202 }),
  TitleRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    marginTop: 16,
    paddingLeft: 14,
    paddingRight: 16,
  }),
  Title: text({ flex: 1, fontSize: 12, lineHeight: 16, color: color.gray_600 }),
}))
