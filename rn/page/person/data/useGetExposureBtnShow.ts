import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { serverPaths } from '@/page/person/data/serverPaths'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

const answer = record({ ret: number })

/** `ret` 1 shows the button that makes a profile seen by more. */
export const useGetExposureBtnShow = () => useProfileRequest(serverPaths.exposureButton, answer)
