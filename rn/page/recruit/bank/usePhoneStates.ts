import { once } from 'es-toolkit'
import { useState } from 'react'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { fetchWorkbenchVersion } from '@/page/recruit/talent/fetchWorkbenchVersion'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

const usual = 4

/** For the talents of each page: how they can be phoned, where the recruiter's workbench is new enough to say so. */
export function usePhoneStates() {
  const [dataVersion, setVersion] = useState(usual)
  const [fetchVersion] = useState(() => once(() => fetchWorkbenchVersion().catch(() => usual)))
  const addStates = async (talents: readonly TalentItem[]) => {
    const version = (await fetchVersion()) ?? usual
    setVersion(version)
    if (version > 3) await addPhoneStates(talents, { dataVersion: version })
  }
  return { dataVersion, addStates }
}
