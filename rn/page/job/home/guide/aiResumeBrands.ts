import { Platform } from 'react-native'
import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { fetchDataByUrl } from '@/page/job/home/jobTabRequests'

const state = forRun(() => ({ loading: undefined as Promise<void> | undefined, brands: [] as string[] }))

async function load() {
  const answer = await fetchDataByUrl('/sdk/member/get_dash_config', { feature: 'jobs', key: 'ai_tab_disabled_brands' })
  const { data = [] } = readAs(record({ data: listOf(text) }))(answer)
  state().brands = data.filter(Boolean).map(brand => brand.toLowerCase())
}

/** Reads once on the phones of which makers the AI resume stays off. */
export const fetchAiResumeDisabledBrands = () => (state().loading ??= load().catch(() => {}))

/** As far as is known by now. */
export function isAiResumeDisabledDevice() {
  const { Brand = '' } = Platform.constants as { Brand?: string }
  return state().brands.includes(Brand.toLowerCase())
}
