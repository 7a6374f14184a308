/*
 * Shows a person in the middle of the card: the avatar, on a background picture if there is one,
 * and below it the name, the description and the words. It keeps no state and leaves out empty
 * texts. A press anywhere in the box around the avatar, the picture included, goes to
 * onPressAvatar.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { boldStyle } from '@/components/scale/boldStyle'
import { TapBox } from '@/components/touch/TapBox'
import type { PersonBlock } from '@/page/record/feed/socialBlocks'

interface Props {
  person: PersonBlock
  onPressAvatar: () => void
}

/**
 * Background is taken out of the layout, so the avatar stays centred over it; its 160 by 120 must
 * match the box that hasBackground sets. UserInfo stretches to the full width, which Content's
 * centring would otherwise shrink to that of the texts.
 */
const { Content, AvatarWrap, Background, UserInfo, Name, Desc, Words } = makeParts(tokens => ({
  Content: view({ alignItems: 'center' }),
  AvatarWrap: part(
    TapBox,
    { alignItems: 'center', justifyContent: 'center' },
    { hasBackground: { width: 160, height: 120 } },
  ),
  Background: image({ position: 'absolute', width: 160, height: 120 }),
  UserInfo: view({ alignSelf: 'stretch', alignItems: 'center', marginTop: 10 }),
  Name: part(DrefLegacyText, {
    marginBottom: 4,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }),
  Desc: part(DrefLegacyText, { marginBottom: 6, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Words: part(DrefLegacyText, {
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
}))

/** A person before the picture of the day. */
export const PersonOnBackground = ({ person, onPressAvatar }: Props) => {
  const { card_bg, avatar, name, desc, text } = person
  // card_bg serves as both flag and address: if it is empty, the fixed size and the picture go
  // together, and the box shrinks to the avatar. Background comes before Avatar because later
  // siblings are painted on top.
  return (
    <Content>
      <AvatarWrap
        hasBackground={card_bg}
        activeOpacity={1}
        accessibilityLabel={plainRunText(name)}
        onPress={onPressAvatar}
      >
        {card_bg ? <Background source={{ uri: card_bg }} resizeMode="contain" /> : null}
        <Avatar uri={avatar} size="xl" shape="round" />
      </AvatarWrap>
      <UserInfo>
        {name ? <Name text={name} numberOfLines={1} /> : null}
        {desc ? <Desc text={desc} numberOfLines={1} /> : null}
        {text ? <Words text={text} /> : null}
      </UserInfo>
    </Content>
  )
}
