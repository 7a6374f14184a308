import { isSameId } from '@/core/util/isSameId'

interface Someone {
  id?: number | string
  dist?: number
  gender?: number
}

const pronouns = ['TA', '他', '她', '它', '牠', '祂', '驰']

/** How a page speaks of a member. */
export const genderText = ({ id, dist, gender = 0 }: Someone, ownId?: number | string) =>
  isSameId(id, ownId) || dist === 0 ? '我' : (pronouns[gender] ?? 'TA')
