/*
 * Lists sample states for the small labels, tags and badges of this folder, from OutlineLabel to
 * NoticeBubble. Each entry pairs a component's name with ready elements, keyed by the state they
 * show. Marks meant for a card are put on a blank one through onCard, and the states for long
 * texts share one string. The default export is the whole list.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { BorderTag } from '@/components/tag/BorderTag'
import { CardSloganIcon } from '@/components/tag/CardSloganIcon'
import { ColorBorderTag } from '@/components/tag/ColorBorderTag'
import { DistanceBadge } from '@/components/tag/DistanceBadge'
import { ExposureCornerBadge } from '@/components/tag/ExposureCornerBadge'
import { GreyIconLabel } from '@/components/tag/GreyIconLabel'
import { LabelTag } from '@/components/tag/LabelTag'
import { MiniTagList } from '@/components/tag/MiniTagList'
import { NewBadge } from '@/components/tag/NewBadge'
import { NoticeBubble } from '@/components/tag/NoticeBubble'
import { OutlineLabel } from '@/components/tag/OutlineLabel'
import { ProfessionLabelTag } from '@/components/tag/ProfessionLabelTag'
import { RankBadge } from '@/components/tag/RankBadge'
import { RedLabelBadge } from '@/components/tag/RedLabelBadge'
import { TipLine } from '@/components/tag/TipLine'

/**
 * Card has a fixed height, as the marks put on it may not give it one; Title is the word that
 * RedLabelBadge is hung on.
 */
const { Card, Title } = makeParts(tokens => ({
  Card: view({ height: 72, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
}))

/**
 * Serves all the long states below, so a change of its length moves them together. GreyIconLabel
 * takes it twice in a row.
 */
const long =
  '这一行字比它该有的长度长了不少，到头来只好断开，不过它也可能换行，换行之后还接着说，一直说到没有地方再说下去'
/**
 * Fills the press handlers of the samples; a press has no further effect.
 */
const press = () => {}
/**
 * Gives a mark a card as its parent, so that there are edges for it to be placed against.
 */
const onCard = (mark: ReactNode) => <Card>{mark}</Card>

/**
 * Some values matter here. RedLabelBadge reaches 7 above its parent, so the view around its title
 * is moved down by 4. ProfessionLabelTag gets is_verified once as 1 and once as true, two forms
 * with the same result, and MiniTagList gets plain strings and a record with its own colours in
 * one list. TipLine has a margin of -16 on both sides, which makes it 32 wider than the place it
 * is given.
 */
const samples: Samples[] = [
  { name: 'OutlineLabel', inline: true, states: { 平常: <OutlineLabel text="广告" /> } },
  {
    name: 'MiniTagList',
    states: {
      文字和记录: <MiniTagList data={['五险一金', { label: '急招', color: '#FF001F', bg_color: '#FFE5E8' }, '双休']} />,
      长文字: <MiniTagList data={['双休', long]} />,
    },
  },
  {
    name: 'RedLabelBadge',
    inline: true,
    states: {
      标题右上: (
        <View style={{ marginTop: 4 }}>
          <Title>动态</Title>
          <RedLabelBadge label="新" />
        </View>
      ),
    },
  },
  {
    name: 'ColorBorderTag',
    inline: true,
    states: {
      平常: <ColorBorderTag data={{ text: '校友' }} />,
      自己的颜色: <ColorBorderTag data={{ text: '同事', color: '#FF001F' }} />,
    },
  },
  {
    name: 'GreyIconLabel',
    inline: true,
    states: { 平常: <GreyIconLabel label="内容未经核实" />, 长文字: <GreyIconLabel label={long + long} /> },
  },
  {
    name: 'ProfessionLabelTag',
    inline: true,
    states: {
      已认证: (
        <ProfessionLabelTag data={{ prefix: '来自', profession: '产品经理', suffix: '的回答', is_verified: 1 }} />
      ),
      自己的颜色: <ProfessionLabelTag data={{ profession: '架构师' }} backgroundColor="#F7E3C6" textColor="#AD6500" />,
      长文字: <ProfessionLabelTag data={{ prefix: '来自', profession: long, suffix: '的回答', is_verified: true }} />,
    },
  },
  {
    name: 'BorderTag',
    inline: true,
    states: {
      可以点: <BorderTag label="已实名" onPress={press} />,
      有边框: <BorderTag label="企业号" color="#AD6500" backgroundColor="#FFFFFF" borderColor="#EDCD9F" />,
    },
  },
  {
    name: 'LabelTag',
    inline: true,
    states: {
      平常: <LabelTag label="首评" />,
      自己的颜色: <LabelTag label="作者赞过" color="#FF001F" backgroundColor="#FFE5E8" />,
    },
  },
  { name: 'NewBadge', inline: true, states: { 平常: <NewBadge /> } },
  {
    name: 'RankBadge',
    states: {
      平常: <RankBadge text="杭州产品经理影响力第 3 名" clickCallback={press} />,
      长文字: <RankBadge text={long} />,
    },
  },
  { name: 'ExposureCornerBadge', states: { 卡片右上: onCard(<ExposureCornerBadge />) } },
  {
    name: 'CardSloganIcon',
    states: {
      平常: onCard(<CardSloganIcon card_slogan={{ icon: '/api/pictures/like/3.svg' }} />),
      旁边有按钮: onCard(<CardSloganIcon card_slogan={{ icon: '/api/pictures/like/3.svg' }} can_delete />),
    },
  },
  {
    name: 'DistanceBadge',
    states: {
      好友: onCard(<DistanceBadge dist={1} />),
      好友的好友: onCard(<DistanceBadge dist={2} />),
    },
  },
  {
    name: 'TipLine',
    states: {
      平常: (
        <TipLine label="【问员工】频道将在近期下线，全新问答会在【全部】频道中呈现" style={{ marginHorizontal: -16 }} />
      ),
    },
  },
  {
    name: 'NoticeBubble',
    states: {
      平常: <NoticeBubble icon={people.elite.avatar} text="林晚回答了你的提问" onPress={press} />,
      长文字: <NoticeBubble text={long} onPress={press} />,
    },
  },
]
export default samples
