import type { FetchOptions } from '@/components/picker/FetchOptions'

/** Whether the letters of the keyword stand in the label in their order, as those of 网金 do in 互联网金融. */
function match(label: string, keyword: string) {
  let place = 0
  for (const letter of keyword.replace(/\s/g, '')) {
    place = label.indexOf(letter, place) + 1
    if (place === 0) return false
  }
  return true
}

/** The industries that a keyword may mean; all of them without one. */
export const fetchIndustry: FetchOptions = async (_page, { keyword }) => {
  const { industries } = await import('@/components/picker/industries')
  const list = industries.filter(({ label }) => label.includes(keyword) || match(label, keyword))
  return [{ list, remain: false }, 0]
}
