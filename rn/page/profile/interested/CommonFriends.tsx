import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

export interface Shared {
  card: ContactCardData
  /** Friends in common, and how many there are in all. */
  cmf?: readonly { avatar?: string }[]
  cmf_count?: number
}

const { Row, Face, Words } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Face: netImage(circle(25)),
  Words: text({ fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#7d7d7d' }),
}))

/** What brings the two together: friends, else the person's field. */
export function CommonFriends({ card, cmf = [], cmf_count = cmf.length }: Shared) {
  if (cmf.length === 0) {
    const field = [card.profession, card.major].filter(Boolean).join('｜')
    return field ? <Words numberOfLines={1}>{field}</Words> : null
  }
  return (
    <Row>
      {cmf.map(({ avatar }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pictures have nothing else, and stay in their order
        <Face key={place} source={{ uri: avatar }} />
      ))}
      <Words>{`${cmf_count}个共同好友`}</Words>
    </Row>
  )
}
