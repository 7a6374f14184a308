import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What joins two people, in the server's order. */
export const getRelationDescArr = ({ relations = '' }: ContactCardData) => relations.split('，').filter(Boolean)

/** What all people of a list have in common with the member: no card repeats it. */
const relationOfList: Record<string, string> = {
  nofr_colleagues: '同事',
  nofr_schoolmates: '校友',
  nofr_hometown: '同乡',
  nofr_major: '同行',
}

export const getCmfs = (count?: number) => (count ? [`${count}个共同好友`] : [])

/** Why this person is recommended. What the server says wins over all. */
export function lightLines(card: ContactCardData, { from = '', cmf_count = 0 } = {}) {
  const { lightdata, profession, major } = card
  if (lightdata?.length) return lightdata.flatMap(({ lightspot }) => lightspot || [])
  if (cmf_count <= 0) return [[profession, major].filter(Boolean).join('·')].filter(Boolean)

  const relations = getRelationDescArr(card)
  const isBoth = from === 'nofr_colleagues' && relations.includes('同事') && relations.includes('前同事')
  const untold = isBoth ? '前同事' : relationOfList[from]
  return [...relations.filter(relation => relation !== untold), ...getCmfs(cmf_count)]
}
