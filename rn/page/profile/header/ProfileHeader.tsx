import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { BottomTags } from '@/page/profile/header/BottomTags'
import {
  getHighestDegree,
  getHometownStr,
  getPfStr,
  getWorkTimeOrEduEndTime,
} from '@/page/profile/header/basicInfoTexts'
import { CustomTitleViewV3 } from '@/page/profile/header/CustomTitleViewV3'
import { HeaderPlaceholder } from '@/page/profile/header/HeaderPlaceholder'
import { Headline } from '@/page/profile/header/Headline'
import type { PreLoadData } from '@/page/profile/header/PreLoadData'
import { ProfileHeaderView } from '@/page/profile/header/ProfileHeaderView'
import { useSkinName } from '@/page/profile/useSkinName'

interface Props {
  preLoadData?: PreLoadData
  /** Invites the owner to write a self-introduction. */
  autoShowEditHeadline?: boolean
}

/** The top of the profile. Until the answer is here it shows what is known of the member. */
export function ProfileHeader({ preLoadData, autoShowEditHeadline }: Props) {
  const { data } = useFetchBasic()
  const { skinName } = useSkinName()
  const known = data ?? preLoadData
  if (!known?.card) return <HeaderPlaceholder />

  const infos = [getWorkTimeOrEduEndTime(known), getPfStr(known), getHighestDegree(known), getHometownStr(known, '')]
  return (
    <ProfileHeaderView card={known.card} infos={infos} skinName={skinName} title={<CustomTitleViewV3 />}>
      <Headline headline={known.uinfo?.headline} invites={autoShowEditHeadline} onPress={() => {}} />
      <BottomTags />
    </ProfileHeaderView>
  )
}
