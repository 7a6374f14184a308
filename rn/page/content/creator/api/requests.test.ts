/*
 * Checks what the request functions send, from the call down to the native module. Each row pairs
 * a call with one line of method, path and fields. The test puts its own `sendRequest` into the
 * native module, which writes down such a line and answers with success, and then compares the
 * two.
 */
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { fetchCreatorCardList } from '@/page/content/creator/api/creatorCardApi'
import * as center from '@/page/content/creator/api/creatorCenterApi'
import * as own from '@/page/content/creator/api/ownContentApi'
import { openReferralService } from '@/page/content/creator/api/referralApi'
import * as spread from '@/page/content/creator/api/spreadApi'
import { getTicketRecordList } from '@/page/content/creator/api/ticketRecordApi'

const services = 'go_gossip_zephrin/external/v2'

// On page 0 the cursor 88 must be ignored and `before_id=0` sent; later pages send it. The ids 42
// and '42' must give the same field.
test.each<[ask: () => Promise<unknown>, sent: string]>([
  [() => spread.getListApi(0, 88), 'GET feed/v5/creator_submitted page=0&before_id=0&count=10'],
  [() => spread.getListApi(2, 88), 'GET feed/v5/creator_submitted page=2&before_id=88&count=10'],
  [() => spread.getGossipListApi(0, 88), `GET ${services}/creator_submitted_gossips page=0&before_id=0&count=10`],
  [() => spread.getGossipListApi(1, 88), `GET ${services}/creator_submitted_gossips page=1&before_id=88&count=10`],
  [() => spread.spreadFidApi(42), 'POST gossip/v3/spread_fid fid=42&src_type=1'],
  [() => spread.spreadFidApi('42', 2), 'POST gossip/v3/spread_fid fid=42&src_type=2'],
  [() => fetchCreatorCardList(), 'POST feed/v5/get_creator_card_list page=0&top_order='],
  [() => own.getMyArticle({ page: 3 }), 'GET feed/v5/user only_article=1&page=3'],
  [() => own.getMyFeeds(), 'GET feed/v5/submitted page=0'],
  [() => own.getListApi(), `GET ${services}/my_job_qa_list page=0&count=15`],
  [
    () => getTicketRecordList(2),
    `GET ${services}/creator_center/right/anon_ticket/recharge_detail page=2&size=15&business_type=2`,
  ],
  [() => center.applyExcellentUser(1), `GET ${services}/creator_center/quality_creator_apply business_type=1`],
  [() => openReferralService(1), `POST ${services}/creator_center/right/referral/open business_type=1`],
])('%s', async (ask, expected) => {
  let sent = ''
  // Has to be in place before `ask` runs, since the request ends here instead of in the network.
  NativeModules.KeltoNative.sendRequest = async (address: string, options: string) => {
    const { method, body = '' } = JSON.parse(options)
    const { pathname, searchParams } = new URL(address)
    // These three parameters are left out of the comparison; any other one that a row doesn't name
    // makes it fail.
    const query = [...searchParams].filter(([name]) => !/^(rn|use_native_net|rn_req_version)$/.test(name))
    // Query and body are joined, so rows needn't tell them apart: `page=0` from the address and
    // `top_order=` from the body give `page=0&top_order=`. An empty part is dropped, or a stray
    // `&` would remain.
    const fields = [new URLSearchParams(query).toString(), body].filter(Boolean).join('&')
    sent = `${method} ${pathname.replace('/api/', '')} ${fields}`
    return { data: '{"result":"ok"}', http_code: 200 }
  }
  await ask()
  expect(sent).toBe(expected)
})
