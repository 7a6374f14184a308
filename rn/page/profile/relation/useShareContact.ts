/*
 * Fills the native share view from the card that the profile has loaded, with a link to the
 * member's page.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { nativeShare } from '@/core/share/nativeShare'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Hands the member's card on. */
export function useShareContact() {
  const { react_id } = usePageContext()
  const { data: { card = {} } = {} } = useFetchBasic()
  const { id, name = '', avatar, company, position } = card
  // Empty parts are dropped before joining, so a company without a position stands alone, with no
  // separator after it.
  return () =>
    nativeShare({
      react_id,
      title: `${name}的名片`,
      name,
      desc: [company, position].filter(Boolean).join(' · '),
      url: `${AppConfig.node}contact/detail/${id}`,
      icon_url: avatar,
    })
}
