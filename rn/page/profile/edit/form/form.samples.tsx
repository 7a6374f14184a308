/*
 * Lists the form's parts in the states worth looking at, such as empty, required, filled and under
 * review. Each entry pairs a component with named sets of props, and the whole list is the default
 * export.
 */
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { ContentReviewNotice } from '@/page/profile/edit/form/ContentReviewNotice'
import { ExpFormRow } from '@/page/profile/edit/form/ExpFormRow'
import { ExpReviewTip } from '@/page/profile/edit/form/ExpReviewTip'
import { FormPickRow } from '@/page/profile/edit/form/FormPickRow'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'
import { HeadImage } from '@/page/profile/edit/form/HeadImage'

const onPress = () => {}
/**
 * Shared by the date rows; each state adds only what differs, so a change here shows in all three.
 */
const dates = { title: '时间', valueHint: '入职时间', valueHint2: '离职时间', onPress, onPress1: onPress }
/**
 * Puts every state of a sample through `allOnStage` and leaves the rest of it as it was.
 */
const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })

/**
 * Some states show which prop wins. Under review, `showFeedBack` takes the place of the separator
 * given as `bottomLine`; `redForce` reddens a company that is filled in; and the row with only
 * "2019-3" shows its second hint in red.
 */
const samples: Samples[] = [
  onRows(
    samplesOf(FormValueRow, {
      没有填: { title: '公司', valueHint: '公司名称', onPress, bottomLine: <SeparatorLine1 /> },
      必填: { title: '公司', valueHint: '公司名称', redCheck: true, onPress },
      要改: { title: '公司', value: '宇宙第一公司', redForce: true, onPress },
      审核中: { title: '公司', value: '远景智能', showFeedBack: true, bottomLine: <SeparatorLine1 />, onPress },
      长文字: { title: '公司', value: '临江市新区远景智能供应链数据平台技术有限公司', onPress },
    }),
  ),
  onRows(
    samplesOf(ExpFormRow, {
      没有填: dates,
      缺一个: { ...dates, value: '2019-3', value2NeedCheckFull: true },
      填好了: { ...dates, value: '2019-3', value2: '至今' },
    }),
  ),
  samplesOf(FormPickRow, {
    没有填: { title: '学校', holder: '学校名称', clickItem: onPress },
    必填: { title: '学校', holder: '学校名称', showErrorTip: true, clickItem: onPress },
    填好了: { title: '学历', holder: '请选择', value: '本科', miniIcon: true, clickItem: onPress },
  }),
  samplesOf(ExpReviewTip, { 平常: {}, 别的话: { tipText: '部门名称审核中' } }),
  samplesOf(ContentReviewNotice, { 平常: {} }),
  samplesOf(HeadImage, {
    平常: { title: '完善工作经历', subTitle: '让同行和招聘方更了解你' },
    没有底色: { title: '完善工作经历', hideImage: true },
  }),
]

export default samples
