import { PersonRow } from '@/components/layout/PersonRow'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { Person } from './people'

/** Leads to the person's own page. */
export function PersonLink({ person }: { person: Person }) {
  const page = usePageContext()
  const open = () => openSchemaThrottle(page, screenRoute('PersonPage', { id: person.id }))
  return <PersonRow person={person} onPress={open} />
}
