/*
 * Draws a post's author as one row: the avatar, the name with its tags, and a line with time and
 * description. The whole row is the place to tap, and a tap runs the caller's handler, sends the
 * pings and then opens the author's page. It keeps no record of its own about the author: what it
 * shows comes from the props.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { AuthorTags } from '@/components/member/AuthorTags'
import type { MemberState } from '@/components/member/MemberState'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { boldStyle } from '@/components/scale/boldStyle'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { isOnline } from '@/page/post/actions/isOnline'
import type { PostHeader } from '@/page/record/feed/PostBlock'

interface Props {
  /**
   * Used when `avatar_card` brings no picture of its own.
   */
  avatar?: string
  target?: string
  name?: string
  desc?: string
  label?: PostHeader['label']
  time?: string
  avatar_card?: PostHeader['avatar_card']
  mem_info?: MemberState
  /** How the reader knows the author. */
  relation?: string
  clickPings?: readonly string[]
  isV6?: boolean
  /** How wide the lines may be, where something stands beside them. */
  limitUserInfoWidth?: number
  /**
   * Counts as true when left out, while `is_show_label` has no default, so a label shows where it
   * is asked for.
   */
  is_show_time?: boolean
  is_show_label?: boolean
  local_task_status?: number
  /** Comes before the author's page. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * `Name` may shrink, so in a row with tags a long name is cut before the tags are pushed out.
 */
const { Row, Lines, NameRow, Name, Note } = makeParts(tokens => ({
  Row: part(TapBox, { flexDirection: 'row', alignItems: 'center', gap: 10 }),
  // Keeps the words away from what stands beside them.
  Lines: view({ flex: 1, gap: 2, paddingRight: 8 }, { maxWidth: (maxWidth: number) => ({ maxWidth }) }),
  NameRow: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Name: part(DrefRichText, {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }),
  Note: part(DrefRichText, { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Who wrote a post, when, and how the reader knows the author. A tap on one without a page is the card's. */
export function ClassicAuthorHeader(props: Props) {
  const { avatar, target, name, desc, label, time, avatar_card, mem_info, relation, clickPings } = props
  const { isV6, limitUserInfoWidth, is_show_time = true, is_show_label, local_task_status, onPress, style } = props
  const page = usePageContext()
  // The caller's handler comes first, so it has run before the pings are sent and the page
  // changes.
  const open = useTapOnce(() => {
    onPress?.()
    logSchema(page, clickPings)
    openSchemaThrottle(page, target)
  })

  // A post that is on its way has no time yet.
  const note = [is_show_time && isOnline({ local_task_status }) && time, desc].filter(Boolean).join(' · ')
  // The relation comes before the label, and a label with an icon address adds no text here. A
  // relation "A" with a label "B" gives two tags, and the same label with `icon.turl` leaves "A"
  // alone. The filter drops undefined, false and empty strings, so the length tells whether a row
  // for tags is needed.
  const tags = [relation, is_show_label && !label?.icon?.turl && label?.text].filter(Boolean) as string[]
  // Made once for both branches below: beside the tags in a row, or bare where there are none.
  const shownName = <Name text={name} numberOfLines={1} ellipsizeMode="middle" />
  // Without a target the row gets no handler at all, so `onPress` and the pings are skipped too.
  return (
    <Row onPress={target ? open : undefined} style={style}>
      <PersonAvatar
        avatar={avatar_card?.avatar?.icon_url || avatar}
        decorator={avatar_card?.decorator}
        vipInfo={mem_info}
        avatarSize={isV6 ? 44 : 40}
      />
      <Lines maxWidth={limitUserInfoWidth}>
        {tags.length > 0 ? (
          <NameRow>
            {shownName}
            <AuthorTags data={tags} />
          </NameRow>
        ) : (
          shownName
        )}
        <Note text={note} numberOfLines={1} ellipsizeMode="tail" />
      </Lines>
    </Row>
  )
}
