import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A search page with bodies that take turns. Each stays as it is while another one is shown. */
export const SearchPageBodyStyles = makeParts(tokens => ({
  /** `inset` is the room above the bar. */
  Main: view({ flex: 1, backgroundColor: tokens['bg-page'] }, { inset: (paddingTop: number) => ({ paddingTop }) }),
  Content: view({ flex: 1 }),
  ContentBody: view({ display: 'none', flex: 1, width: '100%', marginTop: 12 }, { show: { display: 'flex' } }),
}))
