import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

const section = { width: '100%', paddingHorizontal: 16 } as const

/** A page that sells memberships, in sections from the member's own card to what the membership brings. */
export const MemberPayV2Styles = makeParts((tokens, isDark) => ({
  Page: view({ flex: 1, backgroundColor: isDark ? tokens['bg-page'] : '#fff' }),
  /** A band behind the upper sections. */
  Hero: view({
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: scaleSize(640),
  }),
  Section: view(section),
  TopSection: view({ ...section, paddingTop: 16, paddingBottom: 20 }),
  PaySectionWrap: view({ ...section, paddingBottom: 20 }),
  BottomSection: view({ ...section, gap: 12, paddingBottom: 24 }),
  /** Stands in for a card that is on its way. */
  PlaceholderCard: view({
    minHeight: scaleSize(112),
    borderRadius: 8,
    backgroundColor: isDark ? tokens['bg-card'] : '#f4f5fa',
  }),
}))
