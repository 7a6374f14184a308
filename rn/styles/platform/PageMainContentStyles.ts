import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** The body of a page: grey, and white where its content stands. */
export const PageMainContentStyles = makeParts(() => ({
  Main: view({ flex: 1, backgroundColor: color.gray_100 }),
  Content: view({ flex: 1, backgroundColor: color.gray_000 }),
}))
