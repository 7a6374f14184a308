/*
 * Shows a radar item as a contact card with a link to the person's jobs below it. The item is
 * first made into a person, and both the card's context and `Hire` work from that person.
 * `HotHiringTagCard` decides what a tap on the card does and gives it to the context. `Hire` has
 * to be drawn inside that context, because it falls back on the card's own tap when it has no
 * better place to go.
 */
import { useMemo } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openRNPage, openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { CardButton } from '@/page/network/card/CardButton'
import { CardFrame } from '@/page/network/card/CardFrame'
import { ContactCardContextProvider } from '@/page/network/card/context/CardContext'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { CardAvatar } from '@/page/network/card/parts/CardAvatar'
import { CardIdentityLine } from '@/page/network/card/parts/CardIdentityLine'
import { CardLights } from '@/page/network/card/parts/CardLights'
import { NameAndBadges } from '@/page/network/card/parts/NameAndBadges'
import { hotHiringPerson } from '@/page/network/radar/hotHiringPerson'
import { getNestCardKind, type RadarItem } from '@/page/network/radar/RadarItem'
import { isSeniorHotHiringTab } from '@/page/network/radar/radarTabKinds'

/**
 * `card` is left out because it is made from `item`.
 */
interface Props extends Omit<CardProps, 'card'> {
  item: RadarItem
  /** The kind of the tag under which the person stands. */
  from_tag_type?: string
  recall?: string
  hire?: string
  /** A tap does what it does on any card: it unlocks the person first, and is recorded. */
  usesItemAction?: boolean
}

const { HireArea, HireText } = makeParts(tokens => ({
  HireArea: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  HireText: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
}))

/**
 * Used only when the person brings no `hire_text`. The keys are the kinds that `getNestCardKind`
 * tells apart.
 */
const hireTexts = { referral: '可以内推，看看职位', hiring: '正在招人，看看职位' }

/** Somebody who hires or refers, with the way to the jobs. */
export function HotHiringTagCard({ item, ...row }: Props) {
  // Kept while `item` is the same, so a redraw of the row does not hand the context a new person.
  const person = useMemo(() => hotHiringPerson(item), [item])
  const { usesItemAction, from, index: position, from_tag_type } = row
  const { id: uid, trackable_token, avatar, name, company } = person

  const openProfile = () => {
    // Without an id there is no profile to open, and the tap does nothing.
    if (!uid) return
    // `position` here is the row's place in the list; the one in `uinfo` is the person's own.
    const query = { from, position, from_tag_type, trackable_token }
    const uinfo = { avatar, name, company, position: person.position }
    open_contact_detail({ uid, trackable_token, query, uinfo })
  }
  return (
    <ContactCardContextProvider {...row} card={person} onItemPress={usesItemAction ? row.onItemPress : openProfile}>
      <CardFrame isNew avatar={<CardAvatar />} name={<NameAndBadges />} right={<CardButton />}>
        <CardIdentityLine />
        <CardLights />
        <Hire {...row} item={person} />
      </CardFrame>
    </ContactCardContextProvider>
  )
}

function Hire({ item, from, from_tag_type, recall, hire }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { _action } = useContactCard()
  // This `item` is the person made above, not the raw item: it is passed after `...row`.
  const { id: uid2, hire_url, hire_on_profile, hire_text } = item
  const { u: uid } = page.auth_info

  const open = () => {
    const isSenior = isSeniorHotHiringTab({ type: from_tag_type })
    // `hire` is reported for the senior tab only; elsewhere `false` is spread, which adds no
    // field.
    ping('network_tag_list.trend.hire.click', { from, from_tag_type, recall, ...(isSenior && { hire }) })
    // The order decides: a link of its own wins over everything. Next comes the card's tap, if the
    // jobs stand on the profile or either id is missing. The list of jobs needs both ids, so it
    // comes last.
    if (hire_url) openSchemaThrottle(page, hire_url)
    else if (hire_on_profile || !uid || !uid2) _action?.onItemPress()
    else openRNPage(page, 'ProfileJobShowCaseList', { uid, uid2 })
  }
  return (
    <HireArea accessibilityRole="link" activeOpacity={0.7} pressThrottle={500} onPress={open}>
      <HireText numberOfLines={1}>{hire_text || hireTexts[getNestCardKind(item)]}</HireText>
      <IconPicture kind="right" size={10} color={tokens['common-blue']} />
    </HireArea>
  )
}
