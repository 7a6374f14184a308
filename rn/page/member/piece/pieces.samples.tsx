/*
 * Lists named states of the small member pieces for the sample display. Where props are enough,
 * `samplesOf` takes the component with a record of props for each state; pieces that need a stage,
 * a surrounding layout or a neighbour are written out as elements. The helpers above the list
 * supply pictures and chip data that several states share.
 */
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { svgPicture } from '@/components/sample/svgPicture'
import { AlertBar } from '@/page/member/piece/AlertBar'
import { AvatarListDesc } from '@/page/member/piece/AvatarListDesc'
import type { ChipCard } from '@/page/member/piece/ContactChip'
import { ContactChipMarquee } from '@/page/member/piece/ContactChipMarquee'
import { EntryCard, SizedEntryCard } from '@/page/member/piece/entryCards'
import { MemberCell } from '@/page/member/piece/MemberCell'
import { MemberIntroLine } from '@/page/member/piece/MemberIntroLine'
import { MemberStatusSwitch } from '@/page/member/piece/MemberStatusSwitch'
import { MemberTag } from '@/page/member/piece/MemberTag'
import { MemberLimitTitle, RecruitmentMemberTitle } from '@/page/member/piece/memberTitles'
import { TopAlertBar } from '@/page/member/piece/TopAlertBar'
import { WholeImageHeader } from '@/page/member/piece/WholeImageHeader'
import crown from '@/resource/kit/icon/crown.png'

/**
 * The number picks the picture. The samples here use 1002 to 1004, for chips, cells, alert bars
 * and avatar lists alike.
 */
const face = (person: number) => `/api/pictures/avatar/${person}.svg`
/**
 * The figure comes from the place in the list: the first card gets 1002, the second 1003 and the
 * third 1004.
 */
const cards: ChipCard[] = [
  { real_name: '陈述白', company: '鹿数', job: '架构师' },
  { real_name: '欧阳明月朗', company: '栖栖网络科技', job: '高级产品总监' },
  { real_name: '林晚', company: '盐粒音画', job: '产品经理' },
].map((card, at) => ({ ...card, figure: face(1002 + at) }))

/**
 * An inline picture of 375 by 120, which matches the height of 120 that the WholeImageHeader
 * sample passes, as that header has no height of its own.
 */
const ground = svgPicture(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 120"><rect width="375" height="120" fill="#F3D6A6"/></svg>',
)

/**
 * Some states depend on exact props. MemberStatusSwitch shows its placeholder for {} but the
 * membership button for an empty `member_status`, and MemberIntroLine needs `mem_st: 1`, without
 * which it would draw nothing.
 */
const samples: Samples[] = [
  samplesOf(AlertBar, {
    平常: { text: '本月还有 3 次极速联系没有使用' },
    带图标: { text: '会员将于三天后到期', icon: face(1002) },
    长文字: { text: '你的会员将于三天后到期，到期之后不能再查看全部访客和被锁定的人脉' },
  }),
  {
    name: 'TopAlertBar',
    states: { 平常: onStage(<TopAlertBar text="新的线索每天上午十点更新" />, 60) },
  },
  samplesOf(MemberStatusSwitch, {
    还不知道: {},
    销售会员: { member_status: { mem_st: 1, mem_id: 10 } },
    其他人: { member_status: {} },
  }),
  samplesOf(MemberTag, { 平常: { text: '会员专享' }, 填充: { text: '会员专享', tag_style_type: 'filled' } }),
  {
    name: 'ContactChipMarquee',
    states: {
      一行: onStage(
        <View style={{ paddingTop: 44 }}>
          <ContactChipMarquee card_list={cards} />
        </View>,
      ),
    },
  },
  samplesOf(MemberCell, {
    平常: { icon: face(1003), title: '特权设置', desc: '隐身访问、隐藏活跃状态', show_line: true },
    只有标题: { title: '特权设置' },
  }),
  {
    name: 'EntryCard',
    states: {
      两个: (
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <EntryCard source={crown} text="会员权益" backgroundColor="#F7E3C6" color="#573300" />
          <EntryCard last source={crown} text="购买记录" backgroundColor="#F7E3C6" color="#573300" />
        </View>
      ),
      有宽度的: <SizedEntryCard source={crown} text="购买记录" width={160} />,
    },
  },
  samplesOf(AvatarListDesc, {
    三位: { avatar_list: [1002, 1003, 1004].map(face), desc: '等 1280 位同行正在使用' },
    没有头像: { desc: '正在使用' },
  }),
  samplesOf(MemberIntroLine, {
    平常: { contact: { mem_st: 1, one_sentence: '十年供应链经验，欢迎聊聊仓储自动化' }, highlight_words: ['供应链'] },
  }),
  { name: 'MemberLimitTitle', states: { 会员: <MemberLimitTitle />, 招聘会员: <RecruitmentMemberTitle /> } },
  {
    name: 'WholeImageHeader',
    states: {
      平常: onStage(<WholeImageHeader headStyle={{ height: 120 }} imgUrl={ground.uri} />),
    },
  },
]

export default samples
