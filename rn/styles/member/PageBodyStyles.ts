import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** The ground of a page whose parts have places of their own. */
export const PageBodyStyles = makeParts((tokens, isDark) => ({
  Main: view({ flex: 1, backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa' }),
}))
