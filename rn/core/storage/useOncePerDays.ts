import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

/** Whether a prompt may show, which it does at most once in so many days for each member. */
export function useOncePerDays({ storageKey, expireDays = 1 }: { storageKey?: string; expireDays?: number }) {
  const { u } = usePageContext().auth_info
  const key = storageKey && `${storageKey}_${u ?? ''}`
  const today = dayjs().format('YYYY-MM-DD')
  const [show, setShow] = useState(false)

  useEffect(() => {
    let isCurrent = true
    mayShow(key, u, expireDays, today).then(allowed => isCurrent && setShow(allowed))
    return () => {
      isCurrent = false
    }
  }, [key, u, expireDays, today])

  const setNativeCache = (date = today) => key && setCacheData(key, { date })
  const markAsShown = () => {
    if (!key) return
    setNativeCache()
    setShow(false)
  }
  return { show, markAsShown, setNativeCache }
}

async function mayShow(key: string | undefined, u: string | undefined, expireDays: number, today: string) {
  if (!key) return true
  if (Number.parseInt(u ?? '', 10) <= 0) return false

  const mark = await getCacheData<{ date?: string }>(key)
  // An unreadable date lies no number of days back, and must not hide the prompt for good.
  return !mark?.date || !(dayjs(today).diff(mark.date, 'day') < expireDays)
}
