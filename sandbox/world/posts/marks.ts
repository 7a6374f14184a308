import { screenRoute } from '@/core/navigation/screenRoute'
import { samplePeople } from '../people'

/** A member's name in a post's text, as whoever wrote it chose it from a list. */
export function mention(id: number) {
  const name = samplePeople.find(person => person.id === id)?.name
  return `<dref t=1 v=${id} token=m${id} cs=#1641B9>@${name}</dref>`
}

export const topicLink = (id: number, name: string) =>
  `<dref t=14 v=${encodeURIComponent(screenRoute('GlobalTopicDetailPage', { id }))} cs=#1641B9>#${name}#</dref>`
