import type { AuthInfo } from '@/core/page/AuthInfo'
import { accounts } from '../../world/accounts'
import type { Switches } from '../Switches'

/** The authentication record that the host hands to every screen. */
export function signedInMember({ account, version }: Switches): AuthInfo {
  const { title: _title, ...member } = accounts[account]
  return {
    channel: 'development',
    ...member,
    uid: member.u,
    version,
    appid: '3',
    access_token: member.u && `session-${member.u}`,
  }
}
