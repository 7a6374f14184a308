/*
 * Builds sample scenes for four list-related styles and components and exports them as one array,
 * in which each entry pairs a name with its labelled states. The note card and the card list are
 * plain elements, made once when the module loads. The swipe list is a component instead, because
 * removing a row needs state. Each scene passes through onLight or onStage on its way into the
 * array.
 */
import { useState } from 'react'
import { Image, View } from 'react-native'
import { PersonRow, type RowPerson } from '@/components/layout/PersonRow'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import info from '@/resource/kit/icon/info.png'
import { HorizontalCardListStyles as cards } from '@/styles/content/HorizontalCardListStyles'
import LimitBar from '@/styles/content/LimitBar'
import { NoteButtonCardStyles as note } from '@/styles/content/NoteButtonCardStyles'
import SwipeActionList from '@/styles/content/SwipeActionList'

/**
 * The outer View brings the 16 of side padding, and the text colours are literals, so these texts
 * look the same under any theme.
 */
const noteCard = (
  <View style={{ paddingHorizontal: 16 }}>
    <note.Container>
      <note.Note>
        <note.NoteIcon source={info} tintColor="#AFB1BC" />
        <Text style={{ fontSize: 13, color: '#6E727A' }}>你写过的话题有了新进展</Text>
      </note.Note>
      <note.Content>
        <Text style={{ flex: 1, fontSize: 14, lineHeight: 20, color: '#15161F' }}>
          “转岗第一年，怎么和新同事相处？”又有 18 位同行来聊
        </Text>
        <note.Button>
          <note.BtnText>去看看</note.BtnText>
        </note.Button>
      </note.Content>
      <note.LineView />
    </note.Container>
  </View>
)

/**
 * The words double as React keys in cardList, so no two questions may read the same. Their lengths
 * differ widely, which lets the three-line limit there meet both short and long text.
 */
const questions = [
  { words: '面试时被问到“上一份工作为什么只做了八个月”，你会怎么答？', answers: 126, face: people.elite.avatar },
  {
    words:
      '团队里来了一位比自己大十二岁的下属，经验丰富，也很客气，但每次评审都不说话，会后再私下找我改方案。有没有遇到过类似情况的朋友，后来是怎么处理的？',
    answers: 48,
    face: people.vip.avatar,
  },
  { words: '小城市的设计岗值得去吗？', answers: 9, face: people.nobody.avatar },
]

const cardList = (
  <>
    <cards.LineView />
    <cards.TitleContainer>
      <cards.TitleTxt>等你来答</cards.TitleTxt>
      <Text style={{ fontSize: 13, color: '#6E727A' }}>换一批</Text>
    </cards.TitleContainer>
    <cards.ScrollContainer horizontal>
      {questions.map(({ words, answers, face }) => (
        <cards.CardContainer key={words}>
          <cards.CardTxtWrap>
            <Text numberOfLines={3} style={{ fontSize: 14, lineHeight: 20, color: '#15161F' }}>
              {words}
            </Text>
          </cards.CardTxtWrap>
          <cards.CardFooterWrap>
            <Image source={{ uri: face }} style={{ width: 16, height: 16, marginRight: 6, borderRadius: 8 }} />
            <Text style={{ fontSize: 12, color: '#AFB1BC' }}>{answers} 个回答</Text>
          </cards.CardFooterWrap>
        </cards.CardContainer>
      ))}
    </cards.ScrollContainer>
    <cards.LineView />
  </>
)

/**
 * Keeps the list in its own state, so a removed person stays away until the component is mounted
 * again. Rows are keyed by name, so two people with the same name, or two without one, would
 * clash.
 */
function BlockedPeople() {
  const [rows, setRows] = useState<RowPerson[]>([people.recruiter, people.lapsed, people.nobody, people.longName])
  // The filter compares objects by identity: onAction has to hand back the very object that stands
  // in rows, as an equal copy would remove nothing.
  return (
    <SwipeActionList
      tip="左滑可以移出名单，移出后对方又能看到你的动态"
      data={rows}
      keyExtractor={({ name }) => String(name)}
      renderItem={renderPerson}
      actionLabel="移出"
      onAction={person => setRows(rows => rows.filter(row => row !== person))}
      nestedScrollEnabled
    />
  )
}

// Its rows follow the theme, and the list does not.
const lightPeople = (
  <ThemeContext value={themes.light}>
    <BlockedPeople />
  </ThemeContext>
)

/**
 * BlockedPeople reads this constant only while it renders, after the module has loaded, so the
 * later declaration does no harm. Outside the component, the function also stays the same between
 * renders.
 */
const renderPerson = ({ item }: { item: RowPerson }) => <PersonRow person={item} line="3 月 12 日加入名单" />

/**
 * The buttons do nothing when pressed. LimitBar gets all five in one state and the first three in
 * the other.
 */
const filters = ['全部', '同公司', '同城', '校友', '2 年内入职'].map(label => ({ label, onPress: () => {} }))

const samples: Samples[] = [
  { name: 'NoteButtonCardStyles', states: { 平常: onLight(noteCard) } },
  { name: 'HorizontalCardListStyles', states: { 长短: onLight(cardList) } },
  { name: 'SwipeActionList', states: { 名单: onStage(lightPeople, 360) } },
  {
    name: 'LimitBar',
    states: {
      有限制: onLight(
        <LimitBar
          tip="今天还可以再查看 3 位"
          buttons={filters}
          limit="非会员每天可查看 10 位，"
          link={{ label: '开通会员', onPress: () => {} }}
        />,
        { ground: '#F4F5FA' },
      ),
      只有按钮: onLight(<LimitBar buttons={filters.slice(0, 3)} />, { ground: '#F4F5FA' }),
    },
  },
]
export default samples
