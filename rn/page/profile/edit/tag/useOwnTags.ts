import { useState } from 'react'
import { toast } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type ChosenTag, namesOf } from '@/page/person/tag/skillTags'
import { useTagSelection } from '@/page/person/tag/useTagSelection'
import { cleanTagName } from '@/page/profile/edit/tag/tagKeywords'

export const mostTags = 8

/** The choice among offered tags, with those that the member has added in words of his own. */
export function useOwnTags(first: readonly ChosenTag[], offered: readonly ChosenTag[], isSaving: boolean) {
  const selection = useTagSelection(mostTags, { first, tip: `最多选择${mostTags}个技能标签`, isSaving })
  const { checkedTags, toggleTag, removeTag } = selection
  // What was chosen before the tags have come may be one of them.
  const [known, setKnown] = useState(() => namesOf(first))
  const customTags = known.filter(name => !offered.some(tag => tag.name === name))

  return {
    ...selection,
    customTags,
    addTag(typed: string) {
      const name = cleanTagName(typed)
      if (!name || isSaving) return
      const isChosen = checkedTags.some(tag => tag.name === name)
      const same = offered.find(tag => tag.name === name)
      if (same) return isChosen || toggleTag(same)
      if (customTags.includes(name)) return
      if (customTags.length >= mostTags) return toast(`最多支持${mostTags}个自定义标签`)
      setKnown([...known, name])
      toggleTag({ name })
    },
    deleteTag: useEffectEvent((name: string) => {
      if (!isSaving) setKnown(known.filter(other => other !== name))
      removeTag(name)
    }),
  }
}
