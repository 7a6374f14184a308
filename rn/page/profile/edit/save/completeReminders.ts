import { getData, saveData } from '@/core/storage/hostStorage'

// When the member was last reminded to complete a job or studies.

const key = 'profile_notified_complete_exp'
const day = 86_400_000

type Reminders = Record<string, Record<string, number>[]>

const read = async () => (await getData<Reminders>(key)) ?? {}

const entryOf = (reminders: Reminders, group: string, entry: string) =>
  reminders[group]?.find(record => record[entry] !== undefined)

/** Whether it was less than a day ago. */
export async function isNotifiedCompleteExp(group: string, _unused: unknown, entry: string) {
  const time = entryOf(await read(), group, entry)?.[entry]
  return time !== undefined && Date.now() - time < day
}

export async function setNotifiedCompleteExp(group: string, _unused: unknown, entry: string) {
  const reminders = await read()
  const known = entryOf(reminders, group, entry)
  if (known) known[entry] = Date.now()
  else reminders[group] = [...(reminders[group] ?? []), { [entry]: Date.now() }]
  saveData(key, reminders)
  return true
}
