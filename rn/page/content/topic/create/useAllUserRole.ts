import { useEffect, useState } from 'react'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { getGlobalConfig } from '@/core/storage/hostConfig'

const role = record({ username_type: number, name: text }, 'username_type')

/** A name under which a topic can be made. */
export interface UserRole extends Shaped<typeof role> {}

/** Those of a list that can be chosen. */
const userRolesIn = listOf(role)

/** Where the deployment offers none. */
const usual: readonly UserRole[] = [
  { username_type: 1, name: '社区昵称' },
  { username_type: 6, name: '实名' },
]

/** The names from which the member may choose: those that are given at first, else what the deployment offers. */
export function useAllUserRole(given?: readonly UserRole[]) {
  const [offered, setOffered] = useState<readonly UserRole[] | undefined>(given && userRolesIn(given))
  const isGiven = Boolean(given)

  useEffect(() => {
    if (isGiven) return
    getGlobalConfig<{ normal_topic_pub_usernames?: UserRole[] }>('gossip_config').then(({ data }) => {
      const roles = userRolesIn(data?.normal_topic_pub_usernames) ?? []
      setOffered(roles.length > 0 ? roles : usual)
    })
  }, [isGiven])
  return offered
}
