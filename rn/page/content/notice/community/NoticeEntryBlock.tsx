/*
 * Draws one kind of notices as a tappable row, with a box of previews under it and a divider
 * before the next kind. The entry's count decides the status text and goes to the badge, while the
 * children that are really there decide on the box and the divider's margins. It keeps no state: a
 * changed count arrives as a new entry from the parent.
 */
import { Children, type ReactNode } from 'react'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import type { CommunityNoticeEntry } from '@/page/content/notice/community/CommunityNoticeStore'

interface Props {
  entry: CommunityNoticeEntry
  onPress: () => void
  /** Nothing follows it. */
  isLast?: boolean
  /** The notices that are shown at once. */
  children?: ReactNode
}

/**
 * The divider's left margin of 72 is the row's padding of 16, the icon's 44 and the gap of 12, so
 * it starts where the title does. Under notices it is 24: the box's margin of 16 and its corner
 * radius of 8.
 */
const { Block, Entry, Icon, Lines, Title, Status, Notices, Divider } = makeParts(tokens => ({
  Block: view({ backgroundColor: tokens['bg-card'] }),
  Entry: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 }),
  Icon: image({ width: 44, height: 44 }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Status: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Notices: view(
    { marginHorizontal: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-page'] },
    { last: { marginBottom: 12 } },
  ),
  Divider: view(
    { height: 1, marginLeft: 72, marginRight: 16, backgroundColor: tokens['common-border'] },
    // Along the edge of the notices, from one round corner to the other.
    { underNotices: { marginLeft: 24, marginRight: 24 } },
  ),
}))

/** One kind of notices: its name, whether there are new ones, and some of them. */
export function NoticeEntryBlock({ entry, onPress, isLast = false, children }: Props) {
  // toArray leaves out null children, so a kind whose previews all came out as null gets no empty
  // box.
  const hasNotices = Children.toArray(children).length > 0
  // A missing count is taken as 0 and picks label 2; a count of 3 picks label 1.
  const { _icon, _title, _statusLabels, new_cnt = 0 } = entry
  return (
    <Block>
      <Entry activeOpacity={0.6} onPress={onPress}>
        <Icon source={{ uri: _icon }} />
        <Lines>
          <Title>{_title}</Title>
          <Status>{_statusLabels[new_cnt ? 1 : 2]}</Status>
        </Lines>
        <CountBadge count={new_cnt} />
        <EntryArrow />
      </Entry>
      {hasNotices ? <Notices last={isLast}>{children}</Notices> : null}
      {isLast ? null : <Divider underNotices={hasNotices} />}
    </Block>
  )
}
