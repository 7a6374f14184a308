import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** What stands at the right edge, from top to bottom. */
export const RightColumnStyles = makeParts(() => ({
  Main: view({ alignItems: 'flex-end', justifyContent: 'space-between' }),
  Top: view({ flexDirection: 'row', alignItems: 'center' }),
  Bottom: view({ alignItems: 'flex-end' }),
}))
