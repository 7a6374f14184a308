/*
 * Lays out one person as a row: a pressable avatar at the left, and beside it the name with its
 * addition above a line of description. It keeps no state; everything comes through the props, and
 * a press on the avatar goes to the caller's handler. Texts that are missing or empty are left out
 * one by one, while the avatar box is drawn in any case.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import type { MemberState } from '@/components/member/MemberState'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { boldStyle } from '@/components/scale/boldStyle'
import { TapBox } from '@/components/touch/TapBox'
import {
  FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6,
  FRIEND_FEED_CARD_AVATAR_SIZE_V6,
} from '@/page/content/feed/cards/social/friendFeed'

interface Props {
  /** All texts may hold marks. */
  contact: { avatar?: string; name?: string; name_sub_str?: string; desc?: string; vip?: MemberState }
  onPressAvatar?: () => void
}

/**
 * Name may shrink, while NameSub is held to 60% of the row. With a long name beside a long
 * addition, the name is therefore cut in the middle and the addition still shows.
 */
const { UserInfoV2, AvatarWrapV2, NameAndCompanyWrap, NameRow, Name, NameSub, Desc } = makeParts(tokens => ({
  UserInfoV2: view({ flexDirection: 'row', alignItems: 'center' }),
  AvatarWrapV2: part(TapBox, { marginRight: FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6 }),
  NameAndCompanyWrap: view({ flex: 1, gap: 2 }),
  NameRow: view({ flexDirection: 'row', alignItems: 'flex-end' }),
  Name: part(DrefLegacyText, {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }),
  NameSub: part(DrefLegacyText, {
    maxWidth: '60%',
    marginLeft: 4,
    marginBottom: 1,
    fontSize: 12,
    lineHeight: 17,
    color: tokens['common-secondary'],
  }),
  Desc: part(DrefLegacyText, { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** The person whom a card tells of. */
export const ContactLine = ({ contact, onPressAvatar }: Props) => {
  // The avatar is spread in after vip, so the contact's own avatar wins over one that vip might
  // hold. A missing vip spreads to nothing.
  const { avatar, name, name_sub_str, desc, vip } = contact
  return (
    <UserInfoV2>
      <AvatarWrapV2 activeOpacity={1} accessibilityLabel={plainRunText(name)} onPress={onPressAvatar}>
        <ContactAvatar contact={{ ...vip, avatar }} avatar_size={FRIEND_FEED_CARD_AVATAR_SIZE_V6} />
      </AvatarWrapV2>
      <NameAndCompanyWrap>
        <NameRow>
          {name ? <Name text={name} numberOfLines={1} ellipsizeMode="middle" /> : null}
          {name_sub_str ? <NameSub text={name_sub_str} numberOfLines={1} ellipsizeMode="middle" /> : null}
        </NameRow>
        {desc ? <Desc text={desc} numberOfLines={1} ellipsizeMode="middle" /> : null}
      </NameAndCompanyWrap>
    </UserInfoV2>
  )
}
