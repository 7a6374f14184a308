/*
 * Shows four pieces of the membership styles with made-up content, as named samples that each hold
 * named states. One helper turns a fixed list of names into texts, and three of the samples fill
 * themselves with it, differing in the colour they ask for. The fourth, a row with a claim button,
 * has its own words.
 */
import { ScrollView, Text, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import down from '@/resource/kit/icon/down.png'
import { ExpandRowStyles as Row } from '@/styles/member/ExpandRowStyles'
import { FoldableBenefitStyles as Fold } from '@/styles/member/FoldableBenefitStyles'
import { SubmitCardStyles as Submit } from '@/styles/member/SubmitCardStyles'
import { Cover, main_styles } from '@/styles/member/scrollStrip'

/**
 * The names serve as React keys too, so no two may be equal. Together they hold 31 characters: at
 * 14 each, plus a margin of 12 after each of the eight, that makes about 530, more than a phone is
 * wide, so the scrolling strip has something to scroll.
 */
const names = ['加好友', '极速联系', '立即沟通', '人脉解锁', '高级搜索', '热招职位', '数据报告', '简历置顶']
/**
 * Every call builds a fresh array of keyed texts. The colour is a parameter because the unfolded
 * sample has a dark ground and needs the light gold, while the others take the brown.
 */
const words = (color: string) =>
  names.map(name => (
    <Text key={name} style={{ marginRight: 12, fontSize: 14, lineHeight: 28, color }}>
      {name}
    </Text>
  ))

/**
 * The collapsed row is held at 30, room for one line of 28 but not for two. Its button shows just
 * an arrow, so the aria-label has to say what it does. Cover comes after the ScrollView and not
 * inside it, so it stays in place while the names move beneath. In the claim row the left
 * container has flex 1 and takes the free room, which leaves the button at the width of its own
 * text.
 */
const samples: Samples[] = [
  {
    name: 'FoldableBenefitStyles',
    states: {
      展开: onStage(
        <Fold.Container style={{ paddingBottom: 12, backgroundColor: '#33231B' }}>
          <Fold.BenefitHeader>
            <Fold.TopTitle>商务会员权益</Fold.TopTitle>
            <Fold.FoldIcon>
              <Fold.FoldIconText>收起</Fold.FoldIconText>
              <Fold.ArrowIcon source={down} tintColor="#fff" />
            </Fold.FoldIcon>
          </Fold.BenefitHeader>
          <Fold.Content>{words('#EDCD9F')}</Fold.Content>
        </Fold.Container>,
      ),
    },
  },
  {
    name: 'ExpandRowStyles',
    states: {
      收起: (
        <Row.Container style={{ height: 30 }}>
          {words('#AD6500')}
          <Row.ExpandButton aria-label="展开">
            <IconPicture kind="down" size={14} color="#AD6500" />
          </Row.ExpandButton>
        </Row.Container>
      ),
    },
  },
  {
    name: 'Cover',
    states: {
      平常: (
        <View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} style={main_styles}>
            {words('#AD6500')}
          </ScrollView>
          <Cover />
        </View>
      ),
    },
  },
  {
    name: 'SubmitCardStyles',
    states: {
      平常: (
        <Submit.Main>
          <Submit.LeftContainer>
            <Submit.Icon source={{ uri: '/api/pictures/sign/bell.svg' }} />
            <Submit.ContentWrap>
              <Submit.Title>5 次极速联系</Submit.Title>
              <Submit.Line>领取后 7 天内有效</Submit.Line>
            </Submit.ContentWrap>
          </Submit.LeftContainer>
          <Submit.SubmitBtn>领取</Submit.SubmitBtn>
        </Submit.Main>
      ),
    },
  },
]
export default samples
