/*
 * Draws the card at the head of a marketing home: logo, name, recommendation and follow button. It
 * takes no props; everything comes from MarketingContext, which the page fills, and a press on the
 * button goes back through the same context. Being memoised without props, it renders again when
 * the context value changes, not whenever its parent does.
 */
import { memo, use } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { FollowToggleButton } from '@/components/button/FollowToggleButton'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { getResourceUri } from '@/core/share/getResourceUri'
import { MarketingContext } from '@/page/content/feed/pages/sale/MarketingContext'
import badge from '@/resource/kit/badge/goodRecommendation.png'

const { Card, Logo, Lines, Name, Words, Follow } = makeParts(tokens => ({
  // It lies over the lower edge of what stands above.
  Card: view({
    flexDirection: 'row',
    gap: 12,
    marginTop: -scaleSize(56),
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Logo: part(Avatar, { alignSelf: 'flex-start' }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Follow: view({ alignSelf: 'center' }),
}))

const atRight = { width: 16, height: 16 }

/** Whose marketing home it is. */
export const MarketingHomeBaseCard = memo(function MarketingHomeBaseCard() {
  // The context's own default holds no baseInfo and no followSatus, so outside a provider the card
  // shows a blank name and counts as not followed, and a press changes nothing.
  const { baseInfo = {}, followSatus = 0, updateConcernStatus } = use(MarketingContext)
  const { logo, market_name, recommend } = baseInfo
  return (
    <Card>
      <Logo uri={logo} size="m" resizeMode="stretch" iconUri={getResourceUri({ url: badge })} iconStyle={atRight} />
      <Lines>
        <Name numberOfLines={1}>{market_name}</Name>
        {recommend ? <Words numberOfLines={2}>{recommend}</Words> : null}
      </Lines>
      <Follow>
        <FollowToggleButton concernStatus={followSatus} updateConcernStatus={updateConcernStatus} />
      </Follow>
    </Card>
  )
})
