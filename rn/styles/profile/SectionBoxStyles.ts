/*
 * Builds a padded card with a heading row, where a long title shrinks and the gap of 12 keeps it
 * off the link. The title's weight comes from boldStyle, while the other texts leave theirs unset.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { boldStyle } from '@/components/scale/boldStyle'
import { color } from '@/components/theme/palette'
import { isIOS } from '@/core/device/isIOS'

/**
 * Re-exported uncalled, so whoever imports it with the styles gets the function and not its
 * answer.
 */
export { isIOS }

/** A white section with its title and a link to more of it. */
export const SectionBoxStyles = makeParts(() => ({
  Main: view({ marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: color.gray_000 }),
  TitleLine: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 8,
    gap: 12,
  }),
  TitleText: text({ flexShrink: 1, fontSize: 14, lineHeight: 22, fontWeight: boldStyle('500'), color: color.gray_900 }),
  MoreBtn: touchable({ flexDirection: 'row', alignItems: 'center' }),
  MoreText: text({ fontSize: 12, lineHeight: 16, color: color.gray_600 }),
  MoreImage: image({ width: 12, height: 12, marginLeft: 2 }),
}))
