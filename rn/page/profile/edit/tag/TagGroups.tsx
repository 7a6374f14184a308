import { memo } from 'react'
import type { SkillTagNode } from '@/page/person/tag/skillTags'
import type { TagGroup } from '@/page/person/tag/toGroups'
import { SkillTagChip } from '@/page/profile/edit/tag/SkillTagChip'
import { TagFlow, TagTitle } from '@/page/profile/edit/tag/tagParts'

interface Props {
  groups: readonly TagGroup[]
  /** The names of the chosen ones. */
  chosen: readonly string[]
  onPress: (tag: SkillTagNode) => void
}

/** Tags to choose from, each group under its title. */
export const TagGroups = memo(({ groups, chosen, onPress }: Props) =>
  groups.map(({ name, tags }) => (
    <TagFlow key={name}>
      <TagTitle>{name}</TagTitle>
      {tags.map(tag => (
        <SkillTagChip key={tag.name} tag={tag} isChecked={chosen.includes(tag.name)} onPress={onPress} />
      ))}
    </TagFlow>
  )),
)
