/*
 * Turns a flag into a small record for `getContactVImageByUser`. It carries no `judge`, so the
 * company's mark can never appear here.
 */
import type { ImageProps } from 'react-native'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'

interface Props {
  isPositionJudge?: boolean
  inline?: boolean
  style?: ImageProps['style']
}

/** The verification mark after a job title. */
export const PositionVerifiedMark = ({ isPositionJudge, inline, style }: Props) =>
  getContactVImageByUser({
    userInfo: { position_judge: isPositionJudge ? 1 : 0 },
    componentParams: { inline, isUIV6: true, style },
  })
