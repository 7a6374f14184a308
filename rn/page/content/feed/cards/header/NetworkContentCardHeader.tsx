/*
 * Draws a post's header in two lines, with the avatar before them and `HeaderSide` at the right
 * end. The subject is either the author or the circle the post stands in: `isCircleShown` settles
 * that once for the title and the note. Avatar, title and note share the single press made by
 * `useHeaderPress`. As a mobx observer, the component draws again when observable values it has
 * read change.
 */
import { observer } from 'mobx-react-lite'
import { HeaderAvatar } from '@/components/avatar/HeaderAvatar'
import { ActiveMark } from '@/components/member/ActiveMark'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { boldStyle } from '@/components/scale/boldStyle'
import { type HeaderProps, isCircleShown } from '@/page/content/feed/cards/header/HeaderProps'
import { HeaderSide } from '@/page/content/feed/cards/header/HeaderSide'
import { useHeaderPress } from '@/page/content/feed/cards/header/useHeaderPress'
import { CardSloganOverlay } from '@/page/post/blocks/text/CardSloganOverlay'

interface Props extends HeaderProps {
  /** Of the card's content. */
  list_width: number
}

/**
 * `Inner` takes the width that the right end leaves over. The fixed height of `NameRow` equals the
 * line height of `Name`, so icons in the row do not push the note down.
 */
const { Row, Inner, Lines, NameRow, Circle, Name, Note } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Inner: view({ flexDirection: 'row', flex: 1 }),
  Lines: view({ flex: 1, justifyContent: 'center', marginTop: -2, marginLeft: 2 }),
  NameRow: view({ flexDirection: 'row', alignItems: 'center', height: 18 }),
  Circle: text({
    flexShrink: 1,
    fontSize: 14,
    fontFamily: 'PingFangSC-Medium',
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Name: part(DrefLegacyText, {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 18,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }),
  Note: part(DrefLegacyText, { marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const besideLines = { marginRight: 8 }
const afterName = { marginLeft: 4 }
const memImage = { width: 14, height: 14 }

/** The older header of a post, in two lines. */
export const NetworkContentCardHeader = observer(function NetworkContentCardHeader(props: Props) {
  const { dataStore, circleInfo, list_width } = props
  // Read during the render, not kept from outside, because mobx tracks only what an observer reads
  // while it draws.
  const header = dataStore.data
  // The empty default keeps `title.trim()` from failing on a header without a title.
  const { title = '', desc, circle_subtitle, vip_info, active_mark, medal_info } = header
  // Gets the whole props, so `onClickCard` and the circle's fields reach the hook without being
  // passed on one by one.
  const press = useHeaderPress(props)
  // True needs a circle, no `hideMjorCircle` and a link card without a name. A circle that has no
  // title passes this test, yet the row below then falls back to the author's name.
  const showsCircle = isCircleShown(props)
  // The circle's subtitle goes first and an empty one gives way to `desc`. Trimming comes after
  // that choice, so a subtitle of blanks still wins, ends up empty and leaves the header without a
  // note.
  const note = ((showsCircle && circle_subtitle) || desc)?.trim()

  // The name's limit is worked out from `list_width`: at 300 it is 280 wide at most, or 180 beside
  // an active mark. The circle's title has no such limit and just shrinks with the row.
  return (
    <Row style={props.style}>
      <Inner>
        <CardSloganOverlay {...props} card_slogan={header.card_slogan} />
        <HeaderAvatar
          // A post that is on its way knows the picture alone.
          data={header.avatar_card ?? { avatar: { icon_url: header.icon } }}
          mem_info={header.mem_info}
          avatarWidth={props.avatarWidth}
          avatarSize={props.avatarSize}
          circleInfo={circleInfo}
          linkCard={props.linkCard}
          hideMjorCircle={props.hideMjorCircle}
          onClickCard={press}
          style={besideLines}
        />
        <Lines>
          <NameRow>
            {showsCircle && circleInfo?.title ? (
              <Circle numberOfLines={1} onPress={press}>
                {circleInfo.title}
              </Circle>
            ) : (
              <Name
                text={title.trim()}
                numberOfLines={1}
                ellipsizeMode="middle"
                memImageStyle={memImage}
                onClickContent={press}
                // The marks after a busy author's name need room.
                style={{ maxWidth: list_width - (active_mark ? 120 : 20) }}
              />
            )}
            <UserLevelIcon
              vipInfo={{ level: vip_info?.vip_level, status: vip_info?.vip_status }}
              u2={vip_info?.ktid ?? ''}
              fr="network_content_card"
              style={afterName}
            />
            <ActiveMark data={active_mark} />
            <UserMedalTag
              data={medal_info}
              owner={header.is_anony ? undefined : header.avatar_card?.avatar?.author_uid}
            />
          </NameRow>
          {note ? <Note text={note} numberOfLines={1} ellipsizeMode="middle" onClickContent={press} /> : null}
        </Lines>
      </Inner>
      <HeaderSide header={header} operateView={props.operateView} />
    </Row>
  )
})
