import dayjs from 'dayjs'
import { useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

export const today = () => dayjs().format('YYYY-MM-DD')

/** A guide that is shown once a day: whether it is, and when the member last saw it. */
export function useBoostCloseGuideShowed() {
  const { u } = usePageContext().auth_info
  const [showed, onChangeShowed] = useState(false)
  const key = `network_boost_close_guide_showed_${u}`
  const date = today()
  return {
    showed,
    onChangeShowed,
    getShowedCache: async () => (await getCacheData<{ date?: string }>(key))?.date ?? '',
    setShowedCache: () => setCacheData(key, { date }),
  }
}
