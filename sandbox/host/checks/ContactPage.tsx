/*
 * Shows a contact with its relation and note, and opens the form that changes them. The contact is
 * loaded by the route's `id`, with `followNotes` handed to `useRecord` as what to follow. The row
 * then watches the loaded record.
 */
import { observer } from 'mobx-react-lite'
import { PersonRow } from '@/components/layout/PersonRow'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { watchRecord } from '@/core/store/sharedRecord'
import { type Contact, followNotes, getContact } from './contacts'

const route = record({ id: number })

/** Shows what `ContactNotePage` saves. */
export default function ContactPage() {
  const { id } = useRoute(route)
  const contact = useRecord({ fetcher: getContact, filter: { id }, follow: followNotes })
  return (
    <Page pageTitle="联系人">
      <RecordLoader record={contact}>{found => <ContactRow contact={found} />}</RecordLoader>
    </Page>
  )
}

/**
 * An observer of its own, because MobX tracks only what is read while an observer renders, and
 * `ContactPage` is none.
 */
const ContactRow = observer(function ContactRow({ contact }: { contact: Contact }) {
  const page = usePageContext()
  const { id, relation, note } = watchRecord(contact)
  // Joins what there is: `同事 · 爱喝茶` with both, just `同事` without a note, and an invitation to add
  // one when both are empty.
  return (
    <PersonRow
      person={contact}
      note={[relation, note].filter(Boolean).join(' · ') || '添加备注'}
      onPress={() => openSchemaThrottle(page, screenRoute('ContactNotePage', { id }))}
    />
  )
})
