/*
 * Draws key persons as small cards in a row that scrolls sideways; a tap opens the person. It
 * fetches nothing and offers no unlock: whoever is hidden stays so until the parent passes other
 * cards.
 */
import { ScrollView } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { HiddenFace } from '@/page/network/card/parts/HiddenFace'
import { HiddenName } from '@/page/network/card/parts/HiddenName'
import { isLocked, type KPUserCard, keyOfKeyPerson } from '@/page/network/keyPerson/KPUserCard'
import { openKeyPerson } from '@/page/network/keyPerson/keyPersonSteps'

/**
 * The width is fixed, and 108 less 8 on either side leaves 92 for the words; longer ones are cut
 * to one line.
 */
const { Person, Name, Job } = makeParts(tokens => ({
  Person: touchable({
    alignItems: 'center',
    width: 108,
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Name: text({ marginTop: 8, fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] }),
  Job: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))
const row = { gap: 8, paddingTop: 12, paddingHorizontal: 12 }

/** A few key persons, side by side. */
export const KeyPersonRow = ({ cards }: { cards: readonly KPUserCard[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
    {cards.map((card, index) => {
      // Only the index goes along when a person is opened, as the row knows neither a chosen
      // company nor a position.
      const { name, avatar, company, position } = card
      // The same rule as for the blur in KeyPersonCard: a lock alone does not hide anyone.
      const isHidden = isLocked(card) && Boolean(card.blur_name)
      // The hidden name is 28 high, which equals the margin of 8 and the line of 20 of a plain
      // Name, so the jobs below line up across the cards.
      return (
        <Person
          key={keyOfKeyPerson(card)}
          accessibilityRole="link"
          activeOpacity={0.8}
          pressThrottle={500}
          onPress={() => openKeyPerson(card, { index })}
        >
          {isHidden ? <HiddenFace uri={avatar} width={48} /> : <ContactAvatar contact={card} avatar_size="l" />}
          {isHidden ? <HiddenName name={name} height={28} /> : <Name numberOfLines={1}>{name}</Name>}
          <Job numberOfLines={1}>{company}</Job>
          <Job numberOfLines={1}>{position}</Job>
        </Person>
      )
    })}
  </ScrollView>
)
