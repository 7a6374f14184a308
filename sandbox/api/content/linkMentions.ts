import { escapeRegExp } from 'es-toolkit'
import { samplePeople } from '../../world/people'
import { mention } from '../../world/posts/marks'

/** By name, those who were chosen from the host's list, in the order of the text. Older hosts give their ids alone. */
type Chosen = Record<string, (string | { id: string })[]>

/** The text with a link for each member that it mentions; nothing when it mentions none. */
export function linkMentions(text: string, chosen = '{}') {
  const accounts: Chosen = JSON.parse(chosen)
  // A name may begin like another.
  const names = Object.keys(accounts).toSorted((one, other) => other.length - one.length)
  if (!names.length) return undefined
  return text.replace(new RegExp(`@(${names.map(escapeRegExp).join('|')})`, 'g'), (written, name) => {
    const account = accounts[name]?.shift()
    const id = Number((typeof account === 'object' ? account.id : account)?.replace('kt-', ''))
    return samplePeople.some(person => person.id === id) ? mention(id) : written
  })
}
