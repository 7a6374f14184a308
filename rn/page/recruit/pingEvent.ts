import { type PingRecord, ping } from '@/core/tracking/ping'
import { readLicInfo } from '@/page/recruit/readLicInfo'

/** A record of the recruiters' pages. It tells the seat, unless the caller names another. */
export async function pingEvent(record: PingRecord) {
  ping({ ...(await readLicInfo()), ...record })
}
