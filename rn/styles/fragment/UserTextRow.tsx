/*
 * Draws one message as a rounded row: picture, name and time in a head, and the text below through
 * MarkedText. It keeps no state. The memo compares data by reference, so a record changed in place
 * is not drawn again, while a new object with equal fields is.
 */
import { memo } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { color } from '@/components/theme/palette'

interface Props {
  data: {
    avatar?: string
    name?: string
    crtime?: string
    content?: string
    /** The member's own. */
    is_me?: number | boolean
  }
}

/**
 * The second argument of Row names a look that the prop own switches on, so is_me of 1 or true
 * tints the ground.
 */
const { Row, Head, Column, Name, Time, Content } = makeParts(() => ({
  Row: view(
    { marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: color.gray_000 },
    { own: { backgroundColor: '#E7ECFA' } },
  ),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Column: view({ flex: 1, gap: 3 }),
  Name: text({ fontSize: 12, lineHeight: 16, color: '#383A4C' }),
  Time: text({ fontSize: 13, lineHeight: 13, color: color.gray_600 }),
  Content: view({ marginTop: 12 }),
}))

/** What somebody wrote, and when. */
export const UserTextRow = memo(({ data: { avatar, name, crtime, content, is_me } }: Props) => (
  <Row own={is_me}>
    <Head>
      <Avatar uri={avatar} size={32} shape="round" />
      <Column>
        <Name numberOfLines={1}>{name}</Name>
        <Time>{crtime}</Time>
      </Column>
    </Head>
    <Content>
      <MarkedText text={content} fontSize={14} lineHeight={20} textColor={color.gray_900} />
    </Content>
  </Row>
))
// The arrow function inside memo has no name, so developer tools need this one.
UserTextRow.displayName = 'UserTextRow'

export default UserTextRow
