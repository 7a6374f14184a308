import { BlockLoader } from '@/components/page/BlockLoader'
import { ChipRow, ChoiceChip } from '@/page/profile/edit/profession/ChoiceChip'
import { keyOf, type SubMajorTag } from '@/page/profile/edit/profession/subMajorTags'

interface Props {
  /** Nothing while they are on their way. */
  tags?: readonly SubMajorTag[]
  chosen: readonly SubMajorTag[]
  onChoose: (tag: SubMajorTag) => void
}

/** Finer directions to choose from. */
export function TagsA({ tags, chosen, onChoose }: Props) {
  if (!tags) return <BlockLoader status="loading" />
  const keys = chosen.map(keyOf)
  return (
    <ChipRow accessibilityRole="radiogroup">
      {tags.map(tag => (
        <ChoiceChip
          key={keyOf(tag)}
          name={tag.tag_name}
          isChosen={keys.includes(keyOf(tag))}
          onPress={() => onChoose(tag)}
        />
      ))}
    </ChipRow>
  )
}
