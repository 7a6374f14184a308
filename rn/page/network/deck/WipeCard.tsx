/*
 * Hides a person under a cover that a finger wipes away. `WipeCover` reports once that enough is
 * gone, and the foot then swaps the count of cards left for a button that asks the owner for the
 * next one. The person's details and the button to add them lie beneath the cover from the start.
 */
import { useState } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AddFriendButton } from '@/page/network/AddFriendButton'
import { WipeCover } from '@/page/network/deck/WipeCover'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  person: ContactCardData
  /** How many cards are left, this one among them. */
  remain?: number
  onNext: () => void
}

/**
 * The frame and the cover both take this size. They must agree, or the cover would not fit the
 * card that it hides.
 */
const width = 240
const height = 300

/**
 * `Foot` has a fixed height, so the card does not move when the button replaces the line of text.
 */
const { Frame, Who, Name, Career, Foot, Left } = makeParts(tokens => ({
  Frame: view({ width, height, borderRadius: 16, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Who: touchable({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 16 }),
  Name: text({ marginTop: 8, fontSize: 18, lineHeight: 26, fontWeight: '600', color: tokens['common-primary'] }),
  Career: text({ fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-secondary'] }),
  Foot: view({ alignItems: 'center', justifyContent: 'center', height: 44, marginTop: 16 }),
  Left: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * A radius of half the height gives fully round ends.
 */
const addButton = {
  alignSelf: 'center',
  height: 32,
  marginBottom: 24,
  paddingHorizontal: 20,
  borderRadius: 16,
} as const

/** A covered card. Whoever wipes it finds a person. */
export function WipeCard({ person, remain = 1, onNext }: Props) {
  // Nothing here sets this back to false, and the cover keeps its own state too. The next person
  // therefore needs a fresh mount, for instance through a new key.
  const [isWiped, setWiped] = useState(false)
  const { id, name, avatar, company, position, trackable_token } = person
  // Without an id there is no page to open, and the tap does nothing.
  const open = useTapOnce(() => id && open_contact_detail({ uid: id, trackable_token, uinfo: person }))
  return (
    <>
      <Frame>
        <WipeCover width={width} height={height} onWiped={() => setWiped(true)}>
          <Who activeOpacity={0.7} onPress={open}>
            <Avatar shape="round" size={96} uri={avatar} />
            <Name numberOfLines={1}>{name}</Name>
            <Career numberOfLines={2}>{[company, position].filter(Boolean).join(' · ')}</Career>
          </Who>
          <AddFriendButton contact={person} from="card_wipe" style={addButton} />
        </WipeCover>
      </Frame>
      <Foot>
        {isWiped ? (
          <Button type="button_m_exact_blue_round" onClick={onNext}>
            再擦一张
          </Button>
        ) : (
          <Left>{`今天还能擦 ${remain} 张`}</Left>
        )}
      </Foot>
    </>
  )
}
