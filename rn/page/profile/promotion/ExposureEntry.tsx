import { useEffect, useState } from 'react'
import { readAs, record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useFetchBasic } from '@/page/profile/data/useFetchBasic'
import { useFetchSkinPreview } from '@/page/profile/data/useFetchSkinPreview'
import { useProfileExposureComponent } from '@/page/profile/promotion/useProfileExposureComponent'

const period = record({ in_exposure: asItCame<unknown>() })
const askPeriod = () => kel_get('/member/exposure/check_is_in_exposure').then(readAs(period))

/** On the own profile, an offer to be seen by more people, for who has not paid for that already. */
export const ExposureEntry = () => (useFetchBasic().data?.isMe ? <OwnEntry /> : null)

function OwnEntry() {
  const [isOffered, setOffered] = useState(false)
  const { data: skin } = useFetchSkinPreview()
  const Exposure = useProfileExposureComponent()

  // biome-ignore lint/correctness/useExhaustiveDependencies: a look that is tried on is a reason to ask again
  useEffect(() => {
    askPeriod().then(
      ({ in_exposure }) => in_exposure !== true && setOffered(true),
      () => {},
    )
  }, [skin?.preview])
  return isOffered && Exposure ? <Exposure /> : null
}
