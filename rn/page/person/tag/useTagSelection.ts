import { useState } from 'react'
import { toast } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ChosenTag } from '@/page/person/tag/skillTags'

interface Options {
  first?: readonly ChosenTag[]
  /** What a tag too many is told. */
  tip?: string
  /** While the choice is being saved it takes no change: the page would close with one that was never sent. */
  isSaving?: boolean
}

/** The tags that a member has chosen, in that order, and whether they are shown at full length. */
export function useTagSelection(
  maxTagLimit: number,
  { first = [], tip = `最多只能选择${maxTagLimit}个标签`, isSaving = false }: Options = {},
) {
  const [checkedTags, setCheckedTags] = useState(first)
  const [showDetail, setShowDetail] = useState(false)

  const removeTag = useEffectEvent((name: string) => {
    if (!isSaving) setCheckedTags(tags => tags.filter(tag => tag.name !== name))
  })
  const toggleTag = useEffectEvent(({ name, _type }: ChosenTag) => {
    if (checkedTags.some(tag => tag.name === name)) return removeTag(name)
    if (isSaving) return
    if (checkedTags.length >= maxTagLimit) return toast(tip)
    setCheckedTags([...checkedTags, { name, checked: true, ...(_type !== undefined && { _type }) }])
  })
  return { checkedTags, showDetail, toggleTag, removeTag, changeDetailClick: () => setShowDetail(!showDetail) }
}
