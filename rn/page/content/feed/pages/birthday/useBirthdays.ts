/*
 * Makes one birthday store per mounted component and sets its request before the first load.
 */
import { useEffect, useState } from 'react'
import { BirthdayFeedListStore } from '@/page/content/feed/pages/birthday/BirthdayFeedListStore'

/** The friends' birthdays, loaded once. An observer reads them. */
export function useBirthdays() {
  const [store] = useState(() => {
    const birthdays = new BirthdayFeedListStore()
    birthdays.initStore({ support_network_template_card: 1 })
    return birthdays
  })
  // What `listen` returns is the effect's cleanup, so listening ends on unmounting.
  useEffect(() => {
    store.initDataIfNeed()
    return store.listen()
  }, [store])
  return store
}
