/*
 * Lays out the invite components in fixed states for browsing, with made-up data. Components that
 * are plain functions of their props go through samplesOf, which takes one set of props per state.
 * Those that need state, a hook or several parts together get a small wrapper here, or are put on
 * the stage as ready elements. The default export is the list of them all.
 */
import { useState } from 'react'
import { Image, Text, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { useTheme } from '@/components/theme/useTheme'
import { FaceToFaceQrModal } from '@/page/growth/invite/FaceToFaceQrModal'
import { InvitedUserItem } from '@/page/growth/invite/InvitedUserItem'
import { InviteListStyles } from '@/page/growth/invite/InviteListStyles'
import { InviteRuleText } from '@/page/growth/invite/InviteRuleText'
import { dialogConfig, SHARE_GROUP } from '@/page/growth/invite/inviteSharing'
import { PrizeList } from '@/page/growth/invite/PrizeList'
import { useFriendSignalAssistShare } from '@/page/growth/invite/useFriendSignalAssistShare'

/**
 * Container is not taken, as the list sample shows the parts without the page around them.
 */
const { InviteTip, InviteTipContent, InviteButton, InviteName, InvitePosition } = InviteListStyles

/**
 * The modal is controlled from outside, so something must hold its visibility: the button opens
 * it, and onClose sets it back.
 */
function OpenCode() {
  const [isOpen, open] = useState(false)
  return (
    <>
      <Button type="button_s_fixed_gray_round" onClick={() => open(true)}>
        面对面邀请
      </Button>
      <FaceToFaceQrModal visible={isOpen} onClose={() => open(false)} shareUrl="https://kelto.example/invite/1001" />
    </>
  )
}

/**
 * Stands in for a dialog, to show that an entry of dialogConfig has all that is needed both to
 * draw it and to share from it.
 */
function Quota({ kind }: { kind: keyof typeof dialogConfig }) {
  const share = useFriendSignalAssistShare()
  const { tokens } = useTheme()
  // What is drawn is taken out by name; the rest, gathered in fields, is what goes along with a
  // share.
  const { title, subtitle, img, imgHeight, marginTop, marginBottom, ...fields } = dialogConfig[kind]
  // The names change to those the share hook expects: share_desc becomes desc, and share_icon
  // becomes icon_url. equity_type goes separately, as the query of the shared address and not as a
  // field of the share.
  const { share_title, share_desc: desc, share_icon: icon_url, equity_type } = fields
  // Shared by title and subtitle; the title spreads it first and adds its size and weight.
  const words = { textAlign: 'center', color: tokens['common-primary'] } as const
  return (
    <View>
      <Text style={{ ...words, fontSize: 17, fontWeight: 'bold' }}>{title}</Text>
      <Text style={words}>{subtitle}</Text>
      <Image source={{ uri: img }} resizeMode="contain" style={{ height: imgHeight, marginTop, marginBottom }} />
      <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 24 }}>
        {SHARE_GROUP.map(({ type, icon }) => (
          <Text key={type} onPress={() => share(type, { title: share_title, desc, icon_url }, { equity_type })}>
            <Image source={{ uri: icon }} style={{ width: 40, height: 40 }} />
          </Text>
        ))}
      </View>
    </View>
  )
}

/**
 * The pictures come from a path relative to the server that shows the samples.
 */
const face = (id: number) => `/api/pictures/avatar/${id}.svg`
/**
 * Four titles share two covers: at % 2 gives 0, 1, 0, 1, hence the pictures 1, 2, 1, 2.
 */
const prizes = ['降噪耳机', '机械键盘', '帆布包', '保温杯'].map((title, at) => ({
  title,
  cover: `/api/pictures/post/51301/${1 + (at % 2)}.svg`,
}))

/**
 * The states sit on both sides of each condition: a friend with and without success, a rule with
 * and without a number, 2 friends of 3 and 3 of 3.
 */
const samples: Samples[] = [
  { name: 'FaceToFaceQrModal', states: { 打开: <OpenCode /> } },
  samplesOf(
    InvitedUserItem,
    {
      成功: { data: { img: face(1005), success: true, spark: true, award: '+20元' } },
      等待: { data: { img: face(1008), award: '待激活' } },
      没有奖励: { data: { img: face(1006) } },
    },
    { inline: true },
  ),
  samplesOf(InviteRuleText, {
    一个数字: { text: '邀请{3}位好友，得耳机一副' },
    没有数字: { text: '邀请好友，一起来栖栖' },
  }),
  samplesOf(PrizeList, {
    还差一位: { data: { entity_list: prizes, achieved_number: 3, success_number: 2 } },
    可以填写: { data: { entity_list: prizes.slice(0, 1), achieved_number: 3, success_number: 3 } },
  }),
  {
    name: 'InviteListStyles',
    states: allOnStage({
      列表: (
        <>
          <InviteTip>
            <InviteTipContent>邀请成功后，双方各得 3 天会员</InviteTipContent>
          </InviteTip>
          <View style={{ flexDirection: 'row', alignItems: 'center', padding: 16 }}>
            <View style={{ flex: 1 }}>
              <InviteName>陈述白</InviteName>
              <InvitePosition>鹿栈数据 架构师</InvitePosition>
            </View>
            <InviteButton>
              <Text style={{ fontSize: 13, color: '#FFFFFF' }}>邀请</Text>
            </InviteButton>
          </View>
        </>
      ),
    }),
  },
  { name: 'dialogConfig', states: { 浏览用完: <Quota kind="lookout" />, 沟通用完: <Quota kind="share" /> } },
]
export default samples
