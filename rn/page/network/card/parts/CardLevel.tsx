/*
 * Hands the level and status of the context's card to the gated icon. Outside of a card all three
 * values are undefined, and the icon is still rendered.
 */
import type { ImageStyle, StyleProp } from 'react-native'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { GatedMemberLevelIcon } from '@/styles/fragment/GatedMemberLevelIcon'

/** The level of the card's person, while it counts. */
export function CardLevel({ fr, style }: { fr: string; style?: StyleProp<ImageStyle> }) {
  const { ktid, vip_level: level, vip_status: status } = useContactCard().card ?? {}
  return <GatedMemberLevelIcon u2={ktid} fr={fr} vipInfo={{ level, status }} style={style} />
}
