import { useEffect, useState } from 'react'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { getGlobalConfig } from '@/core/storage/hostConfig'

const role = record({ username_type: number, name: text }, 'username_type')

/** A name under which a topic can be made. */
export interface UserRole extends Shaped<typeof role> {}

/** Those of a list that can be chosen. */
export const userRolesIn = listOf(role)

/** The names from which the member may choose: those that are given at first, else what the deployment offers. */
export function useAllUserRole(given?: readonly UserRole[]) {
  const [offered, setOffered] = useState(given)
  const isGiven = Boolean(given)

  useEffect(() => {
    if (isGiven) return
    getGlobalConfig<{ normal_topic_pub_usernames?: UserRole[] }>('gossip_config').then(({ data }) =>
      setOffered(data?.normal_topic_pub_usernames),
    )
  }, [isGiven])
  return offered
}
