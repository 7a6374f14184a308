/*
 * Puts the styles of forms, dialogs and guides to work in small made-up screens. Most are fixed
 * elements built once, when the module loads; the form being filled in is a component, because its
 * counter and button follow what is typed. Both faces of the role form draw their pair of roles
 * through one helper, each passing its own style set. The list at the end joins every screen to a
 * state name.
 */
import { useState } from 'react'
import { Image, TextInput, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import guide, { page as GuidePage } from '@/styles/content/AvatarGuideStyles'
import { DialogTextStyles as dialog } from '@/styles/content/DialogTextStyles'
import DottedListCard from '@/styles/content/DottedListCard'
import { createStyles, displayStyles } from '@/styles/content/RoleFormStyles'

/**
 * The size stands after `guide.avatar` in the array, so it wins over any size set there. A radius
 * of 36, half of 72, makes the picture round.
 */
const avatarGuide = (
  <GuidePage style={guide.page}>
    <View style={guide.avatarContainer}>
      <Image
        source={{ uri: people.elite.avatar }}
        style={[guide.avatar, { width: 72, height: 72, borderRadius: 36 }]}
      />
    </View>
    <Text style={{ textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: '#15161F' }}>换一张真实的照片</Text>
    <Text style={{ marginTop: 8, textAlign: 'center', fontSize: 14, color: '#6E727A' }}>
      有照片的人，收到的回复多一倍
    </Text>
    <View style={guide.guide}>
      <KTTouchableOpacity style={guide.btn}>
        <Text style={guide.btnText}>去设置头像</Text>
      </KTTouchableOpacity>
      <KTTouchableOpacity style={guide.noTipsBtn}>
        <Text style={guide.noTipsText}>不再提示</Text>
      </KTTouchableOpacity>
    </View>
  </GuidePage>
)

/**
 * The height of 260 matches the one given to `onLight` below; change them together. The mask comes
 * before the white box, so the box is painted over it. The two labels share the row evenly through
 * `flex: 1`.
 */
const dialogTexts = (
  <View style={{ alignItems: 'center', justifyContent: 'center', height: 260 }}>
    <dialog.MaskView style={{ backgroundColor: 'rgba(0, 0, 0, 0.5)' }} />
    <View style={{ width: 280, borderRadius: 12, backgroundColor: '#FFFFFF' }}>
      <dialog.TitleText>确定退出这个圈子？</dialog.TitleText>
      <dialog.ContentText>退出后，你发过的内容还会留在圈子里</dialog.ContentText>
      <dialog.Container>
        {['再想想', '退出'].map(label => (
          <Text
            key={label}
            accessibilityRole="button"
            style={{ flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 48, color: '#0052FF' }}
          >
            {label}
          </Text>
        ))}
      </dialog.Container>
    </View>
  </View>
)

const card = { padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' }
/**
 * The grey must follow the spread, or the card's white would win.
 */
const field = { ...card, backgroundColor: '#F4F5FA' }

/**
 * Takes either style set, as the line and the box come from what both share. The line is drawn
 * only before the second role, inside that role's half. Pictures are matched by index from a list
 * of two, so a third role would have no avatar until one is added there.
 */
const roles = (styles: typeof createStyles | typeof displayStyles) => (
  <View style={styles.roleBox}>
    {[
      { role: '正方', stand: '该说，越早越好' },
      { role: '反方', stand: '先想好退路' },
    ].map(({ role, stand }, index) => (
      <View key={role} style={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>
        {index > 0 ? <View style={styles.roleLine} /> : null}
        <View style={{ flex: 1, alignItems: 'center' }}>
          <Image
            source={{ uri: [people.elite, people.vip][index]?.avatar }}
            style={{ width: 48, height: 48, borderRadius: 24 }}
          />
          <Text style={{ marginTop: 8, fontSize: 14, color: '#15161F' }}>{role}</Text>
          <Text style={{ marginTop: 2, fontSize: 12, color: '#6E727A' }}>{stand}</Text>
        </View>
      </View>
    ))}
  </View>
)

/**
 * The title alone decides how the button looks: empty gives `btnDisable`, anything else `btn`.
 * Typing "abc" shows 3/20 and turns the button blue. The description is kept but changes nothing
 * else.
 */
function CreateForm() {
  const styles = createStyles
  // Held to 20 by the input's `maxLength`, the same number the counter prints; change both
  // together. `length` counts UTF-16 units, so one emoji can count as two.
  const [title, setTitle] = useState('')
  const [words, setWords] = useState('')
  return (
    <View style={styles.contentContainer}>
      <View style={styles.titleBox}>
        <Text style={styles.textTitle}>发起一场对谈</Text>
        <Image source={iconPictures.help} tintColor="#AFB1BC" style={styles.titleIcon} />
      </View>
      {roles(styles)}
      <View style={styles.contentBox}>
        <View style={[styles.firstCard, field, { flexDirection: 'row', alignItems: 'center' }]}>
          <TextInput
            value={title}
            onChangeText={setTitle}
            maxLength={20}
            placeholder="给对谈起个名字"
            placeholderTextColor="#AFB1BC"
            style={styles.textInput}
          />
          <Text style={styles.numberTip}>{title.length}/20</Text>
        </View>
        <Text style={styles.textTip}>名字会出现在话题页上</Text>
        <View style={[styles.card, styles.descContentWrapper, field]}>
          <TextInput
            multiline
            value={words}
            onChangeText={setWords}
            placeholder="介绍一下双方，和你想听到的答案"
            placeholderTextColor="#AFB1BC"
            style={styles.textInput}
          />
        </View>
      </View>
      <Text style={styles.textRelateContent}>关联话题：要不要告诉领导你在看机会</Text>
      <Text accessibilityRole="button" style={title ? styles.btn : styles.btnDisable}>
        提交审核
      </Text>
      <Text style={styles.textCreateTip}>一般在 24 小时内有结果</Text>
    </View>
  )
}

/**
 * The card around the roles drops its top padding, because `roleBox` already brings a margin of
 * 16. Elsewhere `card` follows `firstCard` in the array without harm: it sets no margin, so the 9
 * above stays.
 */
const displayForm = (
  <View style={displayStyles.contentContainer}>
    <View style={[displayStyles.titleBox, { gap: 8 }]}>
      <Text style={displayStyles.textTitle}>要不要告诉领导</Text>
      <Text accessibilityRole="button" style={displayStyles.titleButton}>
        编辑
      </Text>
    </View>
    <View style={displayStyles.contentBox}>
      <View style={[card, { marginTop: 16, paddingTop: 0 }]}>{roles(displayStyles)}</View>
      <View style={[displayStyles.firstCard, card]}>
        <Text style={displayStyles.textCardContent}>
          两位都带过二十人以上的团队，一位主动谈过，一位谈崩过。想听听他们现在会怎么做。
        </Text>
      </View>
    </View>
    <Text style={displayStyles.btn}>重新提交</Text>
    <Text style={displayStyles.textRejectTip}>没有通过：请补充反方的经历</Text>
  </View>
)

/**
 * A grey ground for the result, whose cards are white. The form being filled in has grey fields
 * instead and goes without it.
 */
const page = { ground: '#F4F5FA' }

/**
 * One `DottedListCard` gets an `onPress` and the other none, so both ways of using it are shown.
 */
const samples: Samples[] = [
  { name: 'AvatarGuideStyles', states: { 引导: onLight(avatarGuide, { height: 480 }) } },
  { name: 'DialogTextStyles', states: { 两个按钮: onLight(dialogTexts, { height: 260 }) } },
  { name: 'RoleFormStyles', states: { 填写: onLight(<CreateForm />), 展示: onLight(displayForm, page) } },
  {
    name: 'DottedListCard',
    states: {
      三条: onLight(
        <DottedListCard
          total="128 人"
          items={['看过你的主页', '其中 16 位是招聘者', '比上周多 32 人']}
          onPress={() => {}}
        />,
      ),
      长文字: onLight(
        <DottedListCard total="1.2 万人" items={['和你在同一座城市、做同一类工作、最近在看新机会的同行']} />,
      ),
    },
  },
]
export default samples
