import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobConstants } from '@/page/job/huntingPreferenceApi'
import type { GetZhaopinConstData } from '@/page/job/preference/PreferenceState'
import { showSalarySug } from '@/page/job/preference/preferencePickers'

interface Options {
  salary_info: HuntingPreference['salary_info']
  constData?: JobConstants
  getZhaopinConstData: GetZhaopinConstData
  onChosen: (salary_info: HuntingPreference['salary_info']) => void
}

/** Asks what the member expects to earn. The salaries may still be on their way: it opens once, however often it is tapped. */
export function useSalaryChoice({ salary_info, constData, getZhaopinConstData, onChosen }: Options) {
  const { react_id } = usePageContext()
  // The member may change other wishes meanwhile.
  const take = useEffectEvent(onChosen)
  const ask = async () =>
    showSalarySug({
      react_id,
      jobWantedSettings: { salary_info },
      constData,
      getZhaopinConstData,
      updateStateData: ({ jobWantedSettings } = {}) => take(jobWantedSettings?.salary_info),
    })
  return useSending(() => showProgressWhenSlow(ask())).send
}
