/*
 * Looks up a sample person and the employer, and returns the name, picture, line and link that
 * cards spread into themselves.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import { avatarUrl } from '../../../api/pictures/urls'
import { sampleCompanies } from '../../companies'
import { samplePeople } from '../../people'

/** A person as cards name one. */
export function personFields(id: number) {
  // An unknown id does not throw: name and `desc` are empty, while avatar and link are still made
  // from the id.
  const { name = '', company, position } = samplePeople.find(person => person.id === id) ?? {}
  const employer = sampleCompanies.find(known => known.id === company)?.name
  return {
    name,
    avatar: avatarUrl(id),
    desc: [employer, position].filter(Boolean).join(' · '),
    target: screenRoute('ContactDetail', { uid: id, dstu: id }),
  }
}
