import { useEffect, useState } from 'react'
import { Settling } from '@/components/touch/Settling'
import { readAs, record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchSkinPreview } from '@/page/person/data/useFetchSkinPreview'
import { useProfileExposureComponent } from '@/page/profile/promotion/useProfileExposureComponent'

const period = record({ in_exposure: asItCame<unknown>() })
const askPeriod = () => kt_get('/member/exposure/check_is_in_exposure').then(readAs(period))

/** On the own profile, an offer to be seen by more people, for who has not paid for that already. */
export function ExposureEntry() {
  const [isOffered, setOffered] = useState(false)
  const { data: basic } = useFetchBasic()
  const { data: skin } = useFetchSkinPreview()
  const isMe = Boolean(basic?.isMe)
  const isTryingOn = Boolean(skin?.preview)
  const Exposure = useProfileExposureComponent()

  // biome-ignore lint/correctness/useExhaustiveDependencies: either is a reason to ask again
  useEffect(() => {
    askPeriod().then(
      ({ in_exposure }) => in_exposure !== true && setOffered(true),
      () => {},
    )
  }, [isMe, isTryingOn])
  return isMe && isOffered && Exposure ? (
    <Settling>
      <Exposure />
    </Settling>
  ) : null
}
