/*
 * Draws the badges as a wrapping row of pills, each with an icon and its words.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import type { InfluenceBadge } from '@/page/profile/achievement/useAnnualInfluenceBadges'

/**
 * The radius of 14 is half the height of 28, which makes the ends round.
 */
const { Row, Badge, Icon, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Badge: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Icon: netImage({ width: 16, height: 16 }),
  Words: text({ fontSize: 13, fontWeight: '600', color: tokens['common-link'] }),
}))

/**
 * The words serve as the key, so no two badges may have the same. An empty list gives null and
 * thus no gap in the column around it.
 */
export const InfluenceBadges = ({ badges }: { badges: readonly InfluenceBadge[] }) =>
  badges.length > 0 ? (
    <Row>
      {badges.map(({ icon_new, text }) => (
        <Badge key={text}>
          <Icon source={{ uri: icon_new }} />
          <Words>{text}</Words>
        </Badge>
      ))}
    </Row>
  ) : null
