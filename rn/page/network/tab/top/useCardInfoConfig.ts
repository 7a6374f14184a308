import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { getCardV2Theme, getSpecialTheme, getTheme, type SkinTheme, useIsFieldStyleVariable } from '@/page/person/skins'
import { useSkinName } from '@/page/person/useSkinName'

/** The skin of the member's own page. A campaign's covers the chosen one. */
export function useRealSkinName() {
  const { data } = useFetchBasic()
  const { skinName } = useSkinName()
  return String(data?.activitySkin || skinName)
}

/** How the tab's top bar looks with the skin of the member's own page. */
export function useCardInfoConfig(): Partial<SkinTheme> {
  const { data } = useFetchBasic({ silent: 0 })
  const { skinName } = useSkinName()
  const isFieldStyle = useIsFieldStyleVariable()
  if (data?.activitySkin) return getSpecialTheme(String(data.activitySkin))
  return isFieldStyle ? getCardV2Theme(skinName) : getTheme(skinName, true)
}
