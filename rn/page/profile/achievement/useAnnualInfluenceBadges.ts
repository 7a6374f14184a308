/*
 * Asks the server for the members listed under one year and gives the page's member a single badge
 * when `dstu` is among them. The schema, the lookup and the badge text all use the same year, so
 * they change together. Without an answer the list is empty.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import influence from '@/resource/profile/achievement/influence.png'

export interface InfluenceBadge {
  icon: string
  icon_new: string
  iconUrl: string
  text: string
  /** A tap leads nowhere. */
  no_jump: boolean
}

const year = '2021'
const members = record({ [year]: asItCame<unknown>() })
const icon = getResourceUri({ url: influence })
/**
 * One object for every caller, so nobody may write to it.
 */
const badge: InfluenceBadge = { icon, icon_new: icon, iconUrl: icon, text: `${year}影响力专家`, no_jump: true }

/** For whom counted most in an industry. */
export function useAnnualInfluenceBadges(): InfluenceBadge[] {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const { data } = useProfileRequest('sdk/profile/annual/industry/influence/tags', members)
  // The list is typed unknown, hence the array test below.
  const chosen = data?.[year]
  // The server lists numbers, and means no text.
  return Array.isArray(chosen) && chosen.includes(Number(dstu)) ? [badge] : []
}
