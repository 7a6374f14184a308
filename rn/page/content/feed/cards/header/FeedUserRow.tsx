/*
 * Draws a small author row: a round picture, the name in bold, and below it a note that is the
 * author's own title or else `compos`. The mark from `getContactVImageByUser` ends the last line
 * there is, so it stands beside the name when there is no note.
 */
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import type { Judged } from '@/components/member/judge'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

interface Props {
  u: Judged & {
    avatar?: string
    name?: string
    /** Goes before `compos`, company and position. */
    custom_title?: string
    compos?: string
  }
}

/**
 * The radius is half of the 28 wide picture, which makes it round. Name and note may shrink, so a
 * long one is cut and leaves room for the mark.
 */
const { UserWrap, Avatar, Lines, LineInfo, Name, Compos } = makeParts((tokens, isDark) => ({
  UserWrap: view({ flexDirection: 'row', marginTop: 23 }),
  Avatar: image({
    width: 28,
    height: 28,
    marginTop: 1,
    marginRight: 6,
    borderRadius: 14,
    borderWidth: 0.5,
    borderColor: isDark ? tokens['common-border'] : 'rgba(0, 0, 0, 0.04)',
  }),
  Lines: view({ flex: 1, justifyContent: 'center' }),
  LineInfo: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: tokens['common-primary'] }),
  Compos: text({ flexShrink: 1, fontSize: 12, color: tokens['common-secondary'] }),
}))

const markLook = { resizeMode: 'contain', inline: false, isUIV6: true, style: { marginRight: 4 } } as const

/** Who wrote something, in a small row. */
export function FeedUserRow({ u }: Props) {
  const { avatar, name, compos } = u
  // A title of blanks trims to an empty string: the note falls back to `compos` and the mark
  // stays.
  const ownTitle = u.custom_title?.trim()
  const note = ownTitle || compos
  // A title of one's own is verified by nobody.
  const mark = ownTitle ? null : getContactVImageByUser({ userInfo: u, componentParams: markLook })
  // The mark has two places but shows in one at most. `!note` turns an empty note into a boolean,
  // as React Native fails on a bare string outside a text.
  return (
    <UserWrap>
      <Avatar source={{ uri: avatar }} resizeMode="contain" />
      <Lines>
        <LineInfo>
          <Name numberOfLines={1}>{name}</Name>
          {!note && mark}
        </LineInfo>
        {note ? (
          <LineInfo>
            <Compos numberOfLines={1}>{note}</Compos>
            {mark}
          </LineInfo>
        ) : null}
      </Lines>
    </UserWrap>
  )
}
