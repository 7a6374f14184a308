import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, number, text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { getVariableCached } from '@/core/variables/getVariableCached'
import { pings } from '@/page/record/feed/pings'
import deepLock from '@/resource/member/deepLock.png'
import exposure from '@/resource/member/exposure.png'

const fields = record({
  id,
  /** Only such cards are placed among the people. */
  is_custom: flag,
  isCustom: flag,
  /** What draws it. */
  type: text,
  /** How it is placed, and behind how many people. */
  action: text,
  position: number,
  /** At the end of the list, after a card that ends it. */
  props_finished_text: text,
  text,
  img_uri: text,
  target: text,
  style: record({ height: number }),
  isBanner: flag,
  /** Its larger look. */
  header: flag,
  /** Where people end: others follow whom the server recommends. */
  has_contact: flag,
  config: record({ containerStyle: asItCame<object>(), show_pings: pings, click_pings: pings }),
})

/** A card that stands among the people of a search: the server's, or one that offers a membership. */
export interface SearchCustomCard extends Shaped<typeof fields> {}
export const searchCustomCard: Shape<SearchCustomCard> = value => {
  const card = fields(value)
  return card && { ...card, isCustom: true }
}

interface ReplyOfPeople {
  /** People follow whom the server recommends. */
  rec_remain?: number
  data?: {
    mycard?: { mem_st?: number }
    company_kp_card?: { valid?: number }
    member_status?: { match_try_member?: { match?: string } }
  }
}

/** The cards of a first page of people, beside those of any page. There are none yet. */
export const fetchMarketing = async (
  _reply: ReplyOfPeople,
  _filter: object,
  _isList: boolean,
  _keyword: string,
): Promise<readonly SearchCustomCard[]> => []

/** The cards of any page: an offer, and the lock that ends the list. It then also says that nobody follows. */
export async function fetchDynamicMarketing(
  page_size: number,
  page_no: number,
  reply: ReplyOfPeople,
  _filter: object = {},
  _isList = true,
): Promise<readonly SearchCustomCard[]> {
  const { mycard, company_kp_card, member_status } = reply.data ?? {}
  const cards: SearchCustomCard[] = []
  if (page_no === 1 && company_kp_card?.valid !== 1) cards.push(exposureBanner(page_no))

  const isDeep = page_size * page_no === freePeople && mycard?.mem_st !== 1
  if (isDeep && Number(await getVariableCached('nonmem_pagedownlock_ab')) === 1) {
    // Whom the server recommends would stand below the lock.
    reply.rec_remain = 0
    cards.push(deepPageLock(member_status?.match_try_member?.match))
  }
  return cards
}

/** So many a member sees without a membership. */
const freePeople = 50

const exposureBanner = (page_no: number): SearchCustomCard => ({
  id: `exp_banner_search_contact_list_${page_no}`,
  is_custom: true,
  type: 'img',
  action: 'insertBefore',
  position: 0,
  style: { height: 128 },
  isBanner: true,
  img_uri: getResourceUri({ url: exposure }),
  target: `${AppConfig.public_web}n/platform/buy-profile-exp?target_type=1&fr=search_contact_list`,
  config: {
    containerStyle: { paddingTop: 0 },
    show_pings: [pingOfBanner('show')],
    click_pings: [pingOfBanner('click')],
  },
})

const pingOfBanner = (action: string) =>
  `vornkelto://pingv2?action=${action}&sence=search_contact_list&event=exp_banner`

function deepPageLock(match = ''): SearchCustomCard {
  const pingOf = (target_type: string) =>
    `vornkelto://pingv2?event=vip_center_entry&target_type=${target_type}&match=${match}&fr=contact_member_ad`
  return {
    id: 'deep_page_lock',
    is_custom: true,
    type: 'img',
    action: 'insertAfterAndTerminate',
    position: -1,
    style: { height: 80 },
    img_uri: getResourceUri({ url: deepLock }),
    target: `${AppConfig.public_web}uh_memlist?tpl=show&fr=contact_member_ad`,
    config: { show_pings: [pingOf('show')], click_pings: [pingOf('click')] },
    props_finished_text: '开通会员后查看更多',
  }
}
