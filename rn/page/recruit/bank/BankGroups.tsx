/*
 * Draws the groups of a talent bank as one flat list of typed rows, and lets the recruiter open a
 * group or add one. bankRows makes the rows out of the watched record, and renderRow picks the
 * look by a row's type. A press on a title row goes through create to the name dialog, whose
 * confirmation runs add. That writes the new group into the shared record, and the observer draws
 * it from there without loading the bank again.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useMemInfo } from '@/core/member/useMemInfo'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/page/job/jobPing'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'
import { addGroup, refusalOf, type TalentBank, type TalentGroup } from '@/page/recruit/bank/bankApi'
import { type BankRow, bankRows } from '@/page/recruit/bank/bankRows'
import { GroupNameDialog } from '@/page/recruit/bank/GroupNameDialog'
import { type GroupKind, groupKinds } from '@/page/recruit/bank/talentGroups'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import banner from '@/resource/recruit/bank/banner.png'

/**
 * The banner's height is left undefined so that the ratio sets it: on a screen 375 wide the
 * margins of Offer leave 335, which makes it 68 high.
 */
const { Card, Lines, Title, Words, Group, Name, More, Line, Offer, Banner, Foot } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Group: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 52, paddingHorizontal: 28 }),
  Name: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 44 }),
  Line: view({ height: 1, marginTop: 8, marginHorizontal: 28, backgroundColor: tokens['common-border'] }),
  Offer: touchable({ marginTop: 20, marginHorizontal: 20 }),
  Banner: image({ width: '100%', height: undefined, aspectRatio: 335 / 68 }),
  Foot: view({ height: 50 }),
}))

const titles = { corporate: '企业人才库', personal: '个人人才库' }
const icons = { corporate: 'building', personal: 'bars' } as const

/** Until the server has said how many groups there may be. */
const usualMost = 10

const keyOf = ({ key }: BankRow) => key

/** The groups of the talent bank, and the way to new ones. */
export const BankGroups = observer(function BankGroups({ bank }: { bank: TalentBank }) {
  const page = usePageContext()
  const mem_info = useMemInfo()
  const { tokens } = useTheme()
  // Nothing here folds the list again, so it stays unfolded for as long as the component is
  // mounted.
  const [isUnfolded, setUnfolded] = useState(false)
  // The kind and the openness are kept together, and closing changes only isOpen. The dialog thus
  // keeps its kind while it goes away.
  const [adding, setAdding] = useState<{ kind: GroupKind; isOpen: boolean }>({ kind: 'personal', isOpen: false })
  // Drawing and the limit read from this watched view, while add writes to `bank` itself.
  const known = watchRecord(bank)

  // The limit is checked before the dialog opens, so that nobody types a name in vain. Where the
  // server has set no limit, 9 groups still let the dialog open and 10 bring the toast.
  const create = (kind: GroupKind) => {
    const { rows = [], group_max_cnt = usualMost } = known[kind]
    if (rows.length >= group_max_cnt) toast('分组已达到上限')
    else setAdding({ kind, isOpen: true })
  }
  // Gives the dialog its answer: a refusal comes back as code 1 with words to show, not as a
  // rejection, so the dialog stays open with what was typed. Without a kind the group becomes a
  // personal one.
  const add = async (name: string, kind: GroupKind = 'personal') => {
    try {
      const { data, msg } = await addGroup(kind, name)
      // Only the id is taken from the server's answer. The name is the one just sent, and a new
      // group holds nobody yet.
      const group = { id: data?.id ?? '', name, talent_total: 0 }
      // The rows are read after the answer has come, and the half of this kind is replaced as a
      // whole: 3 groups become 4 with the new one first, no rows become a list of one, and the
      // other fields, such as the total and the limit, are carried over.
      changeRecord(bank, () => (bank[kind] = { ...bank[kind], rows: [group, ...(bank[kind].rows ?? [])] }))
      ping('job_talent_bank', { action_type: 'create_group', type: kind })
      return { code: 0, msg }
    } catch (error) {
      return { code: 1, msg: refusalOf(error) }
    }
  }
  // The id travels under the key of its kind, since TalentBankDetail tells corporate from personal
  // by which of the two ids it receives. The name and the total go along so that its title can be
  // drawn before anything has loaded.
  const open = (kind: GroupKind, { id, name = '', talent_total = 0 }: TalentGroup) =>
    openSchemaThrottle(
      page,
      screenRoute('TalentBankDetail', { group_name: name, talent_total, [groupKinds[kind].idKey]: id }),
    )

  const renderRow = ({ item: row }: { item: BankRow }) => {
    switch (row.type) {
      case 'title': {
        // Both halves of the bank have to be there, but either may be without rows or total and
        // then reads as 0 groups and 0 people.
        const { rows = [], talent_total = 0 } = known[row.kind]
        return (
          <Card accessibilityRole="button" accessibilityHint="新建分组" onPress={() => create(row.kind)}>
            <IconPicture kind={icons[row.kind]} size={24} color={tokens['common-blue']} />
            <Lines>
              <Title>{titles[row.kind]}</Title>
              <Words>{`${rows.length}个分组·${talent_total}人`}</Words>
            </Lines>
            <IconPicture kind="plus" size={20} color={tokens['common-primary']} />
          </Card>
        )
      }
      case 'group': {
        const { kind, group } = row
        // A row of this type may come without its group, and then draws nothing.
        return group ? (
          <Group accessibilityRole="button" onPress={() => open(kind, group)}>
            <Name numberOfLines={1}>{group.name || '-'}</Name>
            <Words>{group.talent_total ?? 0}人</Words>
            <IconPicture kind="entry" size={12} color={tokens['common-disabled']} />
          </Group>
        ) : null
      }
      case 'more':
        return (
          <More accessibilityRole="button" onPress={() => setUnfolded(true)}>
            <Words>查看更多</Words>
            <IconPicture kind="down" size={10} color={tokens['common-tertiary']} />
          </More>
        )
      case 'line':
        return <Line />
      case 'offer':
        return (
          <Offer
            accessibilityRole="button"
            accessibilityLabel="开通企业会员"
            pressThrottle={500}
            onPress={() => openMemberCentre('talent_bank')}
          >
            <Banner source={banner} />
          </Offer>
        )
    }
  }
  // The dialog stands beside the list and not in a row, so scrolling a title row out of view
  // cannot unmount it with a half-typed name.
  return (
    <>
      <KTFlatList
        data={bankRows(known, { isEnterprise: EnterpriseMember(mem_info), isUnfolded })}
        keyExtractor={keyOf}
        renderItem={renderRow}
        initialNumToRender={14}
        isMainScrollView
        ListFooterComponent={Foot}
      />
      <GroupNameDialog
        visible={adding.isOpen}
        title="新建分组"
        groupType={adding.kind}
        onConfirm={add}
        onClose={() => setAdding({ ...adding, isOpen: false })}
      />
    </>
  )
})
