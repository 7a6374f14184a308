import { FollowButtonView } from '@/components/button/FollowButtonView'
import { followCompany } from '@/page/network/followCompany'

interface Props {
  webcid?: number | string
  /** Whether the member follows it. The list or store that holds the company keeps this in step. */
  defaultValue?: boolean | number
  source_type?: number
  /** In the colours of the company. */
  btnContentColor?: string
  btnTextColor?: string
  onFollowed?: (status: number) => void
}

/** Follows a company, or no longer. */
export function CompanyFollowButton({ webcid, defaultValue, source_type = 2, onFollowed, ...colours }: Props) {
  if (webcid === undefined) return null
  const follow = async (isFollowed: boolean) => {
    const status = await followCompany({ webcid, status: isFollowed ? 0 : 1, source_type })
    onFollowed?.(status)
    return status
  }
  return <FollowButtonView followed={defaultValue} fetchFollow={follow} {...colours} />
}
