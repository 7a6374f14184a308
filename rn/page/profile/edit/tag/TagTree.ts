import { HeldState } from '@/core/list/HeldState'
import { forRun } from '@/core/storage/runMemory'
import { type ChosenTag, namesOf, type SkillTagNode } from '@/page/person/tag/skillTags'
import { getTags, type TagNode } from '@/page/profile/edit/tag/getTags'

/** Shared by all trees: a page can hold several. */
const order = forRun(() => ({ next: 1 }))
const nextIndex = () => order().next++

type Selected = ChosenTag & Pick<TagNode, 'index'>

interface State {
  tags: readonly TagNode[]
  /** Chosen tags that the tree may not have. */
  otherCheckedTags: readonly Selected[]
}

/** The tags that are shown, and those that are chosen. Whoever checks a tag sees what lies below it, and goes on there. */
export class TagTree extends HeldState<State> {
  constructor(roots: readonly SkillTagNode[], checked: readonly ChosenTag[], others: readonly ChosenTag[]) {
    super({ tags: getTags(roots, { isFirst: true, wanted: [...checked], nextIndex }), otherCheckedTags: others })
  }

  readonly handlePressTag = (name: string, checked: boolean) =>
    this.check(
      [{ name, checked }],
      this.state.otherCheckedTags.filter(tag => tag.name !== name),
    )

  readonly handleTagsChange = (tags: readonly Selected[]) => {
    if (tags.length === 0) return
    const old = this.state.otherCheckedTags
    const known = namesOf(old)
    this.check(tags, [...tags.filter(({ name }) => !known.includes(name)), ...old])
  }

  /** Names that were found by a search on another page. */
  readonly addFound = (names: readonly string[]) =>
    this.handleTagsChange(names.map(name => ({ name, checked: true, index: nextIndex() })))

  /** The latest first. */
  readonly getSelectedTagItems = (): readonly Selected[] => {
    const { tags, otherCheckedTags } = this.state
    const shown = new Set(namesOf(tags))
    const others = otherCheckedTags.filter(({ name }) => !shown.has(name))
    const chosen = tags.filter(({ checked, _forbidSubmit, _root }) => checked && !_forbidSubmit && !_root)
    return [...others, ...chosen].sort((one, other) => (other.index ?? 0) - (one.index ?? 0))
  }

  readonly getSelectedTags = () => namesOf(this.getSelectedTagItems())

  private check(wanted: readonly Selected[], otherCheckedTags: readonly Selected[]) {
    this.change({ tags: getTags(this.state.tags, { wanted: [...wanted], nextIndex }), otherCheckedTags })
  }
}
