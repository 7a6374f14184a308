import type { SkillTagNode, SkillTagSection } from '@/page/person/tag/skillTags'

const commonAbilities = '职场综合能力'

interface Rules {
  /** 1 leaves out the abilities that every work needs. */
  filterCommonTag?: number
  isStudent?: boolean
  /** The tags are those of the member's own studies. */
  isFromStudent?: boolean
}

/** The top level of what can be chosen, each with its tags. */
export function convertRootTags(
  sections: readonly SkillTagSection[],
  { filterCommonTag, isStudent, isFromStudent }: Rules = {},
): readonly SkillTagNode[] {
  const left = filterCommonTag === 1 ? sections.filter(({ name }) => name !== commonAbilities) : sections
  const [first, second] = left
  if (left.length === 1) return first?.tags ?? []
  if (left.length !== 2 || !first || !second) return []
  if (isFromStudent && !isStudent) return []

  const abilities = second.name === commonAbilities ? (second.tags ?? []) : []
  if (isStudent) return isFromStudent ? [...(first.tags ?? []).slice(0, 1), ...abilities] : abilities
  return first.name ? abilities : [{ name: '工作内容', sub: first.tags }, ...abilities]
}
