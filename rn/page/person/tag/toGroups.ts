import { uniqBy } from 'es-toolkit'
import { hasFlag, type SkillTagNode, tagFlags } from '@/page/person/tag/skillTags'

export interface TagGroup {
  name: string
  tags: readonly SkillTagNode[]
}

/** The tags that can be chosen without a tree. A head is no tag itself: those below it stand in its place. */
export const toGroups = (roots: readonly SkillTagNode[]): TagGroup[] =>
  roots.flatMap(({ name, sub = [] }) => {
    const tags = sub.flatMap(tag => (hasFlag(tag, tagFlags.head) ? (tag.sub ?? []) : tag))
    const leaves = uniqBy(tags, tag => tag.name).map(({ sub: _below, ...tag }) => tag)
    return leaves.length > 0 ? { name, tags: leaves } : []
  })
