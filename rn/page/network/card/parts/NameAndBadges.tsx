/*
 * Puts the name and the badges side by side; both get no props from here.
 */
import { CardBadgeRow } from '@/page/network/card/parts/CardBadgeRow'
import { CardName } from '@/page/network/card/parts/CardName'
import { nameRowParts } from '@/page/network/card/parts/nameRowParts'

export const NameAndBadges = () => (
  <nameRowParts.NameRow>
    <CardName />
    <CardBadgeRow />
  </nameRowParts.NameRow>
)
