import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** The content of a card that stands in a hot list, beside its place there. */
export const TopTenContentStyles = makeParts(() => ({
  Container: view({}),
  StyleContent: view({ position: 'relative', paddingHorizontal: 16 }, { showTopTen: { paddingLeft: 0 } }),
}))
