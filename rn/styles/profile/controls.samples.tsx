/*
 * Shows buttons, small bars and text colours of the profile pages, each placed in a plain View
 * where it needs padding or neighbours to look as it would in use. Three helpers build the pieces
 * that occur more than once, and the rest is written out in the exported list. Elements are
 * created when the module loads; most have no press handler, as just their looks matter here.
 */
import { View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import hot from '@/resource/feed/mark/hot.png'
import { COLORS, ActionButtonPaletteStyles as palette } from '@/styles/profile/ActionButtonPaletteStyles'
import { BottomButtonBarStyles as bar } from '@/styles/profile/BottomButtonBarStyles'
import { ClosePillStyles as pill } from '@/styles/profile/ClosePillStyles'
import { CustomEntryLineStyles as entry } from '@/styles/profile/CustomEntryLineStyles'
import { DeleteButtonStyles as bin } from '@/styles/profile/DeleteButtonStyles'
import { PinnedButtonStyles as pinned } from '@/styles/profile/PinnedButtonStyles'

/**
 * Ground shared by several samples. The bottom bar spreads it into a new object to add a height of
 * 140, which leaves this one unchanged for the others.
 */
const page = { ground: '#F4F5FA' }

/**
 * The tick takes the colour of the text, so the two match without a second argument. Labels are
 * held to one line, which matters when three buttons share a row and one of them says "打个招呼再说".
 */
const actionButton = (label: string, bgColor: string, textColor: string, ticked = false) => (
  <palette.ActionButtonWrapper>
    <palette.ActionButton bgColor={bgColor}>
      {ticked ? <palette.CheckButtonIcon source={iconPictures.tick} tintColor={textColor} /> : null}
      <palette.ActionButtonText textColor={textColor} numberOfLines={1}>
        {label}
      </palette.ActionButtonText>
    </palette.ActionButton>
  </palette.ActionButtonWrapper>
)

/**
 * The button holds a picture and no text, so the name is given as its accessibilityLabel; without
 * it a screen reader would have no words for the button.
 */
const iconButton = (name: string, kind: keyof typeof iconPictures) => (
  <palette.ExperimentIconButton accessibilityLabel={name}>
    <palette.ExperimentIcon source={iconPictures[kind]} tintColor={COLORS.buttonBlue} />
  </palette.ExperimentIconButton>
)

/**
 * Takes nothing but the label, because the sample compares a short text with a long one: the icons
 * on the left and at the top right stay the same, and any difference in layout comes from the
 * length.
 */
const pinnedButton = (label: string) => (
  <pinned.PinnedButton>
    <pinned.LeftIcon source={iconPictures.pointer} tintColor="#15161F" />
    <pinned.PinnedText>{label}</pinned.PinnedText>
    <pinned.TopRightIcon source={hot} resizeMode="contain" />
  </pinned.PinnedButton>
)

/**
 * Entries are named after their style sheet, and alsoCalled adds a further export that the same
 * sample covers, here COLORS. The state 字色 uses those colours on plain Text, since they belong to
 * no part of their own. In the delete sample the text has flex 1 and takes the width that is left,
 * which pushes the button to the end of the row. CustomBtn gets an empty onPress, so pressing it
 * does nothing.
 */
const samples: Samples[] = [
  {
    name: 'ActionButtonPaletteStyles',
    alsoCalled: ['COLORS'],
    states: {
      文字: onLight(
        <View style={{ flexDirection: 'row', paddingHorizontal: 16, gap: 12 }}>
          {actionButton('加好友', COLORS.buttonBlue, COLORS.cardBg)}
          {actionButton('已申请', '#F4F5FA', COLORS.textTertiary, true)}
          {actionButton('打个招呼再说', '#F4F5FA', COLORS.textPrimary)}
        </View>,
      ),
      图标: onLight(
        <View style={{ paddingHorizontal: 16 }}>
          <palette.ExperimentButtonContainer>
            {iconButton('聊一聊', 'comment')}
            {iconButton('加好友', 'add-friend')}
          </palette.ExperimentButtonContainer>
        </View>,
      ),
      字色: onLight(
        <View style={{ paddingHorizontal: 16, gap: 4 }}>
          <Text style={{ fontSize: 16, color: COLORS.textPrimary }}>沈嘉禾</Text>
          <Text style={{ fontSize: 13, color: COLORS.textSecondary }}>云栈科技 · 招聘经理</Text>
          <Text style={{ fontSize: 12, color: COLORS.textTertiary }}>昨天 21:06 来访</Text>
        </View>,
      ),
    },
  },
  {
    name: 'ClosePillStyles',
    states: {
      平常: onLight(
        <View style={{ paddingHorizontal: 16 }}>
          <pill.CloseBtn>
            <pill.CloseText>收起</pill.CloseText>
          </pill.CloseBtn>
        </View>,
        page,
      ),
    },
  },
  {
    name: 'PinnedButtonStyles',
    states: {
      长短: onLight(
        <View style={{ padding: 16, gap: 24 }}>
          {pinnedButton('置顶')}
          {pinnedButton('把这段经历放在主页最前面')}
        </View>,
        page,
      ),
    },
  },
  {
    name: 'DeleteButtonStyles',
    states: {
      行末: onLight(
        <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 }}>
          <Text style={{ flex: 1, fontSize: 15, color: '#15161F' }}>2019 年 · 优秀新人奖</Text>
          <bin.DeleteButton accessibilityLabel="删除">
            <bin.DeleteIcon source={iconPictures.close} tintColor="#AFB1BC" />
          </bin.DeleteButton>
        </View>,
      ),
    },
  },
  {
    name: 'BottomButtonBarStyles',
    states: {
      页底: onLight(
        <bar.Main>
          <bar.Btn>
            <bar.BtnText>保存并继续</bar.BtnText>
          </bar.Btn>
        </bar.Main>,
        { ...page, height: 140 },
      ),
    },
  },
  {
    name: 'CustomEntryLineStyles',
    states: {
      平常: onLight(
        <entry.Custom>
          <entry.CustomText>没有找到你的学校？</entry.CustomText>
          <entry.CustomBtn onPress={() => {}}>自己填写</entry.CustomBtn>
        </entry.Custom>,
      ),
    },
  },
]
export default samples
