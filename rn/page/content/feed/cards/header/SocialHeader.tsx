/*
 * Draws the author of a post, or its circle, as a picture beside up to three lines, with a side
 * part for controls or badges. The header record is read from `dataStore.data` during drawing, so
 * the observer redraws when the store gets a new one. From it come the name, the identity line and
 * the mark that may move from one to the other. Picture, name and identity share one press
 * handler.
 */
import { observer } from 'mobx-react-lite'
import { HeaderAvatar } from '@/components/avatar/HeaderAvatar'
import { ActiveMark } from '@/components/member/ActiveMark'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { boldStyle } from '@/components/scale/boldStyle'
import { extractAuthBadge } from '@/page/content/feed/cards/header/authBadge'
import { type HeaderProps, isCircleShown } from '@/page/content/feed/cards/header/HeaderProps'
import { HeaderSide } from '@/page/content/feed/cards/header/HeaderSide'
import { IdentityLine } from '@/page/content/feed/cards/header/IdentityLine'
import { ScopeLine } from '@/page/content/feed/cards/header/ScopeLine'
import { useHeaderPress } from '@/page/content/feed/cards/header/useHeaderPress'
import { CustomTitleExposure } from '@/page/network/CustomTitleExposure'
import { CardSloganOverlay } from '@/page/post/blocks/text/CardSloganOverlay'

interface Props extends HeaderProps {
  /** Says when the post was written and who can see it. */
  showLine3?: boolean
  /** Tighter lines, with the mark of a verified identity behind the name. */
  adjustLineStyle?: boolean
  /**
   * Counts as true when left out; a circle's title in the name's place hides the level all the
   * same.
   */
  showVipBadge?: boolean
}

/**
 * Both kinds of name may shrink, so a long one is cut and leaves room in the row for the level and
 * the mark behind it.
 */
const { Row, Inner, Lines, NameRow, Circle, Name } = makeParts(tokens => ({
  Row: view({ position: 'relative', flexDirection: 'row', justifyContent: 'space-between' }),
  Inner: view({ flexDirection: 'row', flex: 1 }),
  Lines: view({ flex: 1, justifyContent: 'center', marginTop: 0, paddingRight: 8 }),
  NameRow: view({ flexDirection: 'row', alignItems: 'center' }),
  Circle: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Name: part(DrefLegacyText, {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }),
}))

const besideLines = { marginRight: 8 }
const besideTightLines = { marginTop: 5, marginRight: 12 }
const afterName = { marginLeft: 4 }
const memImage = { width: 14, height: 14 }
const underName = { marginTop: 4 }
const closeUnderName = { marginTop: 2 }

/** The header of a post in the design of the friend feed. */
export const SocialHeader = observer(function SocialHeader(props: Props) {
  const { dataStore, circleInfo, adjustLineStyle, showLine3, showVipBadge = true } = props
  const header = dataStore.data
  // The empty defaults let a header with nothing but a name pass through the trimming and matching
  // below.
  const { avatar_card, title = '', desc = '', custom_title, circle_subtitle, vip_info, target = '' } = header
  const showsCircle = isCircleShown(props)
  // A shown circle without a title leaves the author's name in the first line, while its subtitle
  // may still take the second.
  const circleTitle = showsCircle && circleInfo?.title
  const press = useHeaderPress(props)
  // A title of blanks trims to an empty string and counts as none, so the identity stays visible.
  const ownTitle = custom_title?.trim()
  // With 甲, a verified 乙 and then 丙 in `desc`, the tight style leaves 乙 alone for line two, its
  // judge=1 turned to judge=0, and the name gets a run of one zero-width space that keeps judge=1.
  // Otherwise an empty string goes in, no mark comes out, and line two falls back to the whole
  // `desc`. Without the default, the name would end in the word undefined.
  const { authBadge = '', textForLine2 } = extractAuthBadge(adjustLineStyle && !ownTitle ? desc : '')
  const lineStyle = adjustLineStyle ? closeUnderName : underName

  // The exposure wraps the identity line alone, so a circle's subtitle records none. Its uid is
  // what follows dstu= in `target` up to the next ampersand: ?dstu=1005&fr=feed gives 1005, and a
  // target without it gives undefined.
  return (
    <Row style={props.style}>
      <Inner>
        <CardSloganOverlay {...props} card_slogan={header.card_slogan} />
        <HeaderAvatar
          // A post that is on its way knows the picture alone.
          data={{ avatar: avatar_card?.avatar ?? { icon_url: header.icon } }}
          mem_info={header.mem_info}
          avatarWidth={props.avatarWidth}
          avatarSize={props.avatarSize}
          circleInfo={circleInfo}
          linkCard={props.linkCard ?? {}}
          hideMjorCircle={props.hideMjorCircle}
          onClickCard={press}
          style={adjustLineStyle ? besideTightLines : besideLines}
        />
        <Lines>
          <NameRow>
            {circleTitle ? (
              <Circle numberOfLines={1} onPress={press}>
                {circleTitle}
              </Circle>
            ) : (
              <Name
                text={title.trim() + authBadge}
                numberOfLines={1}
                ellipsizeMode="middle"
                memImageStyle={memImage}
                onClickContent={press}
              />
            )}
            {showVipBadge && !circleTitle ? (
              <UserLevelIcon
                vipInfo={{ level: vip_info?.vip_level, status: vip_info?.vip_status }}
                u2={vip_info?.ktid ?? ''}
                fr="feed_v5_social_header"
                style={afterName}
              />
            ) : null}
            <ActiveMark data={header.active_mark} />
          </NameRow>
          {showsCircle && circle_subtitle ? (
            <IdentityLine text={circle_subtitle} onPress={press} style={lineStyle} />
          ) : (
            <CustomTitleExposure
              customTitle={custom_title}
              uid={/[?&]dstu=([^&]*)/.exec(target)?.[1]}
              fr="feed_v5_social_header"
              inScrollContainer
              extraParams={{ component: 'SocialHeader', feed_version: 'v5', has_desc: desc !== '' }}
            >
              <IdentityLine text={textForLine2 || desc} customTitle={ownTitle} onPress={press} style={lineStyle} />
            </CustomTitleExposure>
          )}
          {showLine3 ? <ScopeLine header={header} /> : null}
        </Lines>
      </Inner>
      <HeaderSide header={header} operateView={props.operateView} />
    </Row>
  )
})
