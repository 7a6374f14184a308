import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState, useSyncExternalStore } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, listOf, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { convertRootTags } from '@/page/person/tag/convertRootTags'
import type { ChosenTag, SkillTagSection } from '@/page/person/tag/skillTags'
import type { TagNode } from '@/page/profile/edit/tag/getTags'
import { SkillTagChip } from '@/page/profile/edit/tag/SkillTagChip'
import { TagTree } from '@/page/profile/edit/tag/TagTree'
import { TagFlow, TagTitle } from '@/page/profile/edit/tag/tagParts'

interface Props {
  ref?: Ref<TagTree>
  sections?: readonly SkillTagSection[]
  /** Checked at first, where the tree has them. */
  checkedTags?: readonly ChosenTag[]
  /** Chosen at first, though the tree may not have them. */
  initialCheckedTags?: readonly ChosenTag[]
  filterCommonTag?: number
  isStudent?: boolean
  isFromStudent?: boolean
  updateCheckTags: (tags: readonly ChosenTag[]) => void
  ping: (fields: { ping_type: string; [field: string]: unknown }) => void
  /** Stands in the place of a tree without tags. */
  whenEmpty?: ReactNode
}

const found = broadcastOf({
  action: 'tag_search_result',
  data: record({ react_id: id, tags: listOf(text) }, 'react_id', 'tags'),
})

/** Two groups may have a tag of one name. Places would not do: what is revealed moves all that follows. */
function withKeys(tags: readonly TagNode[]) {
  const times = new Map<string, number>()
  return tags.map(tag => {
    const time = (times.get(tag.name) ?? 0) + 1
    times.set(tag.name, time)
    return [`${time} ${tag.name}`, tag] as const
  })
}

/** The server's tree of skills, from which a member chooses. It is made once, of what it is given first. */
export function TagsSelector({
  ref,
  sections = [],
  checkedTags = [],
  initialCheckedTags = [],
  updateCheckTags,
  ping,
  whenEmpty = null,
  ...rules
}: Props) {
  const { react_id } = usePageContext()
  const [tree] = useState(() => new TagTree(convertRootTags(sections, rules), checkedTags, initialCheckedTags))
  const state = useSyncExternalStore(tree.subscribe, tree.getState)
  useImperativeHandle(ref, () => tree, [tree])

  const tell = useEffectEvent(updateCheckTags)
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever has changed may be a choice
  useEffect(() => tell(tree.getSelectedTagItems()), [tree, state])
  useBroadcast(found, ({ react_id: asker, tags }) => {
    if (isSameId(asker, react_id)) tree.addFound(tags)
  })

  const press = useEffectEvent(({ name, checked }: TagNode) => {
    tree.handlePressTag(name, !checked)
    ping({ ping_type: 'update_tags', name, checked: !checked })
  })

  if (state.tags.length === 0) return whenEmpty
  return (
    <TagFlow>
      {withKeys(state.tags).map(([key, tag]) =>
        tag.level === 1 ? (
          <TagTitle key={key}>{tag.name}</TagTitle>
        ) : (
          <SkillTagChip key={key} tag={tag} isChecked={Boolean(tag.checked)} onPress={press} />
        ),
      )}
    </TagFlow>
  )
}
