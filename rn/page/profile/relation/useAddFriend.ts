import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { tryAddFriend } from '@/page/network/tryAddFriend'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Asks the member of the profile to become a friend. */
export function useAddFriend() {
  const { auth_info, react_id } = usePageContext()
  const { data: { card, mycard } = {} } = useFetchBasic()
  return useTapOnce(async () => {
    if (card?.ktid === undefined) return
    const options = { mycard, react_id, jump_to_add_fr_requested_params: { from: 'profile' } }
    // Without a profile nothing is sent, and its dialog is open.
    await tryAddFriend('', auth_info, AppConfig, auth_info.u, card.ktid, 'profile', options).catch(() => {})
  })
}
