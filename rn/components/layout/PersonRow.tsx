import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { type Contact, ContactAvatar } from '@/components/avatar/ContactAvatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import type { Judged } from '@/components/member/judge'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

export interface RowPerson extends Contact, Judged {
  company?: string | null
  position?: string | null
}

interface Props {
  person: RowPerson
  /** After the name and its verification mark, such as a level or a medal. They stay whole when the name is cut. */
  badges?: ReactNode
  /** Under the name, in the place of company and position. */
  line?: string
  /** A further, quieter line. */
  note?: string
  /** Under all of these, such as what somebody offers. */
  children?: ReactNode
  /** At the right end: a button with a handler of its own, a time, an arrow. */
  right?: ReactNode
  /** On a tap anywhere else. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Row, Lines, NameLine, Name, Career, Place, Position, Note } = makeParts(tokens => {
  const career = { fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }
  return {
    Row: touchable({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 12,
      backgroundColor: tokens['bg-card'],
    }),
    Lines: view({ flex: 1, gap: 2 }),
    NameLine: view({ flexDirection: 'row', alignItems: 'center' }),
    Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Career: view({ flexDirection: 'row' }),
    // A long company's name leaves the position to be seen.
    Place: text({ ...career, flexShrink: 1 }),
    Position: text({ ...career, maxWidth: '65%' }),
    Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  }
})

/** A person in a list: who it is, what they do, and what can be done about them. */
export function PersonRow({ person, badges, line, note, children, right, onPress, style }: Props) {
  const { name, company, position } = person
  const place = line ?? (company || position)
  const hasButton = Boolean(right)
  return (
    <Row
      accessible={!hasButton}
      accessibilityRole={hasButton || !onPress ? 'none' : 'button'}
      activeOpacity={0.6}
      disabled={!onPress}
      onPress={onPress}
      style={style}
    >
      <ContactAvatar contact={person} avatar_size="l" border />
      <Lines>
        <NameLine>
          <Name numberOfLines={1}>{name}</Name>
          {getContactVImageByUser({ userInfo: person })}
          {badges}
        </NameLine>
        {place ? (
          <Career>
            <Place numberOfLines={1}>{place}</Place>
            {line === undefined && company && position ? <Position numberOfLines={1}>{`·${position}`}</Position> : null}
          </Career>
        ) : null}
        {note ? <Note numberOfLines={1}>{note}</Note> : null}
        {children}
      </Lines>
      {right}
    </Row>
  )
}
