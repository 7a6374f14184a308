/*
 * Shows the people found through search as a row of cards that open a profile or can be removed.
 * The list belongs to the $store passed in: this component asks it to reload when another member
 * was looked at, and to drop a card once the server has removed the person. The delete marks are
 * shared with other parts of the history through useDeleteMarks, so a single call here serves all
 * cards.
 */
import { useEffect, useRef } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useLastFoundMember } from '@/page/profile/useMemberSearchHistoryAction'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'
import { useDeleteMarks } from '@/page/search/history/useDeleteMarks'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

interface Props {
  member_search_history: readonly ContactCardData[]
  /**
   * The list arrives as its own prop beside the store, so the owner has to render again with a new
   * list after a change.
   */
  $store: {
    getMemberSearchHistory: () => unknown
    /** Takes the card out of the list. The server has agreed by then. */
    deleteMemberSearchHistory: (id?: number | string) => unknown
    loadData: () => unknown
  }
}

const { Row, Card, Name, Career, Remove } = makeParts(tokens => ({
  Row: scrollView({ flexGrow: 0, paddingTop: 12, paddingHorizontal: 2 }),
  Card: touchable({ alignItems: 'center', width: 76, paddingHorizontal: 4 }),
  Name: text({
    marginTop: 6,
    maxWidth: '100%',
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-primary'],
  }),
  Career: text({ maxWidth: '100%', fontSize: 11, lineHeight: 16, color: tokens['common-tertiary'] }),
  Remove: touchable({
    position: 'absolute',
    top: -2,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: tokens['tag-filter-bg'],
  }),
}))

/** People whom the member has looked at from a search, side by side. */
export function SearchHistoryLadyGentlemenGroup({ member_search_history, $store }: Props) {
  // The functions are taken off the store and called without it, so an implementation must not
  // rely on "this"; arrow fields or closures work.
  const { getMemberSearchHistory, deleteMemberSearchHistory } = $store
  const [last] = useLastFoundMember()
  // Starts with the value at mount, so the first run of the effect loads nothing. Only a later
  // change of the last member asks for a new list.
  const known = useRef(last)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another person was looked at
  useEffect(() => {
    if (known.current === last) return
    known.current = last
    getMemberSearchHistory()
  }, [last])

  // Called once for the row and not in each card: its cleanup on unmount ends the delete mode, so
  // with a call per card, removing one person would hide the marks on all the others.
  const marks = useDeleteMarks('people')
  // An empty list is checked only after the hooks, so the effect above still runs and can fill a
  // row that shows nothing yet.
  if (member_search_history.length === 0) return null
  return (
    <Row horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {member_search_history.map(person => (
        <FoundPerson key={keyOfContact(person)} person={person} marks={marks} onDeleted={deleteMemberSearchHistory} />
      ))}
    </Row>
  )
}

interface PersonProps {
  person: ContactCardData
  marks: ReturnType<typeof useDeleteMarks>
  onDeleted: (id?: number | string) => unknown
}

function FoundPerson({ person, marks, onDeleted }: PersonProps) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { id, name, position, company, trackable_token } = person
  // The card goes only after the request has succeeded. If it throws, onDeleted is not reached and
  // the person stays in the list.
  const { send } = useSending(async () => {
    await sendRequest({ ...searchPaths.deleteMemberHistory, params: { uid2: id } })
    onDeleted(id)
  })
  // Passed through beforePress below, so while a long press has brought up the marks, a tap on the
  // card only puts them away and the next one opens the profile. The small remove button calls
  // send directly and is not affected by this.
  const open = () =>
    openSchemaThrottle(page, screenRoute('ContactDetail', { uid: id, dstu: id, trackable_token, fr: 'search_history' }))
  return (
    <Card accessibilityRole="none" onPress={marks.beforePress(open)} onLongPress={marks.onLongPress}>
      <ContactAvatar contact={person} avatar_size="l" border />
      <Name numberOfLines={1}>{name}</Name>
      <Career numberOfLines={1}>{position || company}</Career>
      {marks.areMarksShown ? (
        <Remove accessibilityLabel={`从历史中删除${name ?? ''}`} hitSlop={8} onPress={send}>
          <IconPicture kind="close" size={8} color={tokens['common-tertiary']} />
        </Remove>
      ) : null}
    </Card>
  )
}
