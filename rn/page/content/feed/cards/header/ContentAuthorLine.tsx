/*
 * Draws the author at the top of a page from one post header: the avatar, two lines of words and
 * whatever the caller puts at the right. The route's `frm` chooses the first line: readers from
 * the social list get the plain nickname with tags, others the rich name with medals. Avatar, name
 * and second line share one debounced press, which needs a target and is withheld when the post is
 * anonymous. The label has a press of its own.
 */
import { type ReactNode, useEffect } from 'react'
import { Image, useWindowDimensions } from 'react-native'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { ActiveMark } from '@/components/member/ActiveMark'
import { AuthorTags } from '@/components/member/AuthorTags'
import { LabelBadge } from '@/components/member/LabelBadge'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import type { NodePressEvent } from '@/components/richText/RichTextProps'
import { boldStyle } from '@/components/scale/boldStyle'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { batchpingback, logSchema } from '@/core/tracking/pingUrls'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { PostHeader } from '@/page/record/feed/PostBlock'

const route = record({ frm: words })

interface Props {
  info: PostHeader
  /** Of the name, its first marked run alone. */
  isStatic?: boolean
  /** Comes before the author's page. */
  clickPing?: () => void
  /** Comes once, when the line is there. */
  showPing?: () => void
  /** Draws the right end of the row. */
  rightComponent?: () => ReactNode
}

const { Row, Lines, NameRow, Name, Nickname, Identity } = makeParts((tokens, isDark) => {
  // Shared by the rich `Name` and the plain `Nickname`, so that both kinds of first line look
  // alike.
  const name = {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: boldStyle('600'),
    color: tokens['common-primary'],
  }
  return {
    Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 15 }),
    Lines: view({ flex: 1 }),
    NameRow: view(
      { flexDirection: 'row', alignItems: 'center', marginVertical: 1.5, marginRight: 7 },
      // The label lies over the end of the row.
      { hasLabel: { paddingRight: 44 } },
    ),
    Name: part(DrefLegacyText, name),
    Nickname: text(name),
    Identity: part(DrefLegacyText, {
      fontSize: 12,
      lineHeight: 16,
      fontFamily: 'PingFangSC-Regular',
      color: isDark ? tokens['common-tertiary'] : 'rgba(153, 158, 170, 1)',
    }),
  }
})

const besideLines = { marginRight: 8 }
/** Of the window's width. */
const besideNickname = 246
const afterName = { marginLeft: 4 }
const levelAfterName = { marginLeft: 5 }
const memImage = { width: 15, height: 15 }
/**
 * Out of the flow, so the slogan takes no room from the row. It is drawn first, and what follows
 * in the row lies over it.
 */
const sloganPlace = { position: 'absolute', top: 0, width: 40, height: 40 } as const
const atEdge = { right: 10 }
/**
 * A cue button needs the right end of the row, so the slogan moves from 10 to 120 away from the
 * edge.
 */
const besideButton = { right: 120 }
const atRight = { position: 'absolute', right: 4 } as const

/** Links in the words would open unrecorded, and tell who is anonymous. */
const keepShut = (event: NodePressEvent) => event.preventDefault()

/**
 * Both gaps are lazy, so the match ends at the first closing tag: `<dref t=1>A</dref><dref
 * t=2>B</dref>` gives `<dref t=1>A</dref>`. Without the global flag `exec` keeps no position
 * between calls, so one shared expression will do.
 */
const firstRun = /<dref.+?>.+?<\/dref>/

/** One press opens one page. */
const once = { wait: 250, edges: ['leading' as const] }

/** Who wrote what a page shows, at its top. */
export function ContentAuthorLine({ info, isStatic, clickPing, showPing, rightComponent }: Props) {
  const page = usePageContext()
  const { width } = useWindowDimensions()
  const { title = '', desc, target, label, card_slogan, vip_info, avatar_card } = info
  const isSocial = useRoute(route).frm === 'social_feed_list'

  // The empty dependency list ties the ping to mounting: a new `showPing` in a later render sends
  // nothing.
  const show = useEffectEvent(() => showPing?.())
  useEffect(() => show(), [])

  // The first press goes through at once and quick repeats within the 250 ms wait are dropped.
  // Without a target it returns before any ping, so nothing is recorded for a press that leads
  // nowhere.
  const { run: openContactDetail } = useDebounceFn(() => {
    if (!target) return
    clickPing?.()
    logSchema(page, info.click_pings)
    openSchema(page, target)
  }, once)
  // Debounced apart from the author's press, so a tap on one does not hold back the other. Here
  // the page is opened before the pings are sent.
  const { run: clickLabel } = useDebounceFn(() => {
    openSchema(page, label?.target)
    batchpingback(label?.click_pings, page)
  }, once)

  const authorId = info.is_anony ? undefined : avatar_card?.avatar?.author_uid
  // Undefined for an anonymous post, which leaves the avatar, the name and the second line without
  // a press.
  const openAuthor = info.is_anony ? undefined : openContactDetail
  // With `isStatic`, a title that has no marked run gives undefined, and then no name is drawn.
  const name = (isStatic ? firstRun.exec(title)?.[0] : title)?.trim()
  const { nickname, tags } = avatar_card?.extra_author_info ?? {}
  // The icon's address decides three things together: the badge is drawn, the name row keeps 44
  // free for it, and the slogan stays away.
  const hasLabel = Boolean(label?.icon?.turl)
  // A title of blanks alone trims to an empty string and so counts as none, which lets `desc` take
  // the second line.
  const ownTitle = info.custom_title?.trim()
  const slogan = !hasLabel && card_slogan?.icon
  // The checks on `level` compare with undefined, so level 0 still counts as a level and takes the
  // place of the avatar's badge.
  const { vip_level: level, vip_status: status } = vip_info ?? {}

  const renderName = () =>
    name ? (
      <Name text={name} numberOfLines={1} memImageStyle={memImage} onPressNode={keepShut} onClickContent={openAuthor} />
    ) : null
  // Both first lines end with these marks. The medals are not among them, as the social line shows
  // none.
  const renderMarks = () => (
    <>
      <UserLevelIcon
        vipInfo={level === undefined ? undefined : { level, status }}
        u2={avatar_card?.avatar?.author_uid}
        fr="content_detail"
        style={levelAfterName}
      />
      <ActiveMark data={info.active_mark} />
      {hasLabel ? <LabelBadge data={label} onClickCard={clickLabel} style={atRight} /> : null}
    </>
  )
  const renderLine1 = () => (
    <NameRow hasLabel={hasLabel}>
      {renderName()}
      {renderMarks()}
      <UserMedalTag data={info.medal_info} owner={authorId} fr="detail_creator" height={18} />
    </NameRow>
  )
  /** For who comes from the feed of friends. */
  const renderSocialLine1 = () => (
    <NameRow hasLabel={hasLabel}>
      {nickname ? (
        <Nickname
          numberOfLines={1}
          ellipsizeMode="middle"
          onPress={openAuthor}
          style={{ maxWidth: width - besideNickname }}
        >
          {nickname}
        </Nickname>
      ) : (
        renderName()
      )}
      <AuthorTags data={tags} style={afterName} />
      {renderMarks()}
    </NameRow>
  )
  // A title of the author's own wins over `desc`. It is cut at its end, whereas `desc` is cut in
  // the middle and keeps both ends.
  const renderLine2 = () => (
    <Identity
      text={ownTitle || desc?.trim()}
      numberOfLines={1}
      ellipsizeMode={ownTitle ? 'tail' : 'middle'}
      onPressNode={keepShut}
      callback={target ? openAuthor : undefined}
    />
  )

  // `rightComponent` is called as a plain function, not mounted as a component, so a hook inside
  // it would belong to this line and must not come and go between renders.
  return (
    <Row>
      {slogan ? (
        <Image source={{ uri: slogan }} style={[sloganPlace, info.cue_button ? besideButton : atEdge]} />
      ) : null}
      <PersonAvatar
        avatar={info.icon}
        decorator={avatar_card?.decorator}
        // A level says more than the badge.
        vipInfo={level === undefined ? info.mem_info : undefined}
        avatarSize={44}
        onPress={openAuthor}
        style={besideLines}
      />
      <Lines>
        {isSocial ? renderSocialLine1() : renderLine1()}
        {renderLine2()}
      </Lines>
      {rightComponent?.()}
    </Row>
  )
}
