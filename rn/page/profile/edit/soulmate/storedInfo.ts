import { getUserInfo, type InterestTag, type SoulmateInfo, saveUserInfo } from '@/page/person/soulmateApi'
import { soulmateInfoChanged } from '@/page/profile/edit/soulmate/soulmateInfoChanged'

export interface SoulmateValues {
  description: string
  selected_tags: readonly InterestTag[]
  /** 0: the member is not recommended to others. */
  is_rec: number
}

export const valuesOf = ({ description = '', interest_tags = [], is_rec = 1 }: SoulmateInfo = {}): SoulmateValues => ({
  description,
  selected_tags: interest_tags,
  is_rec,
})

export const fetchInfo = async () => (await getUserInfo()).data ?? {}

/** Saves all of it, and tells the other pages. Answers what the server has to say. */
export async function saveInfo({ description, selected_tags, is_rec }: SoulmateValues, fr: string) {
  const reply = await saveUserInfo({ description, tag_ids: selected_tags.map(({ id }) => id).join(','), is_rec, fr })
  soulmateInfoChanged.send({ selected_tags: [...selected_tags], description })
  return reply.msg
}
