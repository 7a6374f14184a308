/*
 * Lays out the top row of a post: avatar, name and a line of notes at the left, then an optional
 * icon, the rating, the menu and the delete button. Whether circleTitle returns a title decides
 * both the wording and the tap. With a title, the circle is the name, the author moves into the
 * notes, and a tap only calls onClickHeader. Without one, the author is the name and a tap goes on
 * to openGossipAuthor. GossipCardView asks the same function, so that card and header treat a tap
 * alike.
 */
import type { ReactNode } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { usePageContext } from '@/core/page/PageContext'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { formatNum } from '@/core/util/counts'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ReferendumStatusLabel } from '@/page/content/gossip/card/ReferendumStatusLabel'
import { openGossipAuthor } from '@/page/content/gossip/open/openGossipAuthor'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { Gossip, GossipMenuEntry } from '@/page/record/gossip/Gossip'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

export interface GossipHeaderProps {
  gossip: Gossip
  avatarSize?: number
  /** A post in a circle names the circle, unless this is false. */
  showCircleInfo?: boolean
  showTime?: boolean
  showViews?: boolean
  /** The same, on the member's own posts alone. */
  showMyGossipViews?: boolean
  /** Reminds authors that their post can be seen for a short time only. */
  showMyGossipLimitTip?: boolean
  showNewMessage?: boolean
  /** The menu of the post, unless this is false. */
  showUnwill?: boolean
  showDelBtn?: boolean
  /**
   * Without a circle title this turns off the whole tap, onClickHeader included. A circle's name
   * still takes taps as long as onClickHeader is given.
   */
  prohibitOpenProfile?: boolean
  /**
   * Stands between the name and the rating.
   */
  renderHeaderRightIcon?: () => ReactNode
  /** When it is not that of the page. */
  theme?: Theme
  /** Comes before the author's page; of a circle, it is all that a tap does. */
  onClickHeader?: () => void
  onClickUnwillIcon?: () => void
  /**
   * The toast may be missing: a complaint passes only an entry of type -1, so the receiver needs a
   * text of its own.
   */
  onClickUnwillItem?: (entry: GossipMenuEntry, toast?: string) => void
  onDelCard?: () => void
}

/**
 * Who takes all the free width and so pushes the rest to the right edge. Name may shrink, so a
 * long one is cut off while the status label and the dot keep their place. Row centres its
 * children only when there is a menu.
 */
const { Row, Who, Lines, NameRow, Name, Note, Dot, Rating, Delete } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }, { hasMenu: { alignItems: 'center' } }),
  Who: part(TapBox, { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flex: 1, gap: 1 }),
  NameRow: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Dot: view({ width: 6, height: 6, marginLeft: 4, borderRadius: 3, backgroundColor: tokens['common-red'] }),
  Rating: text({ fontSize: 13, lineHeight: 20, fontWeight: '600', color: tokens['vip-text'] }),
  Delete: touchable({ alignSelf: 'center', marginRight: -5.5, padding: 4 }),
}))

/** The icon ends where the post does, and its control makes the header no taller. */
const besideName = { marginVertical: -5, marginRight: -6 }

/** The circle in which a post was written, or who wrote it; at the right, its menu. */
export function GossipHeaderCore({ gossip, avatarSize = 40, showCircleInfo, showUnwill, ...props }: GossipHeaderProps) {
  const context = usePageContext()
  const pageTheme = useTheme()
  const theme = props.theme ?? pageTheme
  const { onClickHeader, prohibitOpenProfile, showNewMessage, showDelBtn, onDelCard } = props
  const { author_info = {}, unwill_v2, rating, delete_gossip_vote_status } = gossip
  // An empty title counts as no circle, since the code below only tests whether it is truthy.
  const circle = circleTitle(gossip, showCircleInfo)
  // Needs at least one entry: an empty list draws no button, even with showUnwill set to true.
  const hasMenu = showUnwill !== false && Boolean(unwill_v2?.items?.length)
  // An empid is enough by itself; a real name counts only together with a profile_target. A post
  // with just a real name therefore gets no tap handler.
  const hasProfile = !prohibitOpenProfile && (gossip.empid || (gossip.realname && gossip.profile_target))

  // onClickHeader comes first so that the owner's record is made before another page opens.
  const press = useTapOnce(() => {
    onClickHeader?.()
    if (!circle) openGossipAuthor(context, gossip)
  })
  // The author is named here only when the circle has taken the place of the name. Dropping the
  // falsy parts avoids stray separators: author 甲, time 3小时前 and no views give "甲 · 3小时前".
  const note = [circle && author_info.name, ...notesOf(gossip, props)].filter(Boolean).join(' · ')
  return (
    <ThemeContext value={theme}>
      <Row hasMenu={hasMenu}>
        <Who onPress={(circle ? onClickHeader : hasProfile) ? press : undefined}>
          <ContactAvatar contact={author_info} avatar_size={avatarSize} hideMemberIcon />
          <Lines>
            <NameRow>
              <Name numberOfLines={1}>{circle || author_info.name || '匿名用户'}</Name>
              <ReferendumStatusLabel voteStatus={delete_gossip_vote_status} />
              {showNewMessage ? <Dot /> : null}
            </NameRow>
            {note ? <Note numberOfLines={1}>{note}</Note> : null}
          </Lines>
        </Who>
        {props.renderHeaderRightIcon?.()}
        {rating && ['number', 'string'].includes(typeof rating) ? <Rating>{`${rating}分`}</Rating> : null}
        {hasMenu ? (
          <UnwillButton
            data={{ unwill_v2 }}
            style={besideName}
            onPress={props.onClickUnwillIcon}
            onClickUnwillItem={props.onClickUnwillItem}
            onClickComplain={() => props.onClickUnwillItem?.({ type: -1 })}
          />
        ) : null}
        {showDelBtn ? (
          <Delete accessibilityLabel="删除" hitSlop={8} pressThrottle={500} onPress={onDelCard}>
            <IconPicture kind="bin" size={16} color={theme.tokens['common-tertiary']} />
          </Delete>
        ) : null}
      </Row>
    </ThemeContext>
  )
}

/**
 * Leaving showCircleInfo out means true. Callers must pass on the same value the header gets, or
 * their idea of the tap will differ from the header's.
 */
export const circleTitle = ({ circle_info }: Gossip, showCircleInfo = true) =>
  showCircleInfo ? circle_info?.title : undefined

type Shown = Pick<GossipHeaderProps, 'showTime' | 'showViews' | 'showMyGossipViews' | 'showMyGossipLimitTip'>

/**
 * The list may hold false, undefined or 0, which the caller filters out; a view count of 0 thus
 * disappears instead of being printed. With showMyGossipViews alone, 120 views appear on the
 * member's own post and not on another's.
 */
function notesOf(gossip: Gossip, { showTime, showViews, showMyGossipViews, showMyGossipLimitTip }: Shown) {
  const { time, is_my_gossip, special_post_info } = gossip
  const { view_count } = special_post_info ?? {}
  return [
    showTime && time,
    (showViews || (showMyGossipViews && is_my_gossip)) && view_count && `${formatNum(view_count)}人看过`,
    showMyGossipLimitTip && is_my_gossip && isBurnAfterReadGossip(gossip) && '限时可见',
  ]
}
