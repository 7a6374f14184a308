/*
 * Lists what the talents of the bank have done lately, as far as the membership allows. limitOf
 * makes a limit out of the membership and the rows received, the fetcher cuts the page by it and
 * hands it on in `extra`, and the footer reads it there to end with plain words, an upgrade panel
 * or a trial offer. Choosing groups for a talent updates its rows or takes them away.
 */
import { useCallback, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { useMemInfo } from '@/core/member/useMemInfo'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { ping } from '@/page/job/jobPing'
import { MemberUpgradePanel } from '@/page/member/MemberUpgradePanel'
import { BankTalentList } from '@/page/recruit/bank/BankTalentList'
import { fetchMoves, pageSize } from '@/page/recruit/bank/bankApi'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { TalentSignalCard } from '@/page/recruit/card/TalentSignalCard'
import { CorporateTrialOffer } from '@/page/recruit/contact/CorporateTrialOffer'
import { changeTalent, followTalents } from '@/page/recruit/talent/followTalents'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { fetchRecruiterStatus } from '@/page/recruit/talent/recruiterStatus'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

const route = record({ paymentText: text, paymentStatus: number, paymentDisabled: flag })

/** What a member sees of the moves: all, the first one, or the first page. */
type DynamicLimit = 0 | 1 | 2

/** From here on memberships are for hiring. */
const firstRecruiting = 5

/**
 * Enterprise members get 0. Otherwise mem_id counts as the level only while mem_st is 1: a mem_id
 * of 6 with mem_st 0 counts as level 0 and gives 1 if there are moves, while with mem_st 1 it
 * gives 2. An empty list or missing member info also leads to 2, so the limit of one row is used
 * only where there is a row to show.
 */
export function limitOf(mem_info: AuthInfo['mem_info'], moves: number): DynamicLimit {
  if (EnterpriseMember(mem_info)) return 0
  const memberLevel = mem_info?.mem_st === 1 ? mem_info.mem_id : 0
  return mem_info && memberLevel < firstRecruiting && moves > 0 ? 1 : 2
}

const source = 'talent_bank'
const pingData = { from: source, eventName: 'job_talent_dynamic_card' }
const exposurePing = ({ uid: u2 }: TalentItem) =>
  pingback({ u2, exposure_channel: EXPOSURE_CHANNEL.TALENT_BANK_CANDIDATE_TRENDS })

/** In the server's words, which the page may have been opened with. */
function Upgrade({ id }: { id?: number }) {
  const opened = useRoute(route)
  const { data } = useRecord({ fetcher: fetchRecruiterStatus })
  // The route is spread last, so its fields win over those the server answers with.
  const { paymentText, paymentStatus, paymentDisabled } = { ...data, ...opened }
  return (
    <MemberUpgradePanel
      text={paymentText || undefined}
      status={paymentStatus}
      disabled={Boolean(paymentDisabled)}
      id={id}
    />
  )
}

/** What the talents of the bank have done lately. */
export function TalentMoves() {
  const mem_info = useMemInfo()
  const [log_sid] = useState(uniqueId)
  const [rows] = useState(() => new ShrinkingPages(pageSize))
  // The filter is the membership, on which the fetcher's cut depends; the request itself carries
  // only the page.
  const moves = usePagedList({
    fetcher: cursor =>
      rows.ask(cursor, async page => {
        const { list, remain = 1, extra } = await fetchMoves(page)
        // Reckoned from the page as it came, before the cut.
        const dynamicLimit = limitOf(mem_info, list.length)
        const isFull = list.length >= pageSize
        // A remain of 0 ends the list, so limits 1 and 2 stop after the first page. Under limit 0
        // a short page ends it too, whatever the server says: were pageSize 20, then 13 rows with
        // a remain of 5 would give 0. A full page without a count goes on with 1.
        return {
          list: dynamicLimit === 1 ? list.slice(0, 1) : list,
          remain: dynamicLimit === 0 && isFull ? remain : 0,
          extra: { ...extra, dynamicLimit },
        }
      }),
    filter: mem_info,
    follow: followTalents,
  })

  const openGroups = (talent: TalentItem) =>
    showTalentGroupDialog(
      talent,
      group_name => {
        // One talent may have several moves in the list. If three rows go, `rows` hears of 3; if
        // the talent is still in some group, the list stays whole and it hears of 0. The count is
        // read right after changeList, which therefore has to run its function at once.
        let left = 0
        moves.changeList(list => {
          changeTalent(list, talent.uid, { group_name })
          // Empty group names mean that the talent is in no group any more and so has left the
          // bank.
          const others = group_name ? list : list.filter(({ uid }) => !isSameId(uid, talent.uid))
          left = list.length - others.length
          return others
        })
        rows.leave(left)
      },
      { offersCorporate: EnterpriseMember(mem_info), widgetParams: {} },
    )
  const renderMove = useCallback(
    ({ item, index }: ListRenderItemInfo<TalentItem>) => (
      <TalentSignalCard item={item} page={Math.floor(index / pageSize)} item_no={index} isDynamic />
    ),
    [],
  )
  // Keyed by the dynamic limit. Both elements are created at each render, but only the one chosen
  // as footer is mounted.
  const ends = {
    0: '已经到底了',
    1: <Upgrade id={mem_info?.mem_id} />,
    2: (
      <CorporateTrialOffer
        onApply={() =>
          ping('job_talent_signal_payment_pannel_upgrade_click', { mem_id: mem_info?.mem_id, from: source })
        }
      />
    ),
  }
  // Before the first page has come there is no extra, and the footer falls back to the plain words
  // of limit 0.
  return (
    <BankTalentList
      pages={moves}
      renderItem={renderMove}
      onEndReachedThreshold={0.3}
      emptyText="暂无人才动态"
      footerText={ends[moves.extra?.dynamicLimit ?? 0]}
      pingScene={PingScenes.talentBankCandidateTrends}
      pingData={pingData}
      exposurePing={exposurePing}
      sid={log_sid}
      openGroups={openGroups}
      jumpMemberCenterFr={source}
    />
  )
}
