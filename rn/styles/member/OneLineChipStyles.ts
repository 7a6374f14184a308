/*
 * Builds a one-line chip whose ground follows the theme and whose three texts share one base
 * style. When room runs short, UserText gives way, since it alone among the texts has flexShrink;
 * the others keep their width, so the arrow stays in view.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A grey chip of one line: who did something, what, and an arrow. */
export const OneLineChipStyles = makeParts((tokens, isDark) => {
  const CommonText = { fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] } as const
  return {
    Wrapper: view({ flexDirection: 'row', marginTop: 8 }),
    Main: view({
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: 4,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa',
    }),
    Icon: image({ width: 14, height: 14, marginRight: 4 }),
    CommonText: text(CommonText),
    UserText: text({ ...CommonText, flexShrink: 1 }),
    MoreText: text({ ...CommonText, marginLeft: 4 }),
    MoreIcon: image({ width: 10, height: 10, marginLeft: 2 }),
  }
})
