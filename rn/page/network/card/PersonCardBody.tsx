/*
 * Lays out one person in the newer look of the frame, whatever the app version, with a name part
 * that a caller may replace.
 */
import type { ReactNode } from 'react'
import { CardButton } from '@/page/network/card/CardButton'
import { CardFrame } from '@/page/network/card/CardFrame'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { CardAvatar } from '@/page/network/card/parts/CardAvatar'
import { CardIdentityLine } from '@/page/network/card/parts/CardIdentityLine'
import { CardLights } from '@/page/network/card/parts/CardLights'
import { CardShowcase } from '@/page/network/card/parts/CardShowcase'
import { CardTags } from '@/page/network/card/parts/CardTags'
import { NameAndBadges } from '@/page/network/card/parts/NameAndBadges'

/** Who somebody is, what speaks for them, and what can be done about them. All of it comes from the context. */
export function PersonCardBody({ name = <NameAndBadges /> }: { name?: ReactNode }) {
  // Only the tags and their styles are handed on as props. The other parts get none, so this body
  // relies on a CardProvider around it.
  const { card, tagItemStyle, tagItemTextStyle } = useContactCard()
  // Without a card not even the frame is drawn, which also makes reading new_tags below possible.
  return card ? (
    <CardFrame isNew avatar={<CardAvatar />} name={name} right={<CardButton />}>
      <CardIdentityLine />
      <CardLights />
      <CardShowcase />
      <CardTags tags={card.new_tags} itemStyle={tagItemStyle} textStyle={tagItemTextStyle} />
    </CardFrame>
  ) : null
}
