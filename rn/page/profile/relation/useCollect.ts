import { usePageContext } from '@/core/page/PageContext'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import doCollection from '@/page/profile/relation/doCollection'

/** Collects the member of the profile, or no longer. The page shows it once it hears that it was done. */
export function useCollect() {
  const { auth_info } = usePageContext()
  const { data: basicData } = useFetchBasic()
  return (isCollection: boolean) => void doCollection({ auth_info, basicData, isCollection, isNew: true })
}
