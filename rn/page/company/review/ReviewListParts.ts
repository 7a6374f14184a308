import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'

/** A list of cards about ratings, on grey ground. */
export const ReviewListParts = makeParts((tokens, isDark) => {
  const ground = { backgroundColor: tokens['bg-page'] }
  return {
    ListWrapper: scrollView({ flex: 1, paddingHorizontal: 12, paddingBottom: 12, ...ground }),
    /** In the place of the list. */
    EmptyWrapper: view({ flex: 1, justifyContent: 'center', ...ground }),
    /** In the place of one section. */
    ReviewCardEmptyWrapper: view({ paddingVertical: 24, ...ground }),
    Button: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      height: 36,
      paddingHorizontal: 20,
      borderRadius: 22,
      backgroundColor: isDark ? tokens['common-main'] : '#1963ff',
    }),
    Title: text({
      marginLeft: 16,
      fontSize: 13,
      lineHeight: 18,
      color: isDark ? tokens['common-secondary'] : '#6e727a',
    }),
    Card: view({ marginBottom: 12, padding: 16, borderRadius: 14, backgroundColor: tokens['bg-card'] }),
  }
})
