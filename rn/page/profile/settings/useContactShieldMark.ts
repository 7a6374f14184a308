/*
 * Gives a mark after looking up the member's visible jobs and the stored tag, and undefined until
 * then or when there are no such jobs.
 */
import { useEffect, useState } from 'react'
import { readJson } from '@/core/host/Json'
import { getContactShieldNewTag, setContactShieldNewTag } from '@/page/person/settings/privacyApi'
import { fetchVisibleJobs } from '@/page/profile/settings/visibleJobs'

/** 2 when a member with colleagues is here for the first time, then 1. */
export function useContactShieldMark() {
  const [mark, setMark] = useState<1 | 2>()
  useEffect(() => {
    const check = async () => {
      const jobs = await fetchVisibleJobs('ProfilePrivacyPage')
      if (jobs.length === 0) return
      const { data } = readJson<{ data?: unknown }>(await getContactShieldNewTag(), {})
      setMark(data ? 1 : 2)
      // Set after the read, or the first visit would already find the tag.
      setContactShieldNewTag()
    }
    check()
  }, [])
  return mark
}
