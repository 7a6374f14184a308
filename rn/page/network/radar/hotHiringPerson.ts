import type { RadarItem } from '@/page/network/radar/RadarItem'

/** Hot-hiring lists name people by varying fields. Who needs nothing put right stays the same record. */
export function hotHiringPerson(item: RadarItem): RadarItem {
  const uid = Number(item.uid) || Number(item.id) || 0
  const id = Number(item.id) || uid
  const ktid = item.ktid || (id === 0 ? '' : String(id))
  const name = item.real_name || item.name || ''
  const isRight = item.uid === uid && item.id === id && item.ktid === ktid && item.name === name
  return isRight ? item : { ...item, uid, id, ktid, name }
}
