import { useEffect, useState } from 'react'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

/** Whether to explain how the recommended people are met. The server is asked once, by the scene that was shown first. */
export function useShowExposureGuide(fr: string) {
  const [showExposureGuide, setShowExposureGuide] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    kt_get(`contact/v5/rec/show_exposure_guide?fr=${fr}`)
      .then(readAs(record({ show: number })))
      .then(({ show }) => show === 1 && setShowExposureGuide(true))
      .catch(() => {})
  }, [])
  return { showExposureGuide, setShowExposureGuide }
}
