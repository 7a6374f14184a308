import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchSkinPreview } from '@/page/person/data/useFetchSkinPreview'
import { getSkinName, LEVEL_HOME_STYLE_NAME_LIST, MEMBER_HOME_STYLE_NAME_LIST } from '@/page/person/skins'

/** The skin that a profile shows: one that its owner tries on, else the chosen one, as long as the owner may have it. */
export function useSkinName() {
  const { data } = useFetchBasic()
  const { data: tried } = useFetchSkinPreview()
  if (tried?.preview) return { skinName: getSkinName(tried) }

  const skinName = getSkinName(data)
  const { mem_st, vip_status } = data?.card ?? {}
  const isReserved =
    (mem_st !== 1 && MEMBER_HOME_STYLE_NAME_LIST.includes(skinName)) ||
    (vip_status !== 1 && LEVEL_HOME_STYLE_NAME_LIST.includes(skinName))
  return { skinName: isReserved ? '' : skinName }
}
