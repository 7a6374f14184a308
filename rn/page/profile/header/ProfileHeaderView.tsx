/*
 * Lays out the top of a profile from what it is given, without fetching anything, so samples and
 * the real page can share it. The coloured ground comes first, and the card follows with the
 * avatar pulled up over it. Below stand the name with its marks, the career, the title, the short
 * texts and whatever the caller puts in as children. Parts without content are left out, and
 * presses without a handler are disabled.
 */
import type { ReactNode, RefObject } from 'react'
import { View } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getCareer } from '@/core/member/getCareer'
import { Profile_MODULE_PADDING_HORIZENTAL } from '@/page/profile/frame/measures'
import { DegreeBadge } from '@/page/profile/header/DegreeBadge'
import { HeaderGround } from '@/page/profile/header/HeaderGround'
import {
  getContactDetailNewAvatarSize,
  getWrapperOverrideStyle,
  InfluenceAndVisitorNumWrapper,
  Wrapper,
  wrapperRoom,
} from '@/page/profile/header/headerParts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  /**
   * Gives the avatar, the name, the career and the badges. Its dist alone decides about the degree
   * badge.
   */
  card: ContactCardData
  /** Short texts, such as the years of work. */
  infos: readonly string[]
  skinName?: string
  /** What the member calls himself. */
  title?: ReactNode
  /** Beside the avatar. */
  beside?: ReactNode
  /**
   * Sits on a plain view inside the touchable. That view is not collapsable, so a native view
   * exists for the ref to point to.
   */
  avatarRef?: RefObject<View | null>
  onPressAvatar?: () => void
  /** Where somebody who is not verified is invited to be. */
  invitesMark?: boolean
  /**
   * Serves both the mark and the invitation. Without it they are still shown but cannot be
   * pressed.
   */
  onPressMark?: () => void
  children?: ReactNode
}

/**
 * The avatar has a ring of 3 in the colour of the card, which sets it off from the ground. The
 * left margin of -3 takes the ring back out, so that the picture itself lines up with the texts
 * below. The name may shrink, which leaves room for the marks beside it.
 */
const { Card, Top, Photo, Line, Name, Mark, Invitation, Career, Infos } = makeParts(tokens => ({
  // In line with the modules below: the wrapper has some room of its own.
  Card: view({ paddingHorizontal: Profile_MODULE_PADDING_HORIZENTAL - wrapperRoom, paddingBottom: 16 }),
  Top: view({ flexDirection: 'row', marginTop: -30, alignItems: 'flex-end' }),
  Photo: touchable({ padding: 3, borderRadius: 60, backgroundColor: tokens['bg-card'], marginLeft: -3 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', marginTop: 8, gap: 4 }),
  Name: text({ flexShrink: 1, fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: tokens['common-primary'] }),
  Mark: touchable({}),
  Invitation: text({
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Career: text({ marginTop: 4, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
  Infos: text({ marginTop: 8, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** The top of a profile: who it is, and what he does. */
export function ProfileHeaderView({ card, infos, skinName, title, beside, children, ...avatar }: Props) {
  // The rest holds the four props that concern the avatar and the mark.
  const { avatarRef, onPressAvatar, invitesMark, onPressMark } = avatar
  const career = getCareer(card, '', ' · ')
  // A mark the member already has wins; the invitation only fills its place when there is none. If
  // both are missing, no touchable is rendered, so no empty spot reacts to a press.
  const mark =
    getContactVImageByUser({ userInfo: card, componentParams: { noMargin: true } }) ??
    (invitesMark ? <Invitation>去认证</Invitation> : null)
  // Empty texts would leave stray dots: 工作12年, an empty one and 本科 become 工作12年 · 本科.
  const texts = infos.filter(Boolean)
  // A dist of 0 is as good as none here, so the badge for oneself does not appear in this header,
  // though DegreeBadge has a picture for it.
  return (
    <>
      <HeaderGround skinName={skinName} />
      <Wrapper style={getWrapperOverrideStyle()}>
        <Card>
          <Top>
            <Photo accessibilityLabel="头像" pressThrottle={500} disabled={!onPressAvatar} onPress={onPressAvatar}>
              <View ref={avatarRef} collapsable={false}>
                <ContactAvatar contact={card} avatar_size={getContactDetailNewAvatarSize()} hideMemberIcon />
              </View>
            </Photo>
            <InfluenceAndVisitorNumWrapper>{beside}</InfluenceAndVisitorNumWrapper>
          </Top>
          <Line>
            <Name numberOfLines={2}>{card.name}</Name>
            {mark ? (
              <Mark hitSlop={10} pressThrottle={500} disabled={!onPressMark} onPress={onPressMark}>
                {mark}
              </Mark>
            ) : null}
            <HigVipNameAfterIcon card={card} />
            {card.dist ? <DegreeBadge dist={card.dist} /> : null}
          </Line>
          {career ? <Career numberOfLines={2}>{career}</Career> : null}
          {title}
          {texts.length > 0 ? <Infos>{texts.join(' · ')}</Infos> : null}
          {children}
        </Card>
      </Wrapper>
    </>
  )
}
