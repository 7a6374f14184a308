/*
 * Holds the looks of a card that shows people in pages, with a note line above, dots and a follow
 * button. Sizes are given directly and not passed through `scaleSize`. `Page` is 240 high, which
 * is three `PersonRow` of 80, so a change to one height calls for a look at the other. `Dot` has
 * an `active` variant that replaces its colour alone.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

/**
 * `as const` keeps the values as literals. As plain strings they would be too wide for the style
 * types once spread into the parts below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/** A card with pages of people to follow, turned sideways. */
export const PeopleSwiperCardStyles = makeParts(tokens => ({
  Card: view({ backgroundColor: tokens['bg-card'] }),
  NoteLine: view({ flexDirection: 'row', alignItems: 'center', height: 41, paddingHorizontal: 16 }),
  NoteText: text({ fontSize: 14, color: tokens['common-secondary'] }),
  Page: view({ height: 240 }),
  PersonRow: touchable({ flexDirection: 'row', alignItems: 'center', height: 80, paddingHorizontal: 16 }),
  Avatar: image(circle(56)),
  Name: text({ flex: 1, marginHorizontal: 12, fontSize: 16, color: tokens['common-primary'] }),
  Divider: view({ height: 0.5, backgroundColor: tokens['common-border'] }),
  Footer: view({ ...centred, height: 44 }),
  MoreRow: touchable({ ...centred, flexDirection: 'row', height: 33 }),
  MoreText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Dot: view(
    { ...circle(5), marginHorizontal: 3, backgroundColor: tokens['common-disabled'] },
    { active: { backgroundColor: tokens['common-secondary'] } },
  ),
  FollowButton: touchable({
    ...centred,
    width: 52,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  FollowText: text({ fontSize: 12, fontWeight: 'bold', color: tokens['common-text-white'] }),
}))
