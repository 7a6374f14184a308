/*
 * Draws the tile for a person's years at a company: a large avatar with the company's icon at its
 * corner, a line of text and the company's name. Icon, text and name are each left out when their
 * field is empty. Where a press leads is up to the parent, through one callback for the avatar and
 * one that the icon and the name share.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { PersonBlock } from '@/page/record/feed/socialBlocks'

interface Props {
  person: PersonBlock
  onPressAvatar: () => void
  onPressCompany: () => void
}

/**
 * The picture is stretched over the whole tile, and overflow: hidden cuts it to the rounded
 * corners. The badge is placed against the avatar's touchable and sticks out of it by 12 to the
 * right and 3 below.
 */
const {
  AnniversaryContent,
  AnniversaryBg,
  AnniversaryAvatarWrap,
  CompanyBadge,
  CompanyIcon,
  AnniversaryTitleWrap,
  Title,
  CompanyLink,
  CompanyName,
} = makeParts((tokens, isDark) => ({
  AnniversaryContent: view({
    alignItems: 'center',
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: tokens['tag-gray-bg'],
  }),
  AnniversaryBg: image({ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 }),
  AnniversaryAvatarWrap: touchable({}),
  CompanyBadge: touchable({ position: 'absolute', right: -12, bottom: -3 }),
  CompanyIcon: image({
    width: 26,
    height: 26,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: tokens['bg-card'],
    backgroundColor: tokens['bg-card'],
  }),
  AnniversaryTitleWrap: view({ alignSelf: 'stretch', marginTop: 14 }),
  Title: part(
    DrefLegacyText,
    {
      textAlign: 'center',
      fontSize: 16,
      lineHeight: 22,
      fontWeight: '500',
      color: tokens['common-primary'],
    },
    // The pictures are made for dark letters.
    { isOnPicture: { color: '#15161F' } },
  ),
  CompanyLink: touchable({ alignSelf: 'stretch', marginTop: 6 }),
  CompanyName: part(
    DrefLegacyText,
    { textAlign: 'center', fontSize: 13, lineHeight: 18, color: isDark ? tokens['common-link'] : '#1641B9' },
    { isOnPicture: { color: '#1641B9' } },
  ),
}))

/** A person's years at a company. */
export const Anniversary = ({ person, onPressAvatar, onPressCompany }: Props) => {
  const { card_bg, avatar, name, text, company_icon, company_name } = person
  // The same test decides on the picture and on the dark letters, so an empty card_bg gives
  // neither.
  const isOnPicture = Boolean(card_bg)
  // The picture comes first so that the rest is painted over it. The badge lies inside the
  // avatar's touchable and, as the inner one, takes the presses on itself; while it is there, the
  // outer one gives up the role of a button.
  return (
    <AnniversaryContent>
      {card_bg ? <AnniversaryBg source={{ uri: card_bg }} resizeMode="cover" /> : null}
      <AnniversaryAvatarWrap
        activeOpacity={0.8}
        accessibilityRole={company_icon ? 'none' : 'button'}
        accessibilityLabel={plainRunText(name)}
        onPress={onPressAvatar}
      >
        <Avatar uri={avatar} size="xxl" shape="round" />
        {company_icon ? (
          <CompanyBadge accessibilityLabel={plainRunText(company_name)} onPress={onPressCompany}>
            <CompanyIcon source={{ uri: company_icon }} />
          </CompanyBadge>
        ) : null}
      </AnniversaryAvatarWrap>
      {text ? (
        <AnniversaryTitleWrap>
          <Title text={text} numberOfLines={1} ellipsizeMode="middle" isOnPicture={isOnPicture} />
        </AnniversaryTitleWrap>
      ) : null}
      {company_name ? (
        <CompanyLink activeOpacity={0.8} accessibilityRole="link" onPress={onPressCompany}>
          <CompanyName text={company_name} numberOfLines={1} ellipsizeMode="middle" isOnPicture={isOnPicture} />
        </CompanyLink>
      ) : null}
    </AnniversaryContent>
  )
}
