import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'

/** A skill, or a group of them. */
export interface SkillTagNode {
  name: string
  sub?: readonly SkillTagNode[]
  /** Bits, see `hasFlag`. The older field counts where the newer one is 0. */
  tag_type?: number
  type?: number
  /** At most so many of those below it are shown. */
  max_children?: number
  /** Those below it are shown from the start. */
  open?: boolean | number
  checked?: boolean | number
  /** The kind of tag as which it is stored. */
  _type?: number
  _root?: boolean | number
}

const node: Shape<SkillTagNode> = record(
  {
    name: text,
    sub: value => nodes(value),
    tag_type: number,
    type: number,
    max_children: number,
    open: flag,
    checked: flag,
    _type: number,
    _root: flag,
  },
  'name',
)
const nodes = listOf(node)

/** A category of the server's tree. What belongs to the work itself has no name. */
export interface SkillTagSection {
  name?: string
  tags?: readonly SkillTagNode[]
}

export const readSections: Shape<SkillTagSection[]> = listOf(record({ name: text, tags: nodes }))

/** What a member has chosen. */
export interface ChosenTag {
  name: string
  checked?: boolean | number
  _type?: number
}

export const tagFlags = { head: 256, preset: 512 }

export const hasFlag = ({ tag_type, type }: SkillTagNode, flag: number) => ((tag_type || type || 0) & flag) === flag

export const namesOf = (tags: readonly { name: string }[]) => tags.map(({ name }) => name)
