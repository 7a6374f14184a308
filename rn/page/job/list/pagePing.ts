import { ping } from '@/page/job/jobPing'

const tabs: Record<number, string | undefined> = { 1: 'recommend', 2: 'viewed', 3: 'delivered' }

/** A record of a page of jobs, with the tab that it is about. */
export function pagePing(event_name: string, tabNumber: number) {
  const tab = tabs[tabNumber]
  if (tab) ping(event_name, { tab })
}
