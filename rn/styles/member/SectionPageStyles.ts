import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** A page in sections, each under its heading. */
export const SectionPageStyles = makeParts((tokens, isDark) => ({
  Main: view({ flex: 1 }),
  Title: text({
    marginTop: 12,
    marginBottom: 14,
    marginHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
}))
