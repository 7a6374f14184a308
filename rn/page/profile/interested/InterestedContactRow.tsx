/*
 * Shows one person with name, career and what the viewer shares with them, and offers to ask for
 * friendship. The same props feed useAskFriend, which knows whether a request was made, and
 * CommonFriends, which draws the shared line. First show, opening and asking are each tracked with
 * the person's id and the list they came from.
 */
import type { ReactNode } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { Button } from '@/components/button/Button'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { DistanceBadge } from '@/components/tag/DistanceBadge'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { useTapOnce } from '@/core/util/useTapOnce'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { CommonFriends, type Shared } from '@/page/profile/interested/CommonFriends'
import { type Asking, useAskFriend } from '@/page/profile/interested/useAskFriend'
import { showAddFriend } from '@/page/record/person/ContactCardData'

interface Props extends Asking, Shared {
  /**
   * Takes away the distance badge alone; the button still depends on the distance.
   */
  hideDist?: boolean
  /** As on the profile: without lines and badges, in the page's own type. */
  contactDetailNewStyle?: boolean
  /**
   * Stands below the row and above the divider, outside the part that opens the profile.
   */
  children?: ReactNode
}

/**
 * The second argument of a part holds styles laid over the first when the prop of that name is
 * set: with hasText, Person has 5 below instead of 10.
 */
const { Row, Person, Lines, Name, CareerLine, Career, Divider } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Person: touchable(
    { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 10, paddingBottom: 10 },
    { hasText: { paddingBottom: 5 } },
  ),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text(
    { fontSize: 15, lineHeight: 21, color: isDark ? tokens['common-primary'] : '#333' },
    { isNew: { fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] } },
  ),
  CareerLine: view({ flexDirection: 'row', alignItems: 'center' }),
  Career: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Divider: view({ height: 1, backgroundColor: isDark ? tokens['common-border'] : '#eee' }),
}))

/**
 * Kept outside the component, so that the style is the same object on each render.
 */
const mark = { width: 12, height: 13 }

/** Somebody whom the viewer may want to know. */
export function InterestedContactRow({ hideDist, contactDetailNewStyle: isNew = false, children, ...person }: Props) {
  // The rest still holds card and from, since the hook and CommonFriends need them as well.
  const { card, from } = person
  const { id: uid, dist, trackable_token } = card
  const { isApplied, ask } = useAskFriend(person)
  // The act ends the event's name: add_click gives profile_interest_contact_add_click.
  const track = (act: 'show' | 'click' | 'add_click') =>
    contact_detail_new_ping({ event_name: `profile_interest_contact_${act}`, uid2: uid, from })
  // The opened page gets contact_detail_interest when the list has no name, while the ping carries
  // from as it is.
  const open = () => {
    track('click')
    open_contact_detail({ uid, trackable_token, from: from || 'contact_detail_interest' })
  }
  // The button is disabled only once isApplied is set, which takes a broadcast. Until then
  // useTapOnce has to hold back a second tap.
  const add = useTapOnce(() => {
    track('add_click')
    ask()
  })
  // The button stands beside Person and not within it, so that asking does not open the profile
  // too. A distance of 3 gets no badge, nor does any row in the profile's style.
  return (
    <FirstShowView onFirstShow={() => track('show')}>
      <Row>
        <Person hasText={Boolean(card.text)} activeOpacity={0.6} pressThrottle={500} onPress={open}>
          <ContactAvatar contact={card} avatar_size="l" />
          <Lines>
            <Name isNew={isNew} numberOfLines={1}>
              {card.name}
            </Name>
            <CareerLine>
              <Career numberOfLines={1}>{[card.company, card.position].filter(Boolean).join(' ')}</Career>
              {getContactVImageByUser({ userInfo: card, componentParams: { style: mark } })}
            </CareerLine>
            <CommonFriends {...person} />
          </Lines>
        </Person>
        {showAddFriend(dist) ? (
          <Button type="button_s_exact_blue_round" disabled={isApplied} onClick={add}>
            {isApplied ? '已申请' : '+ 好友'}
          </Button>
        ) : null}
        {isNew || hideDist || dist === 3 ? null : <DistanceBadge dist={dist} />}
      </Row>
      {children}
      {isNew ? null : <Divider />}
    </FirstShowView>
  )
}
