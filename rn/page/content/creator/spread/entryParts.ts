import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Of the rows above a creator's own content. */
export const { EntryRow, EntryWords, EntryTitle, EntryLine, EntryTag } = makeParts((tokens, isDark) => ({
  EntryRow: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  EntryWords: view({ flex: 1 }),
  EntryTitle: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  EntryLine: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  EntryTag: text({
    overflow: 'hidden',
    marginRight: 8,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 18,
    color: isDark ? tokens['common-blue'] : '#6A9BFF',
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#6A9BFF1A',
  }),
}))
