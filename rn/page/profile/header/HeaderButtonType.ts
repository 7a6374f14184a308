import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Where a profile has the buttons by which its member is reached. */
export const HeaderButtonType = { BottomButton: 'bottom_button', TopButton: 'top_button' } as const

/** Below for visitors; nobody reaches himself. */
function useHeaderButtonType() {
  const { data } = useFetchBasic({ silent: 0 })
  return data && !data.isMe ? HeaderButtonType.BottomButton : HeaderButtonType.TopButton
}

export default useHeaderButtonType
