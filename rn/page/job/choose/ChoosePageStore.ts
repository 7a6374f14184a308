import { isEqual } from 'es-toolkit'
import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'

/** For the page that has asked, which knows them by its `source`. */
export const tagsChosen = broadcastOf({
  action: 'broadcast_choose_tags',
  data: record({ source: text, tags: listOf(text) }, 'tags'),
})

/** With what the page was opened, and to whom it answers. */
export class ChoosePageStore {
  private source?: string
  private before: readonly string[] = []

  readonly begin = (before: readonly string[], source?: string) => {
    this.before = before
    this.source = source
  }

  readonly isChanged = (tags: readonly string[]) => !isEqual(tags, this.before)

  readonly confirm = (tags: readonly string[]) => tagsChosen.send({ source: this.source, tags: [...tags] })
}
