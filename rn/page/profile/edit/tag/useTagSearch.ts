import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { SkillTagNode, SkillTagSection } from '@/page/person/tag/skillTags'

/** The sections with the tags that have the word in their name or below them. Tags without any below them stay. */
export function filterSections(sections: readonly SkillTagSection[], typed: string): readonly SkillTagSection[] {
  if (!typed.trim()) return sections
  const word = typed.toLowerCase()
  const has = ({ name }: SkillTagNode) => name.toLowerCase().includes(word)
  const filtered = (tag: SkillTagNode) => {
    if (!tag.sub || has(tag)) return tag
    const sub = tag.sub.filter(has)
    return sub.length > 0 ? { ...tag, sub } : []
  }
  return sections.map(section => (section.tags ? { ...section, tags: section.tags.flatMap(filtered) } : section))
}

/** A search field that leaves of a tree what fits. */
export function useTagSearch(
  sections: readonly SkillTagSection[],
  setShown: (sections: readonly SkillTagSection[]) => void,
) {
  const [searchKeyword, setSearchKeyword] = useState('')
  const [isInputFocus, setIsInputFocus] = useState(false)
  const onSearchChange = (text: string) => {
    setSearchKeyword(text)
    setShown(filterSections(sections, text))
  }
  const cancelSearchText = () => {
    setIsInputFocus(false)
    onSearchChange('')
    Keyboard.dismiss()
  }
  return { searchKeyword, isInputFocus, onSearchChange, cancelSearchText, setIsInputFocus }
}
