import { useState } from 'react'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { askVersionOnce } from '@/page/recruit/talent/fetchWorkbenchVersion'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

/** For the talents of each page: how they can be phoned, where the recruiter's workbench is new enough to say so. */
export function usePhoneStates() {
  const [dataVersion, setVersion] = useState(4)
  const [fetchVersion] = useState(askVersionOnce)
  const addStates = async (talents: readonly TalentItem[]) => {
    const version = await fetchVersion()
    setVersion(version)
    if (version > 3) await addPhoneStates(talents, { dataVersion: version })
  }
  return { dataVersion, addStates }
}
