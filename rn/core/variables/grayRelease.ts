import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'

/** Rolls a feature out to a fixed share of the members, without asking the server. */
const gray = (isChosen: (id: number) => boolean) => (member?: number | string | null) => {
  const id = Number.parseInt(String(member ?? currentPage.auth_info.u), 10)
  return AppConfig.GLU.includes(id) || isChosen(id)
}

/** About half of the members each, and one in a thousand. */
export const gray379 = gray(id => id % 379 < 189)
export const gray443 = gray(id => id % 443 < 221)
export const gray121 = gray(id => id % 1000 === 121)
