/*
 * Lays out the name line of a person inside an aggregate card: the name first, then the level, the
 * shared tag and the activity mark. It takes no props and reads the person and the activity look
 * from the card context, so it has to be rendered beneath a CardProvider.
 */
import { noop } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useCardConfig, useCardData } from '@/page/network/card/context/CardContext'
import { ActiveTimeMark } from '@/page/network/card/parts/ActiveTimeMark'
import { CardLevel } from '@/page/network/card/parts/CardLevel'
import { CardName } from '@/page/network/card/parts/CardName'
import { NameBadges } from '@/page/network/card/parts/NameBadges'
import { nameRowParts } from '@/page/network/card/parts/nameRowParts'

/**
 * Level has no look of its own. It is a touchable so that it takes the press itself, which would
 * otherwise reach the touchable row around it.
 */
const { SameTagText, Level } = makeParts(tokens => ({
  SameTagText: text({
    marginLeft: 4,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Level: touchable({}),
}))

const afterName = { marginLeft: 4 }

/** The name in a card of several people, and what both sides share. */
export function AggregateCardNameRow() {
  // With no card in the context the empty record makes each check below fail, so neither level nor
  // tag is drawn.
  const { card = {} } = useCardData()
  const { activeStyle } = useCardConfig()
  return (
    <nameRowParts.NameRow hasBadge={card.mem_st === 1}>
      <CardName />
      <NameBadges>
        {card.vip_status === 1 ? (
          // A tap on it is none on the card.
          <Level accessibilityRole="none" activeOpacity={1} onPress={noop}>
            <CardLevel fr="aggregate_contact_card" style={afterName} />
          </Level>
        ) : null}
        {card.same_tag ? <SameTagText numberOfLines={1}>{card.same_tag}</SameTagText> : null}
        <ActiveTimeMark activeStyle={activeStyle} />
      </NameBadges>
    </nameRowParts.NameRow>
  )
}
