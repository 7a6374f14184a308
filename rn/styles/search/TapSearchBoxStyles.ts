import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

/** What looks like a search field, and leads to one. */
export const TapSearchBoxStyles = makeParts(tokens => ({
  BoxView: touchable({
    position: 'relative',
    height: 36,
    paddingRight: 16,
    paddingLeft: 36,
    borderRadius: 18,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: image({ position: 'absolute', top: 10, left: 12, width: 16, height: 16 }),
  SearchInput: {
    ...text({ fontSize: 14, lineHeight: 36, color: tokens['common-tertiary'] }),
    props: { numberOfLines: 1 },
  },
}))
