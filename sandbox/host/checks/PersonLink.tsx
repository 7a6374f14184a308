/*
 * Draws one person as a row with a follow button. A tap on the button goes through `followPerson`,
 * whose broadcast changes the record that this row watches.
 */
import { observer } from 'mobx-react-lite'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { PersonRow } from '@/components/layout/PersonRow'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { followPerson, type Person } from './people'

/** Leads to the person's own page. Only this row is drawn again when its person is followed. */
export const PersonLink = observer(function PersonLink({ person }: { person: Person }) {
  const page = usePageContext()
  const { id, followed } = watchRecord(person)
  // The button hands over its present state, so the opposite is sent: 0 if the person is followed
  // now, 1 if not.
  return (
    <PersonRow
      person={person}
      right={<FollowButtonView followed={followed} fetchFollow={now => followPerson(id, now ? 0 : 1)} />}
      onPress={() => openSchemaThrottle(page, screenRoute('PersonPage', { id }))}
    />
  )
})
