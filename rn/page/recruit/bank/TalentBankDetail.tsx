/*
 * Shows the talents of one group, and lets the recruiter rename it, delete it or move a talent to
 * other groups. The name and the total come with the route and live on as state, because this page
 * changes them. Pages load through one ShrinkingPages, which is told when a row leaves. Each
 * successful change is also sent out as talentGroupEdited, on which TalentBankManage loads the
 * bank again.
 */
import { useCallback, useState } from 'react'
import { Dimensions, type ListRenderItemInfo } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { useSending } from '@/core/form/useSending'
import { usePagedList } from '@/core/list/usePagedList'
import { useMemInfo } from '@/core/member/useMemInfo'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { idIfAny, number, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { BankTalentList } from '@/page/recruit/bank/BankTalentList'
import { deleteGroup, fetchGroup, lostText, pageSize, refusalOf, renameGroup } from '@/page/recruit/bank/bankApi'
import { GroupNameDialog } from '@/page/recruit/bank/GroupNameDialog'
import { groupTitle } from '@/page/recruit/bank/groupTitle'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { type GroupKind, groupKinds, isTicked } from '@/page/recruit/bank/talentGroups'
import { usePhoneStates } from '@/page/recruit/bank/usePhoneStates'
import { CandidateCard } from '@/page/recruit/card/CandidateCard'
import { talentGroupEdited } from '@/page/recruit/recruiterBroadcasts'
import { changeTalent, followTalents } from '@/page/recruit/talent/followTalents'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { ShrinkingPages } from '@/page/recruit/talent/ShrinkingPages'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

/**
 * One of the two ids is expected, and which one it is tells the kind of the group.
 */
const route = record({ group_name: text, talent_total: number, mbr_group_id: idIfAny, user_group_id: idIfAny })

const source = 'talent_bank_detail'
const pingData = { from: source, eventName: 'job_talent_card' }
/**
 * The page knows the items by their place: index 0 asks for a name, any other index asks about
 * deletion. Their order must match that.
 */
const menu = { menuItemList: [{ name: '编辑组名' }, { name: '删除分组' }] }

/** The talents in a group of the talent bank. */
export default function TalentBankDetail() {
  const { react_id } = usePageContext()
  const mem_info = useMemInfo()
  const { mbr_group_id, user_group_id, ...opened } = useRoute(route)
  // A route with mbr_group_id alone is corporate, one with user_group_id alone is personal.
  const kind: GroupKind = user_group_id === undefined ? 'corporate' : 'personal'
  const id = mbr_group_id ?? user_group_id ?? ''

  const [group_name, setName] = useState(opened.group_name ?? '')
  const [talent_total, setTotal] = useState(opened.talent_total ?? 0)
  // One state for both dialogs, so they can't be open together; undefined means neither.
  const [asks, ask] = useState<'name' | 'delete'>()
  // The function itself is passed, not its result: React calls it once, and the id stays the same
  // for the life of the page.
  const [log_sid] = useState(uniqueId)
  // Has to be one object for the life of the page, since it keeps track of rows that left. One
  // made at each render would forget them.
  const [rows] = useState(() => new ShrinkingPages(pageSize))
  const { dataVersion, addStates } = usePhoneStates()

  const talents = usePagedList({
    fetcher: (cursor, filter) =>
      rows.ask(cursor, async page => {
        // The filter brings the group's id under the key of its kind; the page number comes from
        // `rows`, not straight from the list's cursor.
        const found = await fetchGroup({ ...filter, page, fr: PingScenes.talentBankDetail })
        addStates(found.list)
        // Without a count more may follow.
        return { ...found, remain: found.remain ?? 1 }
      }),
    filter: { [groupKinds[kind].idKey]: id },
    follow: followTalents,
  })

  // Answers the name dialog: code 0 closes it, and code 1 with lostText keeps it open for another
  // try. The state and the broadcast wait for the server, so a failed renaming leaves the old name
  // everywhere.
  const rename = async (name: string) => {
    try {
      const { msg } = await renameGroup(kind, id, name)
      toast('编辑成功')
      talentGroupEdited.send({})
      setName(name)
      // Cards name the groups too.
      talents.refresh()
      return { code: 0, msg }
    } catch {
      return { code: 1, msg: lostText }
    }
  }
  const { send: remove } = useSending(async () => {
    // The failure is thrown on in words fit to show, which also ends the function: a group that
    // wasn't deleted is neither broadcast nor left.
    await deleteGroup(kind, id).catch(error => {
      throw refusalOf(error, '网络错误，请重试')
    })
    talentGroupEdited.send({})
    goBack(react_id, 0, '删除成功')
  })

  const openGroups = (talent: TalentItem) =>
    showTalentGroupDialog(
      talent,
      (names, groups) => {
        // Asks whether the talent is still in the group on show. If so, just the group names on
        // the card change; otherwise the row has to go.
        if (isTicked(groups, { kind, id, name: group_name })) {
          talents.changeList(list => {
            changeTalent(list, talent.uid, { group_name: names })
            return list
          })
        } else {
          talents.changeList(list => list.filter(({ uid }) => !isSameId(uid, talent.uid)))
          // When a row leaves, the server's later rows move up. Were a page 20 long, the former
          // 21st talent would now be on page 1, and a plain request for page 2 would pass it over.
          // `rows` is told so that it can reckon with this.
          rows.leave(1)
          // The total is 0 when the route brought none, so it is kept from going below that.
          setTotal(total => Math.max(0, total - 1))
        }
        // Sent in both cases, as the talent may have joined or left other groups even when it
        // stays in this one.
        talentGroupEdited.send({})
      },
      {
        offersCorporate: EnterpriseMember(mem_info),
        widgetParams: { from: source, log_sid },
      },
    )
  // Needs no dependencies, for it uses only its arguments and constants of the module; any state
  // read here would have to be listed. Pages count from 0: were pageSize 20, index 45 would be on
  // page 2.
  const renderTalent = useCallback(
    ({ item, index }: ListRenderItemInfo<TalentItem>) => (
      <CandidateCard item={item} page={Math.floor(index / pageSize)} item_no={index} />
    ),
    [],
  )
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title={groupTitle(group_name, talent_total, Dimensions.get('window').width)}
          moreMenu={menu}
          onMoreMenuSelected={index => afterSheet(() => ask(index === 0 ? 'name' : 'delete'))}
        />
      }
    >
      <BankTalentList
        pages={talents}
        renderItem={renderTalent}
        onEndReachedThreshold={1}
        emptyText="暂未收藏人才"
        footerText="已经到底了"
        pingScene={PingScenes.talentBankDetail}
        pingData={pingData}
        fr={source}
        sid={log_sid}
        dataVersion={dataVersion}
        openGroups={openGroups}
        jumpMemberCenterFr={source}
        goFastFr="new_tab_excellent_card"
      />
      <GroupNameDialog
        visible={asks === 'name'}
        title="编辑组名"
        text={group_name}
        onConfirm={rename}
        onClose={() => ask(undefined)}
      />
      <ConfirmDialog
        visible={asks === 'delete'}
        title="删除分组"
        contentText={`「${group_name}」删除后，组里的人才将移出该分组`}
        okText="删除"
        onOk={() => {
          // The question closes before the deletion starts, so a failure leaves the member on the
          // page without the dialog.
          ask(undefined)
          remove()
        }}
        onRequestClose={() => ask(undefined)}
      />
    </Page>
  )
}
