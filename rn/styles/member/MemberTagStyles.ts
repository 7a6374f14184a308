/*
 * Builds two kinds of small tag, one with a border and one with a filled ground, from one shared
 * base, so that spacing and words stay alike.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Small grey tags in a row: outlined, or on a ground. */
export const MemberTagStyles = makeParts((tokens, isDark) => {
  const tag = {
    alignSelf: 'flex-start',
    marginRight: 4,
    marginBottom: 5,
    paddingHorizontal: 4,
    borderRadius: 2,
  } as const
  const words = { fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }
  // Takes the margin as a string and keeps its leading number: '8px' gives 8.
  const room = { m_bottom: (marginBottom: string) => ({ marginBottom: Number.parseFloat(marginBottom) }) }
  return {
    SolidTag: view({ ...tag, borderWidth: 1, borderColor: isDark ? tokens['common-border'] : '#d1d3de' }, room),
    SolidTagText: text(words),
    FilledTag: view({ ...tag, padding: 1, backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa' }, room),
    FilledTagText: text(words),
  }
})
