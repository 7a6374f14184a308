import { HuntingInfoStyles } from '@/page/job/preference/HuntingInfoStyles'

interface Props {
  item: {
    /** What work somebody looks for. */
    job_exception?: { positions?: readonly string[]; salary_str?: string }
  }
}

const { WrapperHunttingInfo, HunttingNameText, MainInfoText } = HuntingInfoStyles

/** In the row of a list: the positions and the salary that somebody expects. */
export function HuntingPreferenceSummary({ item }: Props) {
  const { positions, salary_str } = item.job_exception ?? {}
  if (!positions?.length || !salary_str) return null
  return (
    <WrapperHunttingInfo>
      <HunttingNameText>求职偏好</HunttingNameText>
      <MainInfoText numberOfLines={1}>{`${positions.join(' | ')} ${salary_str}`}</MainInfoText>
    </WrapperHunttingInfo>
  )
}
