import type { AuthInfo } from '@/core/page/AuthInfo'
import { avatarUrl } from '../../api/pictures/urls'
import { accounts } from '../../world/accounts'
import { sampleCompanies } from '../../world/companies'
import { samplePeople } from '../../world/people'

/** The named configuration that the host keeps; its payload stands under `data`. */
export const configRecords: Record<string, { data: object }> = {
  content: {
    data: { expand_list_cache: 1800, foreground_refresh_interval: 1800, publish: { gossip: { cmty_identity: 1 } } },
  },
  gossip_config: { data: { invalid_status: 0, show_company_unjudge_risk: 1 } },
  job_config: { data: { job_company_tab_ab: 0 } },
}

/** Experiment values that differ from the fallback that a page names. */
export const experiments: Record<string, unknown> = {}

/** The host's copy of the signed-in member. */
export function memberRecord({ u, mem_info }: AuthInfo) {
  const person = samplePeople.find(({ id }) => String(id) === u)
  if (!person) return { id: Number(u) }
  const { id, name, gender, position, city, motto } = person
  const company = sampleCompanies.find(known => known.id === person.company)?.name
  const avatar = avatarUrl(id)
  return {
    id,
    name,
    realname: name,
    avatar,
    gender: gender === 'male' ? 1 : 2,
    company,
    position,
    city,
    motto,
    // A new member has yet to fill in the card.
    status: u === accounts.newcomer.u ? 110 : 1,
    ...mem_info,
  }
}
