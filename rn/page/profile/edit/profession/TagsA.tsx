/*
 * Shows a loader until the tags arrive, then offers them as chips of which one can be chosen.
 */
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { BlockLoader } from '@/components/page/BlockLoader'
import { keyOf, type SubMajorTag } from '@/page/profile/edit/profession/subMajorTags'

interface Props {
  /** Nothing while they are on their way. */
  tags?: readonly SubMajorTag[]
  chosen: readonly SubMajorTag[]
  onChoose: (tag: SubMajorTag) => void
}

/** Finer directions to choose from. */
export function TagsA({ tags, chosen, onChoose }: Props) {
  // An empty list is not loading: it gets past this line and draws chips without options.
  if (!tags) return <BlockLoader status="loading" />
  // Chips know keys alone, so a toggled key is looked up in tags again; a key that is not there
  // calls nothing.
  return (
    <ChoiceChips
      isSingle
      onPage
      options={tags.map(tag => ({ value: keyOf(tag), label: tag.tag_name }))}
      chosen={chosen.map(keyOf)}
      onToggle={key => tags.filter(tag => keyOf(tag) === key).forEach(onChoose)}
    />
  )
}
