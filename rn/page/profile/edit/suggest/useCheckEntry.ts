import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs } from '@/core/record/record'
import { post } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { useStillThere } from '@/core/util/useStillThere'
import {
  BadInputInterceptLevel,
  BadInputInterceptType,
  judged,
  showBadInputInterceptDialog,
} from '@/page/profile/edit/badInput'

const { Company, Position, School, EduDepartment } = BadInputInterceptType

const fieldTypes: Readonly<Record<string, string>> = {
  company: Company,
  government: Company,
  position: Position,
  school: School,
  department: EduDepartment,
}

interface Entry {
  value: string
  type: string
  tmp_auth_info: Partial<AuthInfo>
  /** Where it was written, for the records. */
  from?: string
}

interface Verdict {
  isOk: boolean
  /** The member means the value, though it looks wrong. */
  checkFieldPass?: true
}

async function fetchLevel({ value, type, tmp_auth_info }: Entry) {
  const field_list = toJson([{ field_type: fieldTypes[type] ?? type, field: value }])
  const url = appendParams(`${AppConfig.online_url}user/v3/batch_check_field`, tmp_auth_info)
  const response = await post(url, { body: { uid: tmp_auth_info.u, field_list } })
  const { data = [] } = await parse_json_info2(response).then(readAs(judged))
  return Math.max(0, ...data.map(({ level = 0 }) => level))
}

function askMember({ value, type, from = 'profile_sug' }: Entry, level: number): Verdict | Promise<Verdict> {
  const isSuspect = level === BadInputInterceptLevel.Suspect
  if (!isSuspect && level !== BadInputInterceptLevel.Reject) return { isOk: true }

  return new Promise(answer => {
    showBadInputInterceptDialog({
      e: { level },
      text: isSuspect ? `“${value}”看起来不太对，确认保存吗？` : `“${value}”不符合填写规范，请修改`,
      onCancel: () => answer({ isOk: false }),
      onSure: () => answer({ isOk: true, checkFieldPass: true }),
      pingParams: { from, sug_type: type },
    })
    if (!isSuspect) answer({ isOk: false })
  })
}

/**
 * Asks the server whether a name that it does not know may be used, and the member where it is in doubt. Whoever has left
 * meanwhile is asked nothing, and the name is not used.
 */
export function useCheckEntry() {
  const isThere = useStillThere()
  return async (entry: Entry): Promise<Verdict> => {
    const level = await fetchLevel(entry)
    return isThere.current ? askMember(entry, level) : { isOk: false }
  }
}
