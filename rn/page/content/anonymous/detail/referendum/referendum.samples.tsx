/*
 * Lists sample props for the three referendum components, keyed by the label of each sample. Two
 * small builders make the options and the record, so a sample states little more than its status,
 * its counts and the doubled side.
 */
import { samplesOf } from '@/components/sample/Samples'
import { PrivilegeRow } from '@/page/content/anonymous/detail/referendum/PrivilegeRow'
import { ReferendumButtons } from '@/page/content/anonymous/detail/referendum/ReferendumButtons'
import { ReferendumResult } from '@/page/content/anonymous/detail/referendum/ReferendumResult'

/**
 * The index in the pair becomes the id and is compared with doubled: optionsOf(3, 4, 1) flags the
 * second option, the votes against. Without doubled no index matches and both flags are 0.
 */
const optionsOf = (yes: number, no: number, doubled?: number) =>
  [yes, no].map((vote_count, side) => ({ id: side, vote_count, is_privilage_vote: side === doubled ? 1 : 0 }))

const held = (status: number, ...votes: Parameters<typeof optionsOf>) => ({
  referendum: { status, vote_info: { vote_options: optionsOf(...votes) } },
})

const buttons = { onVote() {} }
const row = { onShow() {}, onPress() {} }

export default [
  samplesOf(ReferendumButtons, {
    平常: { ...buttons, options: optionsOf(3, 4) },
    赞成加倍: { ...buttons, options: optionsOf(3, 4, 0) },
    反对加倍: { ...buttons, options: optionsOf(3, 4, 1) },
  }),
  samplesOf(ReferendumResult, {
    已投票: held(1, 38, 21),
    无效: held(2, 2, 1),
    通过: held(3, 12, 3),
    未通过: held(4, 5, 30, 1),
    平票: held(5, 8, 8),
    否决: held(6, 11, 0),
  }),
  samplesOf(PrivilegeRow, {
    全部: { ...row, privileges: [{ text: '赞成翻倍' }, { text: '一票否决' }, { text: '反对翻倍' }] },
    只能否决: { ...row, privileges: [{ text: '一票否决' }] },
  }),
]
