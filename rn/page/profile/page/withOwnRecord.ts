import { isUndefined, omitBy } from 'es-toolkit'
import type { UserV3 } from '@/core/member/UserV3'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { formatUserV3ToCard, formatUserV3ToUInfo, readUInfo } from '@/page/person/data/UInfo'
import { mergeExpIntoUserInfo } from '@/page/profile/experience/mergeExpIntoUserInfo'

const told = (fields: object = {}) => omitBy({ ...fields }, isUndefined)

/** The own profile with what the own record says by now. What that does not name stays as it is. */
export function withOwnRecord(data: ProfileBasicData, user: UserV3): ProfileBasicData {
  const { uinfo, card } = data
  const { headline, custom_title } = user
  const own = formatUserV3ToUInfo(null, mergeExpIntoUserInfo(user, uinfo))
  const weibo_tags = user.weibo_tags === undefined ? undefined : own?.weibo_tags
  return {
    ...data,
    card: { ...card, ...told(formatUserV3ToCard(null, user)) },
    uinfo: readUInfo({ ...uinfo, ...told({ ...own, headline, custom_title, weibo_tags }) }),
  }
}
