import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'

/** A tag whose ground lies behind it as a view of its own. */
export const PlainTagParts = makeParts(() => ({
  TagContainer: touchable({ flexDirection: 'row', alignItems: 'center', height: 28 }),
  TagBackground: view({
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderRadius: 14,
    backgroundColor: '#a6abb7',
    opacity: 0.15,
  }),
  TagTextWrapper: view({ marginTop: 2, paddingHorizontal: 12 }),
}))
