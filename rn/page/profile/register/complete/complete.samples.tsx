/*
 * Collects sample props for the cells, cards and header of the sign-up, grouped by component and
 * named by the state they show. It is plain data with handlers that do nothing, so no editor or
 * store is set up here.
 */
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { GrayGenderCell } from '@/page/profile/register/complete/GrayGenderCell'
import { GrayNameInputCell } from '@/page/profile/register/complete/GrayNameInputCell'
import { IdentityCell } from '@/page/profile/register/complete/IdentityCell'
import { RecommendCards } from '@/page/profile/register/complete/RecommendCards'
import { RegisterPage4Header } from '@/page/profile/register/complete/RegisterPage4Header'
import { AvatarFormCell, GrayFormCell, ItemCell } from '@/page/profile/register/complete/registerCells'

/**
 * Stands in for the handlers of all samples, including onChangeText.
 */
const onPress = () => {}
const faces = [people.elite, people.vip, people.recruiter].map(({ avatar }) => avatar)
const logos = [301, 302, 303].map(id => `/api/pictures/company/${id}.svg`)

/**
 * The samples cover the branches of each component. In the cards, default_recommend has no
 * pictures and so relies on the empty default, while company takes the logo branch instead of the
 * avatar stack. The three headers show a photo, the plain placeholder, and the identityStyle
 * placeholder with its badge. A photo needs figure as well as avatar, so both are given where one
 * should appear.
 */
const samples: Samples[] = [
  samplesOf(RecommendCards, {
    各种推荐: {
      list: [
        { type: 'colleague', logo: faces },
        { type: 'school_mate', logo: faces },
        { type: 'recruiter', logo: faces.slice(1) },
        { type: 'company', logo: logos },
        { type: 'default_recommend' },
      ],
    },
  }),
  samplesOf(GrayFormCell, {
    没有填: { placeholder: '公司' },
    漏填了: { placeholder: '公司', redCheck: true },
    名字很长: { value: '上海市浦东新区张江高科技园区人工智能与机器人联合研究院有限公司' },
    没有箭头: { value: '浙江 杭州', noArrow: true },
  }),
  samplesOf(ItemCell, { 没有填: { placeholder: '添加工作经历' }, 完善了: { value: '工作经历已完善' } }),
  samplesOf(AvatarFormCell, { 没有: { placeholder: '头像' }, 有: { avatar: people.elite.avatar, figure: 1 } }),
  samplesOf(GrayNameInputCell, { 没有填: { placeholder: '真实姓名', onChangeText: onPress } }),
  samplesOf(GrayGenderCell, { 没有选: { onPress }, 男: { gender: 1, onPress }, 女: { gender: 2, onPress } }),
  samplesOf(IdentityCell, { 在职: { identityType: 1, onPress }, 学生: { identityType: 4, onPress } }),
  samplesOf(RegisterPage4Header, {
    有头像: { avatar: people.elite.avatar, figure: 1, company: '鹿栈数据', position: '产品经理', onPress },
    没有头像: { company: '鹿栈数据', position: '产品经理', onPress },
    身份版: { company: '临江大学', position: '法学', identityStyle: true, onPress },
  }),
]
export default samples
