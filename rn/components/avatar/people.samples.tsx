/*
 * Lists sample states of the components that show one person's avatar, with its badges, headwear
 * and lock marks. Each entry pairs a component's name with labelled elements, and `alsoCalled`
 * adds the names of others that the entry covers. The same few people recur throughout, so that
 * the components can be compared on equal data.
 */
import AvatarDecorator from '@/components/avatar/AvatarDecorator'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { DecoratedAvatar } from '@/components/avatar/DecoratedAvatar'
import { HeaderAvatar } from '@/components/avatar/HeaderAvatar'
import { MemberBadgeAvatar } from '@/components/avatar/MemberBadgeAvatar'
import { OriginLockBadgeAvatar, OriginLockBadgeCorner } from '@/components/avatar/originLockBadge'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { PressableMemberAvatar } from '@/components/avatar/PressableMemberAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { hat, people, wreath } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'

/**
 * The lock badges are placed absolutely, so `Card` gives them a box of fixed size, with a ground
 * that shows where its corner is.
 */
const { Row, Card } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 }),
  Card: view({ width: 160, height: 80, padding: 16, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
}))
/**
 * Chosen for what differs between them: `lapsed` appears where a membership has run out and a
 * recommendation may take the badge's place, `nobody` where there is no membership, and `faceless`
 * where there is no picture.
 */
const { elite, vip, recruiter, lapsed, nobody, faceless } = people
/**
 * Does nothing, yet its presence matters: `PersonAvatar` wraps the picture in a touchable only
 * when it gets `onPress`, so the small one without it is a plain picture. At widths of 48 and 56
 * the extra touch room is 0, since both exceed 40.
 */
const press = () => {}

/**
 * Some samples depend on details of the props. `PersonAvatar` takes the membership from `contact`
 * unless told otherwise, so the small one, given only the picture of `elite`, has no member badge.
 * `PressableMemberAvatar` takes no record, hence `mem_id` and `mem_st` are written out. Around a
 * picture of one's own, `avatarWidth` must be kept equal to the avatar's width by hand: 72 is what
 * `xxl` stands for, and headwear is sized from that number alone.
 */
const samples: Samples[] = [
  {
    name: 'ContactAvatar',
    alsoCalled: ['AVATAR_SIZE_MAP', 'avatar_xl', 'AvatarContainer'],
    states: {
      '会员、招聘会员、已到期、没有图': (
        <Row>
          <ContactAvatar contact={elite} />
          <ContactAvatar contact={recruiter} avatar_size="l" />
          <ContactAvatar contact={lapsed} avatar_size="xl" />
          <ContactAvatar contact={faceless} avatar_size="xl" border />
        </Row>
      ),
      '最近来过、不显示会员': (
        <Row>
          <ContactAvatar contact={elite} avatar_size="xl" avatarShowActive />
          <ContactAvatar contact={elite} avatar_size="xl" hideMemberIcon />
        </Row>
      ),
    },
  },
  {
    name: 'PersonAvatar',
    alsoCalled: ['Avatar', 'IdentityAvatar'],
    states: {
      '会员、普通、挂件、小': (
        <Row>
          <PersonAvatar contact={vip} onPress={press} />
          <PersonAvatar avatar={nobody.avatar} onPress={press} />
          <PersonAvatar contact={elite} decorator={hat} avatarSize={56} onPress={press} />
          <PersonAvatar avatar={elite.avatar} avatarSize={36} />
        </Row>
      ),
    },
  },
  {
    name: 'MemberBadgeAvatar',
    alsoCalled: ['GoodRecAvatar'],
    states: {
      '会员、优质推荐、都不是': (
        <Row>
          <MemberBadgeAvatar contact={vip} goodRec size="l" />
          <MemberBadgeAvatar contact={lapsed} goodRec size="l" />
          <MemberBadgeAvatar contact={lapsed} goodRec />
          <MemberBadgeAvatar contact={nobody} />
        </Row>
      ),
    },
  },
  {
    name: 'PressableMemberAvatar',
    states: {
      '会员、普通': (
        <Row>
          <PressableMemberAvatar source={elite.avatar} mem_id={1} mem_st={1} onPress={press} />
          <PressableMemberAvatar source={nobody.avatar} onPress={press} />
        </Row>
      ),
    },
  },
  {
    name: 'DecoratedAvatar',
    alsoCalled: ['HeadwearFrame', 'AvatarDecorator'],
    states: {
      '挂件在四周、在上面、没有': (
        <Row>
          <DecoratedAvatar contact={nobody} decorator={wreath} avatarSize="m" />
          <DecoratedAvatar contact={elite} decorator={hat} avatarSize="xl" />
          <DecoratedAvatar contact={vip} />
        </Row>
      ),
      自己的图: (
        <Row>
          <AvatarDecorator decorator={wreath} avatarWidth={72}>
            <ContactAvatar contact={nobody} avatar_size="xxl" />
          </AvatarDecorator>
        </Row>
      ),
    },
  },
  {
    name: 'HeaderAvatar',
    states: {
      '作者、圈子、没有图的圈子': (
        <Row>
          <HeaderAvatar data={{ avatar: { icon_url: elite.avatar } }} mem_info={elite} onClickCard={press} />
          <HeaderAvatar circleInfo={{ title: '产品人', icon: '/api/pictures/company/309.svg' }} onClickCard={press} />
          <HeaderAvatar circleInfo={{ title: '产品人' }} onClickCard={press} />
        </Row>
      ),
    },
  },
  {
    name: 'OriginLockBadgeCorner',
    alsoCalled: ['OriginLockBadgeAvatar', 'BadgeCorner', 'BadgeAvatar'],
    states: {
      '卡片一角、头像一角': (
        <Row>
          <Card>
            <OriginLockBadgeCorner origin_lock />
          </Card>
          <Card>
            <ContactAvatar contact={nobody} />
            <OriginLockBadgeAvatar origin_lock />
          </Card>
        </Row>
      ),
    },
  },
]
export default samples
