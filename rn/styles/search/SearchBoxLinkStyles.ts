import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { TapSearchBoxStyles } from '@/styles/search/TapSearchBoxStyles'

/** The way to a search over the content of a page. */
export const SearchBoxLinkStyles = makeParts(() => ({
  SearchBoxLink: part(TapSearchBoxStyles.BoxView, { marginTop: 8, marginHorizontal: 16, marginBottom: 4 }),
}))
